import { sentences } from './sentences';

/** What people set out to do, as they answer when the coach asks for one thing. */
export const promises = () =>
  sentences(`
  sort out the cupboard | sort out that shelf | sort out those boxes | sort out the mess under the bed | sort out my socks | sort out the shed | sort that pile of letters | clear out that wardrobe | clean that window | finish that book | fix that door | throw out that old chair | water that poor plant
  ill drink a glass of water every hour | start my day without my phone | i want to be asleep by 11
  clean out my inbox | talk to my dad about it | ill try meditation again | make soup instead of ordering
  take the kids to the library | 20 squats before i shower | no chocolate until friday | i will practice my speech
  do my taxes on sunday | ill ask her out | go to my aa meeting | walk after dinner | ill get my hair cut
  read the news less | take my thyroid pills before breakfast | only two cigarettes a day
  ill write a letter to my mom | cook once this week | ill give my team some praise | plan my holiday
  go to the gym mon wed fri | stop checking my phone in bed | fix the light in the hall
  eat lunch with a colleague | ill stay calm when he is late | buy a birthday card for nan | get 10k steps
  take a proper break | skip the wine tonight | study one hour a day | play the piano again
  ill go to therapy on tuesday | declutter one drawer | no complaining today | put my clothes away
  ill say hello to my neighbours | work on my novel for 30 min | get some sun | save for a new bike
  intermittent fasting till 1pm | lose 4 kilos before june | tell him how i feel | ill pack tonight
  be home for dinner | sketch something | go easy on the salt | ill vacuum the car | email my professor
  run with my dog | spend time with my grandma | set up a budget | less sugar in my coffee
  learn to cook rice properly lol | ill pick up trash in the park | keep a gratitude list
  leave work on time today | drink herbal tea before bed
  quit sugar | quit fast food | quit gossip | quit the cigarettes | quit coffee | quit complaining | quit tiktok | no fast food | no fast food until sunday | less fast food | no soda | no cola this week | no coffee after lunch | tell my boss i need a break | tell my wife i need a hand | ask my brother for help
  i will wake up earlier | drink less coffee | ill write my essay tonight | go for a swim | call grandma
  eat a salad for lunch | be nicer to my sister | ill clean the fridge | 10 min meditation before bed
  no netflix tonight | finish the presentation | ill take a day off next week | walk to work
  i want to practice spanish | put money in my savings account | ill meet my friend for coffee | go to the doctor
  read one chapter | ill wash my car on sunday | stretch after work | write a thank you note
  no fast food this week | ill tell my boss i need help | eat more fruit | ill reply to my emails by noon
  sleep at least 7 hours | be honest with my wife | play with my kids after dinner | take my vitamins every day
  ill sign up for the gym | quit soda | do my homework before dinner | take a cold shower
  ill listen more in meetings | cook with my daughter | leave my phone at home when i walk | drink a smoothie
  make my bed | ill go to church on sunday | learn to say no | two workouts this week | pay my bills
  i will not yell today | ask for feedback | ill try a new recipe | lose 5 pounds by christmas
  take my pills with breakfast | skip dessert tonight | start journaling | ill bring lunch from home | take a nap
  bike to the store | fold the laundry | ill visit my aunt | spend 30 minutes outside | ill turn off the tv at 10
  no phone at dinner | practice my speech | water my plants | buy a birthday present for my mom
  ill call her tomorrow | ill call him tomorrow | ill call them back tomorrow | call her tomorrow | call him tonight | i will call her | i will talk to her tomorrow | ill talk to him tonight | ill see her tomorrow and say sorry | ill write to her tomorrow | ill text him later | ill visit her on sunday | ill help him tomorrow | ill ask her tomorrow
  put the key message first | put the result at the top of the email | put one question into each meeting | put names on my tasks | put the phone down when somebody talks to me | put the most important thing first | put my feedback into one sentence | read one article about my field a week | set one goal for each meeting | set a clear end for my workday | let my team decide | let others speak first | cut my to do list in half | cut one meeting a week | split the big task into three | beat procrastination with a timer | hit send before noon | quit checking mails at night
  cut my nails | cut my hair short | shave properly | trim my beard | iron my shirt for monday | drink two litres | drink water with every meal | two litres of water every day | eat slower | eat one thing at a time | eat before i get too hungry | go without crisps | leave half the chips | halve the sugar in my tea | no seconds | take the tablets as the doctor wrote it down | take my heart pills on time | take my antidepressant with breakfast | take my pill before bed not after | weigh myself only on sundays | stop drinking energy drinks | stop drinking so late | one drink then water | only drink at the weekend | sober weekend | no pub tonight
  bed at 10.30 no excuses | ring nan | i'll swap crisps for nuts | no shouting at the kids tmrw
  write one cover letter | get off the bus early and walk | do a face mask and relax
  be brave and put my hand up in class | finish what i started in the garden
  ill give my brother a call about the money | drink less on friday | take the tablets the doctor gave me
  get back into drawing | ask for a window seat lol | 8 hours sleep | hoover upstairs | bring my own mug
  tell my wife about the bonus | one hour of maths | cut my toenails haha | ill leave the car and walk to church
  put my phone in the other room | sort the recycling | change the cat litter | make peace with my sister
  do the thing ive been putting off, the tax | try to be on time | a run before the kids get up
  i will stop checking work mail on holiday | half a portion of chips | return the drill to my neighbour
  speak slower in the presentation | smile at the bus driver | start packing for the move
  weigh myself only once a week | wear sunscreen | get petrol tonight so im not late | ill be honest with him
  study vocab on the train | give up smoking for a week | pick up the dry cleaning
  have a proper talk with my daughter | walk with my head up | order the present for tom | pause when i get angry
  ill take my mum to her appointment | no gaming before homework | say what i want for once | cook w less salt
  meet my friends on friday | practise my speech out loud | put the washing on before work | update my resume
  only check the news once | write grandma a letter | sign my son up for swimming | go without sugar in my tea
  play outside with the kids | knock off at 5 | hug more
  i will go to the gym tomorrow | call my sister tonight | drink 2 liters of water | no phone after 9pm
  go to bed earlier | ill finish my report today | meditate for 10 minutes | take a walk at lunch
  write in my journal | clean my room | i want to eat healthier this week | be more patient with my kids
  read before bed | ill talk to my boss about the project | stop eating sugar | save 20 dollars
  ill do yoga tomorrow morning | take the stairs at work | say thank you more often | cook dinner at home
  i'll study for 2 hours | spend more time with my family | less screen time | 10 minutes of stretching
  ill apologize to my friend | organize my desk | go running on saturday | take my medication on time
  i will call the dentist | make a to do list | eat breakfast | turn off notifications during work
  no smoking today | ill take a break every hour | plan my week | visit my parents | ill help my son with homework
  practice the guitar | wake up at 6 | walk the dog after dinner | buy vegetables instead of chips
  do one nice thing for my wife | ill send that email | no alcohol on weekdays | breathe deeply when im stressed
  learn 5 new words | listen to my wife without interrupting | ill be on time tomorrow | fast until 12
  lose two pounds this month | i plan to call my old friend | prepare my lunch the night before
  ill do the dishes | limit coffee to one cup | 30 push ups | start my essay | go outside for some fresh air
  ill book the tickets | quit nail biting | write down three things im grateful for
  take my antidepressants at the same time every day | no seconds at dinner | get my eyes tested
  ill sit with grandma for half an hour | do the school run on foot | cut out fizzy drinks
  20 min on the rowing machine | gonna phone my dad even if its awkward
  i will take the bins out without being asked | water before wine | ask for the salary i want
  sleep with the window open | write the first 200 words | lose a stone before the holiday | start the couch to 5k
  be nicer to myself when i mess up | i could set a timer for instagram | i'm going to eat breakfast with my son
  reply to the landlord | try that new vegan place | mend the fence panel | no caffeine after 2
  ill look for my passport tonight | spend sunday offline | learn my lines for act one
  finish the scarf im knitting | swap the car for the bike on friday | clean out the car
  ill introduce myself to the new neighbours | pay off 100 on the credit card
  take deep breaths when the baby screams | do my exercises for the knee | stop lending money to my cousin
  cook a curry from scratch | ask my gp about the side effects | two glasses of water before lunch
  call in sick less, see the doctor more | i want to finish my cv by wednesday | make a start on the attic
  read the bedtime story with funny voices | no snoozing tomorrow | leave the party by midnight
  ill ask him how his day was | go over my notes once more | put the laundry away | text my sponsor every evening
  meet tom for a run at 7 | buy less plastic | plan 3 dinners | try to laugh more | try going to bed without tv
  drink a smoothie for breakfast | hand my phone to my wife at 9 | i shall visit the library
  listen to one podcast in french | fast from 8pm till noon | wake up before the kids | sign up as a volunteer
  keep a food diary | say sorry first
  no snacks after eight | no snacks tonight | no sweets until sunday | no sugar till easter | no food after seven
  eat nothing after six | eat less in the evening | smaller portions at dinner | fasting until noon
  fast until lunch | intermittent fasting, first meal at twelve | skip dessert | skip the second helping
  skip breakfast tomorrow | dry january | sober october | no wine on weekdays
  only one beer tonight | not drinking tonight | stop drinking coffee after three | drink less wine
  drink a glass of water before coffee | take my pills at eight
  take my tablets with breakfast | remember my medication | set an alarm for my pills | put my pills in the box
  take my vitamins | take my iron tablets | take my medicine before bed | pick up my prescription
  refill my insulin at the pharmacy | take my insulin on time | check my blood sugar before lunch
  ask my doctor about my tablets | talk to my doctor about the dose | i want to lose two kilos by easter
  get back to 70 kilos | step on the scale once a week | count my calories | 1800 calories a day
  eat 2000 calories | stay under 1900 calories | a salad instead of fries | eat more vegetables
  eat five portions of fruit | cook a healthy dinner | eat slowly | eat lunch away from my desk
  eat breakfast every day | no crisps in front of the tv | no chocolate this week | no bread for dinner
  no carbs in the evening | no takeaway this month | only fruit after dinner | one coffee a day
  one biscuit instead of five | go vegetarian on mondays | vegan this week | an apple instead of a chocolate bar
  soup for dinner | a light dinner | juice day on saturday with my sister | run until the song ends
  cut down on coffee | cut out sugar | cut back on beer | cut my screen time | quit sugar for a month
  quit smoking on monday | no phone until noon | no shopping until payday | no tv until the kids are in bed
  no work emails until monday | no screens until breakfast | detox from social media
  swallow my pride and call him | make less food so we dont throw it away | throw away the old food in the fridge
  not eating meat today | not eating out this week | not eating after dinner | not eating sweets at work
  nothing from the vending machine | only water with dinner | only water instead of coke | just water and no soda
  just tea in the evening | no food in bed | no food at my desk | no meals in front of the tv
  eat something warm at lunch | eat when im hungry and stop when im full | eat an egg for breakfast
  eat with my family | eat before i go shopping | eat nuts instead of chips
  i want to weigh 75 again like at my wedding | stay at my weight | run five k before breakfast | swim until lunch
  gym three times a week | burn some calories at zumba | sweat in the sauna with my sister
  fasting until sunset, then dinner with everyone | throw a party | throw the ball with my son
  throw out the trash | throw out the junk food | throw away old papers | throw dinner together and watch a film
  one drink and home by ten | drink no beer until the weekend | no shots on friday | drink tea instead of wine
  a week without beer | only alcohol free beer this month | remember my tablets
  take my heart tablets every morning | take the antibiotics until the pack is empty
  take my antidepressant on time | take my inhaler to training
  take one sleeping tablet less as agreed with my doctor | take my insulin before dinner
  take my thyroid pill before coffee | take my daughters medicine to school
  ask the pharmacist about side effects | ask my doctor if i still need the pills
  make an appointment about my medication | tell my doctor the pills make me tired | stop at the pharmacy
  stop eating at ten | stop eating so fast | stop eating when im full | stop buying sweets | stop drinking cola
  stop weighing myself every day | leave out the sugar | leave out the wine this week | leave the car at home
  skip the elevator | skip the gym today | skip the meeting | skip the sauce | dont eat in front of the tv
  lose five kilos before summer | lose a bit of weight | lose 10 pounds by june | an apple a day
  no meetings until ten | a day without sugar | nothing sweet today | go to bed at ten | go to bed before eleven
  be in bed by half past ten | sleep eight hours | sleep without my phone | get to bed early
  off the sofa and to bed at ten | say good night to the kids without my phone
  say goodbye to my colleague properly | say goodbye to sugar | see my grandma on sunday
  see a doctor about my back | see a friend this week | talk to my boss tomorrow | talk to my wife tonight
  talk to anna about the holiday | talk less, listen more | speak to my teacher | chat with a neighbour
  write to my sister tomorrow | leave work at five | leave the office on time | leave my phone in the hall
  log off at six | sign off at six and cook | close the laptop at seven | stop work at six | finish work by five
  take care of my plants | take care of myself | take it slow in the morning | take a break at noon
  take the dog out | have a good breakfast | have a nice dinner with my wife | have a good talk with my son
  enjoy the evening with my family | a nice walk in the evening | run after work | run on sunday
  go for a run now | dash to the shop and cook | go home on time | go to work by bike | time for a walk
  time for myself on friday | come back to my book tonight | back to the gym on monday
  until friday i finish the draft | tomorrow the dishes | tomorrow morning yoga | tonight no tv
  call it a day at six | enough water every day | stop scrolling in bed | stop eating sweets after dinner
  stop at the shop and buy fruit | end the day with a book | finish here and then tidy up the kitchen
  leave it there when he starts to argue | ill call my mum | ill write the email first thing
  ill be nice to my brother | ill be home by six | ill go to bed without the phone | ill go to the gym after work
  ill cook for my friend | ill come back from work on foot | im going to walk home | im going to read to my kids
  im going to sleep early tonight | im going to sort the garage | gonna clean my room
  gonna wash the car tomorrow | gonna write to her | i want to drink more tea and less coffee
  i want to eat lunch outside | i want to be on time | i want to learn ten words | i want to stop biting my nails
  i want to save 50 a month | i want to say sorry | say thanks to my team | say hi to the new neighbour
  say goodbye to the old sofa | say less in the meeting | good night stories for both kids
  good night tea at nine | a good nights sleep | an early night | early to bed | earlier to bed
  in bed by ten with a book | lights out at eleven | lights out by ten | phone off at nine | phone away at dinner
  phone in the kitchen at night | log out of instagram | switch off the phone at eight | switch off the tv at ten
  have a day without complaints | have a calm morning | have a cup of tea with my mum | have fun with the kids
  rest on sunday | rest for ten minutes after lunch | sleep longer on saturday | sleep in my own bed
  take care of the garden | take care of my skin | stay calm with my son | stay in bed until eight
  stay off my phone | be good to myself | be kind | be patient with my dad | be back home by six
  be back at my desk at one | go home early | go to sleep at eleven | go out for lunch | go offline after eight
  leave at five | leave the phone in the car | leave earlier for work | leave him in peace
  head to the gym straight from work | get ready the evening before | get going by seven
  get off the bus one stop earlier | get up at six tomorrow | back to running | back to my morning pages
  back up my photos | see my brother next week | see the sunrise | see less news | see my friends on friday
  catch up with lisa | catch the early train | check in with my team in the morning
  check my bank account tomorrow | talk to my neighbour | talk to my daughter about school | write three pages
  write to my old friend | write tomorrows list tonight | continue my course tomorrow | more greens
  more water tomorrow | more time with the kids this weekend | the dishes before bed
  finish the chat with my boss about the raise | end the meeting on time | end the week with a tidy desk
  stop at nine with the emails | stop working at six | stop before im tired | stop complaining | stop gossiping
  quit nail biting | exit the group chat | close all tabs before i leave | close my laptop at six
  wrap up the report by friday | wrap the presents | wrap up the project | call it a day before seven
  pause before i answer | pause my subscriptions | no fizzy drinks tomorrow | no arguing at dinner
  no complaining for a day | no lift today, stairs only | no online shopping | no second coffee
  no work talk at the weekend | no news before lunch | no shouting this evening | zero sugar on weekdays
  three sets of push ups | ten squats while the kettle boils | two pages of my book | one load of laundry
  five minutes of tidying | half an hour outside | a quarter of an hour of spanish | twenty burpees
  one honest talk with my boss | a short walk with the dog | a call to my grandma | an hour without my phone
  40 lengths in the pool | 12000 steps | 2 litres of water | maybe ring my aunt | maybe a bike ride on sunday
  perhaps tidy the cellar | i might go for a swim | i could write to him | i could bake for the neighbours
  i can take the earlier train | i would like to plant some herbs | id like to visit my nephew
  i want to finally open the bank letters | i plan to cook for the week | i aim for seven hours of sleep
  i intend to be on time | ill ring the doctor first thing | ill drop the parcel off | ill try to smile at people
  ill try and be home for bath time | ill put 20 quid aside | ill wear the brace | ill turn up on time
  ill make the first move | ill let him finish his sentences | ill bring cake for the team
  ill sort out the insurance | ill have that talk with dad | ill ask for help with the boxes
  ill leave my laptop at work | i will check on the neighbour | i will be patient with my mum
  i will hand in my notice | i will feed the birds | i will take the kids to the park
  i will not answer mails after six | i will not eat in the car | i will only buy what is on the list
  i shall write the thank you cards | i promise to call | i promise myself an early night
  i commit to three runs a week | we will cook together | we will go for a walk after dinner
  gonna hoover the flat | gonna ring my mate | gonna pack my lunch | gonna stretch b4 bed
  gonna do my homework right after school | gunna fix the shelf | im gonna smile more
  im gonna finish that drawing | im going to apologise to lena | im going to say what i think in the meeting
  im leaving work at four | im cooking tonight | im meeting my sister tomorrow for a walk | im walking home today
  write the intro | write a list for the week | write back to paul | read with my daughter | read the contract
  rehearse the speech twice | review my notes | revise chapter 2 | prepare the slides | prep veggies on sunday
  practise guitar | paint the fence | plan the trip | pay the rent | pay back my brother | pack the car
  phone the plumber | put the phone in a drawer | ask my teacher for an extension
  ask the neighbours to be quieter | ask anna how she is | answer the three oldest emails | apologise to the team
  arrange a babysitter | attend the parents evening | bake bread | be kinder to the new guy
  be quiet for once in the meeting | book a table | book the vet | breathe deeply before the call
  bring my own lunch | brush up my english | buy running shoes | buy fruit | call the school | call in at my nans
  cancel the gym i never use | carry the shopping for mrs jones | change the sheets
  charge my phone outside the bedroom | check my tyres | clean the fridge | clear one shelf
  close the laptop at six | collect the kids on time | come home early | compliment my wife | cook without salt
  cut down on tv | cycle to the station | dance in the kitchen | declutter the wardrobe | delegate the report
  delete tinder | dig the garden | do my stretches | do nothing for ten minutes | do the dishes before bed
  draw every day | drink tea in peace | drive slower | drop off the bottles | eat at a table | empty the inbox
  enjoy the sunset with him | exercise three times a week | explain the plan to the team | face the paperwork
  feed the sourdough | file my taxes | fill in the form | find my old racket | finish one thing before the next
  fix my bike | floss | focus for 25 minutes | fold the washing | forgive my sister | get fresh air at lunch
  get the kids to bed by eight | get up with the first alarm | give my old toys away | go to choir
  go through the budget | greet everybody by name | hand the keys to my son | hang the picture
  have lunch with a colleague | help my boy with maths | hide the biscuits | hug my dad | invite the neighbours
  iron five shirts | join the running group | journal for five minutes | jump rope | keep my mouth shut
  keep the desk tidy | kiss my wife before i go | knit two rows | learn the names of my class
  leave my phone in my bag | lift weights | listen to my son without fixing it | look for a new flat
  make a doctors appointment | make soup | make time for my hobby | meal prep | meditate on the bus
  meet a friend | mend my jeans | mow the grass | move more | mute the group chat | name one good thing each day
  nap after lunch | offer my seat | open the window in the morning | order less stuff | organise my photos
  park further away and walk | pause before i react | pick up litter | play with the cat | pray before sleep
  print the tickets | push ups | put on sunscreen | quit scrolling | recycle | refill my water bottle
  remind my boss about the review | repair the gate | reply to mum | respect my bedtime | rest
  return the library books | ride my bike | ring my brother | run round the park | save energy | say no once
  say what i need | schedule the dentist | scrub the bath | sell the old pram | send the application
  share the chores | shower cold | shut up and listen | sign up for the course | sing | sit up straight | sketch
  skip the lift | smile | snack on carrots | solve one problem at a time | speak up | spend time with grandpa
  stand up every hour | start the essay | stay sober | stay till the end of the training | stick to my plan
  stop at two beers | stop interrupting | stop smoking in the car | study for an hour | support my team
  surprise my girlfriend | sweep the yard | swim | switch off at nine | take a photo a day | take the blame
  take turns cooking | talk to the bank | teach my son to ride | tell her i love her | text my mum good morning
  thank the bus driver | tidy the hall | train legs | translate a page | travel light | treat myself to a bath
  trust my team | try a new recipe | try yoga | turn the tv off during dinner | unplug | unsubscribe from spam
  update my profile | use a calendar | use the stairs | vacuum the car | visit the museum
  volunteer at the shelter | wait before i buy | wake up at six | walk barefoot | walk to work
  warm up before the run | wash the windows | watch less tv | water the garden | wear a helmet
  weigh in on monday | wipe the counters | work from home on friday | write a poem | bed by eleven | gym at six
  lunch outside | yoga tonight | homework before games | phone off during meals | desk tidy by friday
  early night | fresh sheets | more fruit, less cake | less swearing | fewer cigarettes, five max | better posture
  slower eating | a proper lunch break | quality time with the kids | running on tuesday and thursday
  date night on friday | family dinner without phones | piano after school | kindness | patience with my dad
  water instead of juice | salad on mondays | when i get home ill put my shoes on and run
  after lunch a walk round the block | before bed i write three lines | on saturday the garage
  tomorrow i talk to the landlord | tonight i read to the kids | at eight i stop working
  every morning one glass of water | each evening five minutes of tidying | from monday on i take the bike
  this week i cook twice | next time she shouts i leave the room calmly | if its dry i cycle
  if i get angry i count to ten | ill do the washing up straight after tea | wear my hearing aids
  no energy drinks tmrw | ring the council about the bins | 15 min of duolingo
  im gonna hug my son when he comes from school | keep the phone out of the bedroom | walk the last two stops
  eat fruit at 3 instead of a mars bar | drop 5 lbs before the reunion | finish my essay intro
  ill take my metformin with dinner not after | no beers on weeknights | ask sara out for coffee
  do one thing at a time | write down 3 good things b4 i sleep | fix the dripping tap this weekend
  ill let my daughter pick the film | check the oil on the truck | stop eating at 7pm
  go to the aa meeting on thursday | i will breathe before i answer her | sort my receipts for 20 mins
  put my uniform out tonight | sit outside for my coffee | try the new bus route | help my gran with her tablet
  learn the chords for that song | send the invoice to the client | give the dog a bath
  leave the office while its still light | say thank you to the cleaner | i could start by opening the letters
  read to the little one, no rushing | practice my presentation in front of the mirror | skip the second beer
  ill knock on my neighbours door and see how she is | two sets of squats | donate the old coats
  drink tea not wine tonight | make my bed every day | prepare lunch for tomorrow | not check his instagram
  tell my manager i need a day off in june | run 3k | hand in the form | pray in the morning
  a page in my sketchbook | spend less than 20 euro this week | play chess with my grandpa | back up the laptop
  eat at the table with everyone | be on time for once | i am going to clear my inbox by noon
  ill apologize to tom | fast till 11 on weekdays | work on my thesis from 9 to 11 | cook lentils
  turn the notifications off | weed the front garden
    drink a bit more during the day | drink plenty tomorrow | drink enough at work this week | drink a jug of water by the evening | drink something before i get thirsty
    drink a big glass of water before my coffee | drink water first thing after i get up | drink some water every time i stand up | drink water instead of another coffee today
    have a glass of water with each coffee | have some water before lunch | have a herbal tea before i go to sleep | have a juice instead of a beer today
    take a bottle of water to work | put a jug of water next to my laptop | fill my bottle twice today | keep a glass of water next to my bed | carry some water with me all day
    a litre of water by lunchtime | a cup of tea without my phone | six glasses of water today | three bottles of water a day | more tea tomorrow | more fluids this week
    no cola this week | no fizzy stuff until sunday | no red bull at work | no coffee before breakfast | no coffee if i havent eaten yet | no espresso after dinner so i can sleep
    no caffeine in the evening so i sleep better | only two coffees today | just one coffee tomorrow | last coffee at two | tea instead of my third coffee | less cola and more water this week
    leave it at one beer | leave it at two glasses on saturday | stop after the second beer | stop after one cocktail and go home | one small beer and then water
    i want to drink a bit less on weekends | i want to cut down on wine | i want to drink less beer this month | cut down on drinking | cut back on beer | no wine today | no drinks on weeknights
    not have a drink at the office party | say no to the second glass | drive to the party so i dont drink | try an alcohol free beer tonight | stay off the booze till my birthday | a sober weekend
    no joint this evening | no smoking weed till friday | no cigarettes before noon | smoke one less today | smoke half as much this week | leave the cigarettes at home today | put away the vape
    eat something green today | eat more fruit this week | eat more fish | eat more at breakfast and less at night | eat a bit less tonight | eat less meat this week | eat less bread
    eat something warm at noon | eat lunch away from my screen | eat at the table today | eat with the family tonight | eat only when im hungry | eat before the meeting so im not starving
    eat three proper meals today | eat breakfast every day this week | eat something small every few hours | eat enough before training | eat more so i have energy | eat 2000 calories and enjoy them
    i want to eat better this week | i want to eat less junk | i will eat a banana before my run | ill eat fruit when i crave sweets | im going to eat more beans
    four small meals a day | two meals and a snack | three real meals every day | a warm meal every evening | a bowl of soup tonight | a piece of fruit after lunch | a handful of nuts instead of crisps
    less fat | less cheese | less meat | less butter | less junk food | less snacking | less caffeine | less tv | less phone time | less stress at work | fewer sweets | fewer snacks this week
    more fruit | more greens | more fibre | more home cooking | more sleep | more steps | more stretching | more walks | more reading
    no crisps this week | no sweets until friday | no cake at work today | no ice cream tomorrow | no burgers this month | no bread with dinner | no sausages till sunday | no second plate
    no white bread | no sugar in my tea this week | no sugar until the weekend | no late dinners | no meat on fridays | no food in bed | no food in front of the computer | no ready meals this week
    skip the chips today | skip the cake at the office | skip the sauce | skip the sugar in my coffee | skip the wine tonight | skip the starter | skip my afternoon cola
    stop eating crisps in bed | stop eating at my desk | stop eating late | stop picking at the leftovers | stop adding sugar | stop buying crisps
    cook from scratch tonight | cook something with lentils | cook for two days | cook with less salt | make a pot of soup for the week | make a healthy dinner | make a packed lunch
    plan my meals on saturday | shop for healthy food | buy vegetables at the market | try a new vegetable | try eating vegan until sunday | try not to eat after eight
    fast till lunch on mondays | fast from eight to twelve | skip breakfast and eat at noon | eat between ten and six | keep to my eating window | keep to my diet this week | stay on my diet over the weekend | start a diet on monday
    follow the meal plan from my dietician | keep a food diary | count my calories this week | note my calories | stay under 2200 calories | 1900 calories today
    take my vitamins today | take my vitamin c | take my tablets at the same time every day | take my tablets today | take my morning pill before coffee | take my evening tablets at nine
    take my allergy pill before i go out | take my iron with orange juice | take my magnesium tonight | take the cough syrup before bed | take my drops | take the full course of antibiotics
    take my antidepressants every day this week | take my insulin on time | take my lithium at eight | take my heart pills with lunch | take my medicine even when i feel fine | take my meds and not skip any
    put my pills by the kettle so i remember | put my vitamins next to the coffee machine | put the tablets where i see them | leave my medicine on the breakfast table | keep my inhaler in my bag
    not forget my tablets | not forget my vitamins this week | not skip my medicine | not miss a dose | remember to take my pill | remember the evening tablets | remember my insulin | write down when i took my pills
    get my prescription renewed | get new tablets from the pharmacy | collect my medication after work | order more of my tablets | phone the surgery about my tablets | ask the nurse about my injection
    measure my blood sugar before meals | measure my pulse | check my blood pressure every evening | weigh out my tablets for the week | sort my pills into the box on sunday | use my inhaler before the run
    lose a kilo this month | lose a few pounds | lose a little weight | lose five kilos by christmas | lose some belly | lose weight slowly | get my weight down a bit | get down to 80 kilos by summer
    weigh myself once a week | weigh myself less often | put on some muscle | put on a kilo | gain some weight | get stronger | get into shape | get back into running | get fitter | get moving
    get back to the gym | get back on track | get back to yoga | get out more | get out of bed at once | get eight hours | get my steps in | get to sleep earlier | get a good night of sleep | get an early night
    15 squats | 50 sit ups | 12 minutes of stretching | half an hour on the bike | a short run | a long walk today | one workout this week | two runs this week | three gym sessions | burn some calories
    run a bit further than last week | run even if im tired | walk off my dinner | walk until the river and back | exercise before work | exercise for twenty minutes | work out at home tonight | train my back
    swim on friday | swim ten lengths | lift some weights | do some squats | do a workout | do a few stretches in the morning | do some yoga tonight | rest my knee and skip the run
    sleep seven hours | sleep longer | sleep in my own bed | sleep without the tv on | sleep before midnight today | go to sleep on time | go to sleep at the same time every night
    be asleep by midnight | be in bed at ten tonight | lights out at half ten | no phone an hour before sleep | no series in bed tonight | no nap today so i can sleep tonight
    stop hitting snooze | stop napping | stop staying up late | stop working at nine | stop complaining | stop procrastinating | stop checking my phone
    phone the school | ring the garage about the tyres | speak to the landlord | email the council | have lunch with my sister | have a coffee with my dad | have a picnic with the boys
    drink water as soon as i wake up | open the window when i wake up | write down my dream when i wake up | smile when i wake up | one glass of water after waking up | no phone when i wake up
    buy a nice water bottle | bring my water bottle to the gym | wash my water bottle | take the big bottle to work and empty it | put a bottle of water in the car
    no espresso on an empty stomach | no painkillers on an empty stomach | eat something before my first coffee | not train on an empty stomach | a banana so i dont run on an empty stomach
    screens off at nine | tv off during dinner | laptop off after work | radio off, window open | notifications off until lunch | dinner with the family, tv off | play with my son, phone away | a walk with my wife, phones at home
    phone the electricity company | ring the tax office | call the hospital about my appointment | get back to the choir | get back to my old routine | stop dawdling | stop moaning | stop rushing
    an egg every morning | a yoghurt a day | a carrot as a snack | one banana a day | a portion of salad every day | one coke a day, not three | two cigarettes less | only ten cigarettes today | just three cigarettes a day | one cigarette after dinner
    lose 2 kilos by march | lose three kilos before my holiday | lose 10 pounds by the end of the year | lose half a kilo a week | lose six kilos this year
    tv off | laptop off | screens off | radio off | the phone off for an hour
    lose one kilo this week | lose 2 kg this month | lose a pound a week | skip breakfast on workdays, eat at noon | skip lunch on sunday, we have a big dinner
  Look for one thing I can influence in every problem. | Try again at something I gave up on.
  Use one of my strengths on purpose every day. | Raise a concern within two days.
  Notice each day whom I have helped. | Set a date for the decision I keep postponing.
  Stop reopening choices I have already made. | Turn one wish into a goal with a date.
  Work on my goal even on low days, if only briefly. | Make sure that everyone knows their next step.
  I will note what I feel just before I switch. | I will set a date for something I enjoy.
  I will thank it and carry on anyway. | I will give my goal a number and a date.
  I will keep my goal where I can see it. | set a date for the talk with my boss | set a date for our trip
  give my plan a date | try again at the piano | notice what went well each day
  lunch with my son, phones away | supper with the family, no phones | an evening with my husband, telly off
  breakfast with the kids, phone in the drawer | phones off | phones off at dinner | phone off at eight
  telly off, book open | a meal with my husband, telly off | Describe the other side so well that they agree.
  describe my idea so well that they like it | explain my plan so that everybody agrees | sleep | laundry 🧺
  study | call mum | finally gonna do my taxes | go for a run b4 it gets hot
  take my antibiotics w/ breakfast like the doc said | clean my room before it declares independence
  ill try to eat a proper lunch instead of crisps | 2 chapters of biology | job applications, at least three
  gonna kill it at practice tonight 🔥 | no phone after 11 | walk the dog
  book that dentist appointment ive been dodging since 2022 | make dal for the whole week
  bed by midnight, swear down | learn 10 german words | pick up my inhaler from the pharmacy
  finish the essay or die trying lol | say sorry to my sister | swim | have breakfast for once
  meal prep with my flatmate, chicken n rice gang | cut down to one energy drink per shift
  apply for the forklift licence | i wanna lose a few kilos slowly, so a walk after dinner
  dry january starts today 😅 | fix my bike | revise chem with jay at the library
  nap after my night shift then see the sun for a bit | text back the 14 ppl im ignoring
  shoot some hoops w the boys | yoga maybe | buy fruit | start that python course
  ask my boss for a raise, wish me luck | smash leg day | water the plants before they haunt me
  go to the doctor about my knee | refill my prescription so i dont run out on the weekend
  cook something green | try n be nicer to my brother | get up when the alarm goes, no snooze
  send the invoice | one hour of guitar | physio exercises, all of them this time | visit grandma with cake
  sort my cv out | ima tidy the garage till i find the floor | read instead of scrolling | football at 6
  put 20 quid in savings | practise my speech in front of the mirror like a weirdo
  therapy at 3, then ice cream | homework first, fortnite later | register for the half marathon
  quit vaping. day one | haircut | only 2 beers at the bbq then switch to coke | pray fajr on time tomorrow
  bake banana bread w my niece | gonna murder this to do list | deep clean the fridge, pray for me
  pay the electric bill | learn to drive by summer | have soup and take it easy cos of this cold
  go to class. all of them. yes even stats | hand in my notice and start at the bakery next month
  write in my journal | sharpen the kitchen knives and make a big stew
  check my blood sugar on time n have my snacks | early night | paint the balcony | meet my mates for shawarma
  call the landlord about the mould | 10k steps, no excuses | i'll talk to my teacher about the group thing
  declutter my wardrobe, rip to the skinny jeans | set up my lunchbox for tonights shift
  volunteer at the shelter | ring the bank | one push up is better than none so, one
  get my driving theory done this week | breathe, stretch, shower, work, in that order
  eat 3 meals and a snack, dietitians orders 🍌 | bring my wife flowers | take my iron tablet w orange juice
  plan the trip to lagos with cousins | fold the mountain of clothes | go fishing with grandad on saturday
  be on time | boxing class, finally gonna learn to punch properly | mop the floor
  add protein to my breakfast and see how i lift | delete tiktok for a week, send help haha
  hit the books hard til 5 | see the sunrise after work | make my bed | donate blood at lunchtime
  ask her out, might die of embarrassment but whatever | skip the third coffee so i can sleep
  finish season 2 with my gf | hike up the hill behind campus | order new glasses
  get the baby vaccinated at 10 | put up the shelf thats been on the floor since june
  sign up for evening school | less sugar in my tea | clear my inbox | play chess with my dad
  bring my own lunch all week | learn how to make injera from my aunt | unpack | shower n shave
  help mum w the shopping | Mow the lawn. | I will ring my sister, whom I have been putting off since Easter.
  Fix the leaking tap before the wife notices. | Today I go to the library for learn English one hour.
  Walk to the postbox and back, as my hip's a bit better. | taking the kids swimming after school
  I'd like to get the top field fenced by Friday, weather permitting.
  Plant some tulips on my husband's grave, he always liked the red ones.
  Drink more water, because I forget it in this heat. | Going to bed at ten for once.
  Making a proper lunch instead of eating the children's crusts. | I promise to read two chapters.
  Pick up my prescription, then coffee with Jean.
  I want to call the council about Mum's ramp, and this time I shan't let them put me on hold.
  Quote for the Hendersons' bathroom. | I will cook soup from my grandmother recipe.
  No beer on a weekday, that's the aim. | Sort the shed out, it's a death trap.
  If the little one naps, I'll finally write those thank you cards.
  Lose half a stone by summer, slowly, like the nurse and I agreed. | Apologise to my son.
  I have the plan to clean all windows, also the one which nobody see.
  Shear the last twenty ewes and then have a bath as long as the river. | Ten minutes of stretching.
  I am hoping to finish the jigsaw, provided the cat hasn't eaten the sky.
  Take my tablets on time, I've set an alarm for it. | Apply for that job at the bakery.
  My goal is speak with one neighbour today. | Get the van through its MOT.
  Bake a sponge for the church fete, and perhaps a smaller one for myself.
  Sit down for half an hour while the carer's here and do absolutely nothing. | gym at 6, legs
  Help my daughter revise for biology. | I'm finally going to have that mole looked at.
  Rewire the kitchen, test it, go home. | We are going to the cemetery with candles, as we do every All Souls.
  I'll have a go at the crossword. | This afternoon I make the dumplings with my children.
  Eat breakfast, since I'm always grumpy without it.
  Learning to use the video thing so I can see the grandchildren's faces.
  Well, first there's the hay, then there's the tax, and if there's any daylight left I'm going to teach the pup to sit.
  Order new reading glasses. | Be patient with Dad. | I shall join the walking group, rain or no rain.
  Smoke less, three instead of ten. | Paint the fence green.
  I will to open a bank account, my friend comes with me. | Shoot some hoops with my lad after work.
  Finish the invoice I've been dodging. | Sharpen the kitchen knives and make a nice stew.
  Visit Margaret in the home, she loves a bit of gossip. | A short nap, then the ironing.
  I'd love to start my course in bookkeeping this month, even if it scares me a bit.
  Swap the crisps for an apple. | Put the phone away at dinner.
  Today is the day when I repair the bicycle of my son. | Pull the carrots, feed the pigs, kiss the wife.
  Book a dentist appointment, much as I hate the drill. | Tidy one drawer, just one.
  Go dancing, my first time since the knee operation!
  I mean to write down my mother's stories before she forgets them.
  Watch the match with my brother and a shandy. | Sweep the chimney.
  I want to cook healthy for the family, more vegetable and less frying.
  Save twenty quid towards the caravan. | Asking my boss for Fridays off, which I've earned if you ask me.
  Take the dog up the hill. | Twenty lengths at the pool, slow ones.
  I will practise the driving test questions until I know them all. | Speak to the doctor about my sleep.
  Get the kids to school on time without shouting. | Finish tiling, grout tomorrow.
  I'm meeting the grief group at two, there'll be biscuits. | Repot the geraniums.
  Try that new lentil recipe, as the doctor wants me to eat more fibre.
  Send money and a long letter to my parents. | Deliver the logs to old Mr Pugh.
  I'm going to sing in the choir tonight, even with this cold. | Hoover upstairs lol
  Half an hour on the exercise bike while the news is on. | Ask for help with Mum at weekends.
  Seeing as it's dry, I'll get the potatoes in.
  Tonight no coffee after five o'clock, so that I sleep better.
  Return the neighbour's drill, which I've had since 2019.
  Build a treehouse with the boys, it'll take us all month.
  I will buy shoes for my daughter because her feet grow so fast. | Pay the gas bill.
  Tackle the garden path one slab at a time. | To learn ten new words and use them with the cashier.
  Have lunch with my ex-colleagues, and no talk about the old boss. | Change the oil on the tractor.
  My plan is quite modest, namely to get dressed before noon.
  Clean dad's headstone with my brother, then fish and chips. | Stick to one glass of wine at the party.
  Vaccinate the calves. | Finally reading the school newsletter, all nine pages.
  I am going to the parents evening and I will ask my question in English! | Knit the second sock.
  Run my first 5k on Saturday, so just a gentle jog now. | Say no to overtime. | Start a vegetable patch.
  I'll make a list, and then I'll do the first thing on it. | Teaching the apprentice how to solder.
  Taking my mother to the eye clinic, and afterwards we treat ourselves to cake.
  Phone off, feet up from eight. | I hope to pass the nurse exam in June, therefore I study now every evening.
  Decorate the baby's room. | Get my blood pressure checked. | Bottle the plums before the wasps get them.
  Cut down on sugar in my tea, two spoons to one. | Hang the new door.
  Going fishing with my grandad, he does the talking, I do the worms.
  I will finish the curtain what I begin in January. | Clear the gutters before the rain comes.
  Be kinder to myself, and start with a hot bath. | Invite the new family from number nine for tea.
  Swim, shop, sleep. | Pack for the weekend at my sister's. | Make peace with the neighbour about the hedge.
  I'm cooking for the week so that I actually eat properly on night shifts.
  Finish the quarterly report before lunch | kill it at the pitch | Ten pages of the novel, good or bad
  Proper breakfast for once | I'm going to ring my mum | gym at 6, nothing heroic
  Marking. All of it. Even 9B | no phone after ten | Physio exercises, both sets, no cheating
  Going to tell my boss I need help with the workload | Drink more water than coffee | Bed by eleven
  Finally hand in that leave request | 5k, slow, with my neighbour | Taking my antibiotics on time, all three
  to say no at least once | Slay the inbox dragon | Lunch away from my desk, with an actual fork
  I'll apologise to Martin | Wash the car if it stays dry | One nice thing for the new nurse on our ward
  stretching. yes, really | Today I'm giving the year 10s their trip money back, finally
  Dentist, ugh, but I'm going | Try that lentil thing my sister keeps going on about
  Get the feedback talk with Jana over with, kindly | Prime two canvases | half an hour of spanish
  Want to beat my plank record, currently a shameful 50 secs | Polish boots, write home, sleep
  Murder that to-do list | Not a drop of alcohol this week, my liver sends its thanks
  Aim: leave the office while it's light | Book the check-up I've put off since spring | swim with the kids
  Read one chapter and not fall asleep on it
  Planning to lose a couple of kilos by summer, slowly, with the dietician | A walk
  Sorting the medicine cabinet, half of it expired in 2018 | I've promised my daughter pancakes
  Gonna crush this presentation | Less sugar in my tea, one instead of three
  Repair the bike, then ride the bike | Call the plumber before the bathroom becomes a lake
  Ask for a raise!! | Learn the names of all 28 kids by friday
  Rest day. Coach's orders and for once I'm listening | pay the electricity bill
  Write the first verse at least | Meeting the old platoon for burgers tonight | Attack the laundry mountain
  Will talk to the school counsellor about my stress, made the appointment | Eat something green
  Gotta practise scales, 20 min | My plan is no plan, just the sofa and a good film
  Pick up my asthma inhaler on the way home | Tidy one drawer. One
  Get through the audit alive and then pizza | Being nicer to the guy from accounting | Early night, early run
  Hoping to get the grant application off by five | clean the brushes I left in the sink
  Delegate! I'm going to delegate! | Shoot some hoops with my lad after school
  Soup for the whole week, big pot | Visit grandma at the home, bring the good biscuits
  Turn off notifications and write for an hour | Lift with proper form instead of lifting with ego
  Maybe call that therapist back | Die on the treadmill for twenty minutes, then reward myself with a smoothie
  A thank you card for the night shift | fix the slide with the wrong logo
  Sign up for the half marathon, it's in october so there's time | Thinking of joining the choir tonight
  Two pieces of fruit and a nap | Vitamin D, doctor said daily, so daily it is
  Teach fractions without anybody crying, me included | Submit my transfer papers | first driving lesson!!
  Shopping, cooking, dishes. Living the dream | I'd like to listen more than I talk in today's one to one
  Sharpen the kitchen knives and make a proper ratatouille | Plant the tomatoes
  an hour on my portfolio, no excuses | Fuel properly before the match, pasta at noon
  Let the team go home early | Back to the blood pressure tablets, I've set an alarm so I don't forget
  Get a haircut before somebody mistakes me for a hedge | Knock out the paperwork so tomorrow's free
  Breathe for five minutes between patients | Backing up my photos, finally
  Beer with the lads, one, then home | Start the thesis chapter I'm afraid of | Smash my squat PB
  Museum on my lunch break | Return the library books, there's a fine the size of Belgium
  tonight: board games, no screens | Will try to fall asleep without a podcast
  Put up the shelf that's been leaning there since easter | Quit smoking, day 3
  Weigh-in with the nutritionist, she wants me eating more and so do I
  Introduce myself to the new neighbours | Work from the garden if the wifi reaches
  Rehearse the speech twice out loud | Just the one thing: the tax return
  Babysitting my nephew, pray for the furniture | Cut my hours down to normal ones, starting now
  Map reading with the recruits, and no one gets lost this time
  Homemade sandwich instead of the vending machine | Iron five shirts
  Ask Lena out for coffee, if I don't bottle it | Gallery meeting at 3, gonna knock them dead
  Yoga, the easy video | finishing what I started yesterday | Bring a cake in for the team
  Set a budget and stick to it until at least sunday | Sketch on the train instead of scrolling
  Refill my prescription and ask the pharmacist about the side effects
  Be on time. That's it, that's the goal | sleep more | sleep early | gym today | gym at 7
  gym at 5, nothing heroic | the gym | the laundry | dishes | the dishes | homework
  homework first, then games | homework first | study a bit | studying | swimming | a swim | run | a run
  running | a short run | jog | jogging | walk | a walk | a long walk | walking | yoga | yoga tonight
  pilates | stretching | stretching, for once | meditate | meditation | journaling | reading | read
  read a bit | cook | cooking | a haircut | unpack my bags | pack | packing | clean | cleaning | tidy
  tidy up | vacuum | ironing | shopping | groceries | gardening | shower | shower and shave
  a shower, thats all for today | nap | a nap | a nap after work | an early night | bed at eleven
  in bed by eleven | i want to be asleep by midnight | dentist | physio | therapy | therapy at four
  rehearsal at six | football at seven | choir tonight | piano | taxes | my taxes | emails
  emails, all of them | marking | marking, all of it | paperwork | revision | revise | vitamin d, every day
  my vitamins | more water | more vegetables | something green on my plate | bring my own lunch
  eat three meals and a snack | eat more, says my dietitian | add some protein to my lunch | eat slowly
  breakfast, a real one | lose two kilos slowly, with more walking
  id like to lose some weight, so swimming with my sister | weigh in with my dietitian
  only one beer at the party | one beer with the boys, then home | no beer on weekdays
  not a drop of wine this week | not a drop until sunday, my liver says thanks | sober october, day 2
  no cigarettes today | back to taking my tablets daily, ive set an alarm | refill my prescription
  refill my prescription before the weekend | fetch my prescription | get my repeat prescription
  pick up my tablets | ask the pharmacist about side effects | sort the medicine cabinet, half is expired
  check my blood sugar | check my sugar and have my snacks | get my jab | donate blood
  have that mole checked | get my eyes tested | kill it at the interview | kill it at practice
  kill it on stage tonight | crush this exam | crush the presentation | smash my workout
  smash my deadlift record | smash it at work | murder my to do list | murder that inbox
  slay the laundry monster | slay the inbox | attack the paperwork | attack the weeds | nail the audition
  knock them dead at the audition | knock them dead tonight | knock out the reports
  die on the treadmill, then pizza | finish the essay or die trying
  get through the exam alive and then ice cream | get through the meeting alive, then cake
  survive the school run and then coffee | ask him out, i might die of embarrassment
  ask her for a coffee, if i dont bottle it | hit the books | hit the sack early
  shoot some photos in the park | sharpen the knives and cook a stew | cut the hedge | chop wood
  plant flowers on moms grave | plant roses on my wifes grave | tidy the grave before easter
  light a candle for my brother | write down my grandads stories | clean the fridge, pray for me
  clean the oven, wish me luck | babysit my niece, pray for my sofa | sort out the shed, its a death trap
  tidy the garage until i find the bike | bottle the cherries | pick the plums before the wasps do
  shear the sheep | milk the cows and then rest | fix the fence before the cows find out
  we are harvesting tomorrow so today i fix the tractor | build a treehouse with the kids | put up the shelf
  put up the shelf that has been standing there since may | put up the curtains | take down the christmas tree
  hike up the hill | climb the hill behind the house | going fishing with my dad | go fishing with my nephew
  taking my dad to the eye doctor | sorting my desk | sorting the papers | finishing my essay
  finishing what i began | writing my cv | calling the bank | being on time | being nicer to my colleague
  backing up my files | cleaning the windows | joining a choir | planning the trip
  i have a plan to clean all the windows | i have the plan to paint the kitchen
  my plan is a film and the sofa | my plan is to rest | hoping to finish the application by five
  hoping to finish the puzzle | i hope to pass the exam in june so i study every evening
  i am hoping to clean the attic | id love to start my course this week | i want to beat my record
  want to beat my plank record | i mean to write to my aunt | i intend to repair the roof
  i promised my wife a dance | today i repair the bike of my son | today is the day when i clean the cellar
  today i cook for my family | today i paint the door | this evening i iron the shirts
  tomorrow i wash the car | nothing big, just the dishes | one push up, better than none
  one drawer, just one | just one thing: the laundry | just the one thing, call the bank
  a thank you card for my teacher | a cake for my neighbour | say no once | to say no for once
  to be patient with the kids | to be kind to myself | send a long letter to my grandma
  tell my boss that i need help with the workload | tell my boss its too much work
  talk to the doctor about my stress | call my therapist | finally hang the pictures
  have that mole looked at | get my hair done | get the baby weighed | get out of my pyjamas before noon
  map reading with the new ones | practise scales, twenty minutes | ima clean my room | ima call my gran
  I have the plan to clean the whole house. | I have the plan to wash all the windows, also the small ones.
  Today is the day when I repair my bicycle. | Today is the day I clean the attic.
  I am hoping to finish the puzzle, if the dog has left me the pieces.
  I'm finally going to have my eyes tested. | I'd love to start my evening course, even if it scares me a bit.
  I mean to write down my father's recipes before he forgets them. | I mean to tidy the attic.
  Build a shed with the boys, it will take us weeks. | Build a birdhouse with my son.
  Taking my father to the hospital for his check, and afterwards we have cake.
  Taking my gran to the garden centre. | I study now every evening for my exam.
  Going fishing with my brother, he talks, I fish. | Going swimming with the girls.
  I'm cooking for the whole week so that I eat properly at work.
  ask him out for coffee, if i dont chicken out | ask her to dance, if i dont bottle it
  ask her out, might die of shame but whatever | thinking of joining the gym tonight
  thinking of joining a running club | marking, all of it, even the worst class | stretching, yes, really
  try the soup my sister keeps talking about | i promised my kids waffles | vitamin c, doctor said daily
  my iron tablets, doctor said daily | tablets on time, alarm is set
  weigh in with the dietitian, she wants me to eat more | see my nutritionist, i need to eat more
  clean the brushes | clean the pans i left in the sink | wash the cups i left on my desk
  one sit up is better than none, so one | one page is better than none
  soup and taking it easy because of this cold | take it easy with this cold, soup and bed
  add eggs to my breakfast and see if i lift more | add some protein to breakfast
  refill my prescription so i dont run out | get my prescription before the weekend so i dont run out
  only two beers at the barbecue, then cola | two beers at the party, then water
  tidy the kitchen so i can find the table | tidy the garage till i see the floor | oil the gate
  oil my bike chain | sew the button on | sew a button on my coat | mend the fence | mend my jeans
  polish my shoes | change the sheets | change the light bulb | change the cat litter | empty the bins
  recycle the bottles | sweep the yard | rake the leaves | trim the roses | prune the apple tree | sow carrots
  collect the eggs | brush the horse | bath the dog | train the puppy | clean the fish tank | feed the birds
  fill the freezer | defrost the freezer | bleed the radiators | unblock the sink | paint the gate
  varnish the table | sand the chair | grout the tiles | measure the window | order the wood
  return the drill | lend my neighbour a hand | help my nephew move | help grandad with his phone
  show my mum how to video call | post the parcel | post a letter to my gran | print the tickets
  renew my passport | renew my bus pass | register with a doctor | cancel that subscription
  compare insurance prices | pay back my cousin | sell the pram | donate my old coats | drop off the recycling
  fetch the kids from nursery | read to my daughter | read my son a story | build lego with my boy
  play cards with grandma | teach my son to ride a bike | take my wife dancing | thank the cleaner
  praise one pupil | praise the trainee | give feedback to my intern | prepare the meeting | prepare my lesson
  prepare tomorrows slides | mark ten essays | grade the tests | answer the angry customer calmly
  call three clients | call back the supplier | close two tickets | ship the feature | write the tests
  review the code | merge my branch | back up the laptop | clear my desktop | sort my photos
  make a photo book | knit two rows | finish the scarf | crochet a bit | draw my cat | paint a small picture
  practise my solo | tune the guitar | learn one song | learn my lines | sing in the shower
  dance in the kitchen | write a poem | plan my meals | plan my day on paper | get up at six
  get up with the first alarm | go to bed before the news | switch my phone off at nine | less scrolling
  less telly | less coffee | less moaning | less sugar | more sleep | more fruit | more steps | more patience
  fewer cigarettes | fewer snacks | no sweets | no sweets until friday | no phone at the table
  no emails after six | no shouting today | no gossip | no takeaway this week | one apple a day
  one page a day | one lap around the park | one song on the piano | ten squats | twenty lengths
  thirty minutes on the bike | five kilometres | two pages | three kind words | 8000 steps | 15 min of spanish
  6am run | 7pm pilates | an hour of maths | an hour for me | a letter to my aunt | a picnic with the kids
  a coffee with my neighbour | a salad | a bike ride | a bath and a book | a swim before work | the shopping
  the ironing | the dusting | the garden | the windows | the bathroom | my homework | my essay | my speech
  my stretches | my back exercises | my breathing exercises | my garden | my room | my desk | my inbox | my cv
  my english | spanish | maths | chemistry | english homework | vocab | flashcards | boxing | cycling | hiking
  climbing | dancing | karate | tennis | basketball | football | football practice | choir | band practice
  church | mosque | temple | prayers | prayer | pray | breathe | breathe and stretch | relax | relax a bit
  chill | chill with my cat | dinner with my parents | lunch with a friend | coffee with my sister
  drinks with colleagues, just one | a film with my daughter | movie night with the kids | date night
  game night | family time | time with my son | baking bread | baking with my daughter | fixing the tap
  hanging the washing | painting the hall | planting beans | revising | revising for biology | seeing my gran
  seeing my dentist | seeing my therapist | sending the parcel | starting my essay | trying to smile more
  visiting my aunt | washing the car | watering the garden | working on my thesis | working on my patience
  hoping to get the lawn done | hoping to run 5k | hope to finish my homework | hope to get to the gym
  i hope to finish the wall before the rain | i hope to swim twice this week | planning to fix the roof
  planning on cooking | thinking of baking a pie | maybe a walk | maybe the gym | maybe go to the library
  maybe ill paint | probably laundry | probably study | probably go for a run | definitely the gym
  finally answer that letter | i want to finish my drawing | i want to eat less sugar | i want to learn a song
  i want to walk more | i want to sleep before eleven | i want to be kinder to my sister
  i want to talk to my teacher | i would like to cook for my friends | id like to paint the fence
  id love to finish my quilt | i wanna learn to skate | i wanna clean my car | i need to pay the rent
  i need to buy a present for my niece | i need to call the school | i must write to the council
  i can do the dishes for once | i am going to plant a tree | i am meeting my brother for a walk at five
  im running with my sister tonight | im taking my son to the museum this afternoon
  im starting the couch to 5k today | my goal: be patient | my plan is to cook and freeze
  goal: smile at strangers | today: paint the door | today i will write to my uncle | today i want to rest
  today i try to speak only english | tonight i cook | first the dishes, then the sofa | first work, then play
  just rest | just relax today | just be kind | just get dressed and go outside | just breathe
  only one coffee | only one episode | be kind | be patient | be brave and call him | be on time for once
  stay calm | stay off my phone | stay hydrated | stop at one beer | stop working at six | keep my room tidy
  keep going with my running | say thank you more often | say hi to the new girl | ask my gran for her recipe
  tell my dad about my new job | tell my team they did well | listen more | listen to my wife | laugh more
  taxes | run 5k | dishes!! | nap lol | homework | ironing, sadly | read | swim 40 lengths
  3x12 squats and then a shower | gonna make a big pot of lentil soup | meal prep for the week, chicken n rice again
  cut up all the veg for tmrw | sharpen the kitchen knives, they cant even do a tomato
  finally learn how to fillet a fish | bake bread before the yeast goes off
  one beer with my brother after work and then home | a glass of wine with dinner, just the one
  take my blood pressure pill at 8 like the doc said | set an alarm for my antibiotics so i dont miss one
  pick up my prescription b4 the pharmacy shuts | lose 4 kilos by summer, my doctor gave me a plan
  stick to the diet sheet from the dietician | eat breakfast for once | i want to cook something that isnt pasta
  try my nans curry recipe | chop wood for the stove | fix the fence before the goats get out again
  muck out the stables | move the sheep to the top field | get the hay in before it rains
  worm the dogs, wish me luck | clean the chicken coop, it stinks | trim the horses hooves w the farrier
  milk at 5, then back to bed for an hr | feed the calves and check the water trough | regrind my chisels
  hang the new door, the old one is dead | wire up the shed light with my uncle whos an electrician
  bleed the radiators | replace the brake pads on the van | plaster the back bedroom
  get up on the roof w the lads and finish the tiles | shoot the last scene of our student film
  practise scales even if it kills me | im gonna finish this essay or die trying | learn that bloody solo
  nail the bridge section on drums, my neighbours will murder me | two hrs of maths, no phone
  revise chapter 6 till my eyes bleed | flashcards on the bus | get through the anatomy slides, so many bones
  write 500 words of my thesis, the deadline is killing me | sing at choir tonight | restring my guitar
  tune the piano, or at least ring the guy who does | record a demo in the wardrobe bc its the quietest place
  memorise my lines for hamlet | 40 pages of crime and punishment | hand in the report that's been haunting me
  clear my inbox, 312 unread kill me now | ask my boss for friday off | call the bank about that weird charge
  ring mum | phone the dentist, ive put it off for 3 months | send the invoice | cancel the gym membership i never use
  print the forms n sign them | sort the paperwork for the house | apply for two jobs | shred old bank letters
  file my tax return b4 they fine me | pay the leccy bill | put 50 quid in savings
  make a budget, a real one this time | sell my old bike on ebay | return the shoes that dont fit
  check if i can afford the new tyres | take flowers to grandads grave | tidy up dads headstone with my sister
  visit my aunt in hospital after lunch | bring my mate some magazines on the ward
  drive gran to her chemo and sit with her | go to the funeral and hold my cousins hand
  write my eulogy for uncle pete, he deserves a good one | light a candle for mum, its her anniversary
  scrub the bathroom | hoover under the bed, god knows whats there | bleach the shower grout, windows open obvs
  take the bins out | descale the kettle | wash the curtains | clear out the garage before my wife loses it
  get rid of half my clothes | unclog the sink | paint my warhammer guys
  finish the scarf ive been knitting since 2021 | go birdwatching at the reservoir | sort my stamps
  build the lego death star w my son | play chess online and lose | crochet a frog | sketch for 20 min
  fly the drone if the wind drops | prune the roses | kill the weeds in the driveway | plant garlic
  mow the lawn, its a jungle | dig over the veg patch until my back gives up | repot the cactus w/ thick gloves on
  pull the dead tomato plants | deadhead the dahlias | spread the manure, lucky me | 10 km on the bike
  30 pushups, 30 situps | deadlifts, 5x5 at 80kg | beat my 10k time by a minute | row 2000m without throwing up
  15 min stretching for my hips | half marathon training, 14k today ugh | footie at 7
  hang from the pull up bar for 45 secs | boxing class, gonna smash that bag | physio exercises for the knee
  cold shower, 30 seconds max | swim a mile with the club | get off the sofa | leave the house before noon
  go to bed by 11 | sleep early, im dead on my feet | wake up when the alarm goes off instead of snoozing 6 times
  put my phone in the other room tonight | no instagram till dinner | delete tiktok for a week | be nice to my sister
  help my son with fractions, god help us both | take the kids to the pool | pick up the twins at 3
  read a bedtime story w all the voices | facetime my brother in canada | invite the neighbours over for cake
  write back to my penpal | text the girl from saturday!! | date night, no phones
  plan the wedding seating, wont be pretty | babysit my niece and survive
  jump off the high board at the pool, the kids dared me | jump in the lake w my swim group
  cut my hair, well, my sister will | cut the grass and the hedge | cut out the pattern for my dress
  end the day with a bath and a book | end this stupid argument with my landlord
  finish it all today, the whole pile of marking | say bye to the old car, scrapyard at 4
  give my drum kit to my nephew, i never play | sort out my life insurance, the mortgage people want it
  write a letter to my future self | clean my grandads old penknife | buy a new bread knife | tie up the tomatoes
  tie the boat up before the storm | learn three climbing knots | pack for the trip | book the train
  renew my passport | check the car oil before the motorway | go to the bridge and take photos of the sunset
  cross the big bridge on my bike w my club | walk along the cliffs path w the dog on the lead
  drive to the coast for chips | catch the 7.15 for once in my life | get my driving test done, 3rd time lucky
  learn to parallel park | practice my spanish, 10 min duolingo or the owl will kill me | learn 20 kanji
  finish level 12 | beat the final boss, hes killed me 40 times | stream for 2 hours
  paintball for jakes stag do, gonna get shot to bits | watch the new zombie film | rewatch lotr, all of it
  kill it at the interview | slay this presentation | murder a burger after training | drown my pancakes in syrup
  hit the books | hit the shops b4 it gets busy | hit the sack at ten | smash my targets at work | crush leg day
  bury myself in the library | bury the time capsule w the kids | burn some cds for dads old car
  burn the garden rubbish, the council says its ok today | burn off that christmas cake | shoot some hoops
  shoot an email to hr | take a shot at the crossword | take the dog out before he explodes | take my vitamins
  take my insulin on time and log it | take a break, nurse's orders
  take 1 ibuprofen for my back and rest like the gp told me | refill my pill box for the week
  ask the pharmacist if i can have my tablets with milk | go to my blood test, i hate needles | get my flu jab
  put the cream on my eczema twice | wear my retainer | floss. yes really | get my eyes checked
  check my sugar before lunch | see my therapist at 4 | breathing exercises, 5 mins | meditate without falling asleep
  write in my journal | go outside and get some sun | make the bed | open the post, all of it
  one load of washing, thats it thats the goal | just get through my shift | survive monday
  survive dinner w the in laws | not die of boredom at the conference | keep my houseplants alive
  try not to kill my sourdough starter | stop eating crisps in bed | quit smoking, day 3 | only one cookie
  dry january still going so, lemonade | half a pint at the quiz then the bus home | more water less coke
  a big salad with the leftover chicken | fry up w the lads | make jam, the plums are going mad
  pickle some cucumbers | marinate the tofu overnight | debone a chicken for the first time, got a youtube video ready
  peel 5 kilos of spuds for the church lunch | dice onions and cry | roast a leg of lamb for easter
  cook for my flatmates bc its my turn | freeze six portions of chilli | make a packed lunch so i stop wasting money
  test my new pizza oven | decorate 24 cupcakes by six, send help | try sushi | bbq if the rain holds off
  carve a pumpkin w the kids, i do the knife bit | carve a spoon out of birch | whittle on the porch
  gut the bathroom, new tiles come thursday | knock down the old shed | drill holes for the shelves
  sand the floor, mask on | hammer in the last fence posts | weld the gate hinge | lay 200 bricks
  pour the concrete before noon | put up scaffolding at the school job | rewire a plug
  take the lawnmower apart and hopefully put it back | fit a smoke alarm in the hall | get the gas boiler serviced
  fix my daughters bike chain | sort my toolbox | clean the paint brushes i left in the sink, oops
  strip the wallpaper | patch the tent | change a lightbulb, been in the dark since sunday | sweep the chimney
  grease the tractor | plough the low field | drench the ewes | check the lambs twice tonight | bring the cows in
  collect eggs | put up electric fence for the pigs | count the sheep without dropping off
  take the cat to the vet, ill need armour | brush the dog | teach the parrot not to swear | clean out the fish tank
  bath the dog n then myself | new straw for the rabbits | ride out w my mare if her leg's ok
  check the beehives, suit on | walk the neighbours greyhound | look for the tortoise | stack the firewood
  get a load of feed from town | clear the ditch so the yard doesnt flood | spray the apple trees
  harvest the last beans | pick blackberries with gran | fishing w dad | set up a scarecrow | fill the bird feeder
  sow the carrots, late as always | learn the bass line from seven nation army | violin, 30 min, poor neighbours
  write one verse | mix the track my singer keeps nagging about | band practice at daves | busk outside the station
  listen to that podcast on rome | finish my uni application | study for the bar exam, so long sleep
  read the paper my prof sent | do my lab report on acids | dissect a frog in biology, eww
  make a poster for the science fair | learn the periodic table by heart | practise my speech in the mirror
  group project call at 6, pray for me | catch up on 4 lectures at double speed | past papers all day
  hand my dissertation in and sleep for a week | ask my teacher abt the resit | go to class | not skip the 9am
  write the code for my login page | kill the process thats eating my server | fix the bug that crashes everything
  execute the test plan | terminate the old contracts, im in hr | back up my laptop | change my passwords
  clear the photos off my phone | get the printer to work or throw it out the window | finish the slides for thurs
  meet my deadline | call 3 clients | stocktake | close the shop at six not eight | hire someone for the weekends
  ask for a raise, eek | train the new girl on the till | night shift so just sleep til 4 | drive the 42 bus route
  double shift at the care home then pizza | do my rounds on the ward | deliver 120 parcels | learn the new forklift
  hand over the keys to the flat | tell my boss im leaving, got a better job | fill in the childcare form
  call the council about the potholes | be on hold w the tax office for 3 hrs probably | get my mot done
  cancel netflix | argue with my insurance | pay back jess | go thru my receipts | open a pension, im 41 whoops
  compare phone deals | flog some stuff at the car boot | spend nothing today
  buy a birthday present for my wife, its tmrw!! | save up for a ps5 | donate blood
  give a bag of coats to the shelter | volunteer at the food bank | help my neighbour carry her shopping
  pick up litter on the beach | vote | go to church | fast til sunset w my family, its ramadan | pray
  friday prayers then lunch at my uncles | visit the war cemetery w my class
  scatter nans ashes at sea w the whole family | help my mum clear dads wardrobe
  look at old photos of my brother and smile | sit w my grandad, he likes the radio on
  pick my husband up from hospital, hes finally coming home! | take balloons to maternity, im an aunty
  get my stitches out | mri at 2 then cake | prep for my knee op, no food after midnight they said
  clean the oven, pray for my lungs | defrost the freezer | mop | change the sheets | find where that smell comes from
  wipe the fridge | tidy my desk so i can see it | get the wine stain out the rug | fold the clothes mountain
  declutter one drawer | wash the car | polish my boots for parade
  clean the windows, upstairs ones too but the guy w the ladder does those | match the socks
  set mousetraps, humane ones | get the wasps nest seen to by a pro | kill that spider or move out
  jigsaw, 1000 pieces of sky | archery at the club | clay pigeon shooting w my father in law
  fencing lesson, en garde | judo, gonna get thrown around | try the haunted house w my mates
  book a skydive for my 50th | do the zip line even tho im scared | go karting | bowling | bingo w the girls
  surf if theres waves | ski the red run | kayak 6 km upriver | hike up the hill and eat a sandwich
  tennis, best of 3 | golf, 9 holes, lose 9 balls | dance class!! | roller skate without breaking my neck
  darts final tonight | learn to juggle, not knives yet | knife skills class at the cookery school
  make a bow for larp | sew a button on | make candles | develop some film in the bathroom
  write my murder mystery, chapter 3 somebody dies | draw a dragon | run a dnd game and probably wipe out the party
  finish the model plane, mind the glue | try pottery | fix grandmas clock | learn to whistle
  do nothing, its my day off | chill | idk maybe clean a bit | same as yesterday, work n sleep | rest, i had a fever
  stay in pjs | lie on the couch till the footy | watch the rain | get lost in a good book
  switch off my phone and be alone for an hour, the kids are loud | finally get some peace, kids are at their dads
  let go of the small stuff | not worry about what karen said | smile more | be on time | drink tea
  be patient w my teenager | ask for help w the move | learn to say no | hug my dog | shave | wash my hair its tragic
  paint my nails black | get my ears pierced w my sister | get a tattoo of my cats name | dye my hair blue
  buy paracetamol, the kids have a cold | get bleach and bin bags from the shop | get petrol | groceries
  milk, eggs, bread, thats the whole mission | get a cake for the office | grab a kebab after the match
  find a recipe for aubergine | leftovers and an early night | finish the soup before it turns | weigh in w the nurse
  gain 2 kg, my doc says im too thin | swap chips for salad, dietitian is watching me
  stop at one glass, got work tmrw | water bottle empty by lunch | plank for 90 secs
  4 sets of lunges, ill be crawling tmrw | first couch to 5k run, be kind | 7 miles w the running club
  20 laps then sauna | revise fractions for tomorrow's test | I would like to call my sister in Porto this evening.
  must finally post that parcel | drink 2 litres of water before supper
  sharpen the kitchen knives, they're blunt as spoons | i will take my blood pressure tablet at 8 like the doctor said
  first milk the cows, then fix the gate | maybe a swim | Today I want to write to my teacher and ask for more time.
  cut the dead branches off the pear tree | going to oil the chain on my bike | tax return, at last
  need to bring 12 lambs to the slaughterhouse by 7 | want to kill it at the audition tonight
  in bed by half ten, phone in the kitchen | Put fresh flowers on mum's grave | try to eat some fruit with breakfast
  I'll hand in my essay before midnight | scales for 20 minutes, then the Bach
  finish chapter 4 where the villain gets poisoned | ring the pharmacy about my repeat prescription
  no sugar in my tea today | since the rain has stopped i think i can get the hay in
  grandad's funeral is at 2, I'm reading a poem there | change the brake pads on the Golf
  My plan is to speak English with my neighbour for ten minutes. | debone two chickens for the stock
  bury the old cat under the apple tree with the kids | hoover | gonna smash this maths exam
  lose 3 kilos by summer, slowly, with the dietitian | shoot some hoops with Dario after school
  Would like to sleep 8 hours after the late shift | hang the curtains in the spare room
  hang the washing out before it rains | end my phone contract, it's a rip off | end the meeting on time for a change
  cancel my gym membership and go running in the park instead | I am hoping to finish my CV and send it to two hotels.
  jump in the lake with the swimming club, it's 19 degrees | kill the weeds on the drive with boiling water
  kill two birds with one stone: bank and baker in one trip | take the dog to the vet for his jab
  take the kids to the dentist | two tablets of paracetamol at most, and an early night
  insulin before lunch, 6 units as usual | remember my vitamin D | pick up the new inhaler | physio exercises, 3 x 10
  i will go to work and after work i will cook soup | tidy my desk drawer | Honestly? Nothing but the sofa and a book.
  rest | after the school run I'll finally sit down and do the invoices | apologise to Karim | say no to overtime
  tell my boss that I need friday off | ask a colleague to check my numbers before the board sees them
  one page of the novel, even if it's rubbish | kill off the detective in my last chapter, readers will hate me
  write the death scene for drama class | learn 15 new words, the ones about the kitchen
  read the letter from the tax office instead of hiding it | face the music and show dad my report
  bite the bullet and book the driving test | break a leg on stage tonight, as they say
  burn some old cds for the car | burn the garden waste, permit's from 9 to 12
  Well, the sheep need shearing, so that. | sow the carrots | dig out the old hedge | dig a hole for the new plum tree
  load the trailer with 20 pigs for the butcher at dawn
  slaughter day at the farm, I'll help my uncle with the paperwork | harvest the last potatoes before the frost
  sharpen the scythe and mow the top meadow | set mousetraps in the barn
  spray the roses for greenfly, with gloves on | range practice with the hunting club at 4, safety course first
  renew my hunting licence | learn to tie a bowline for scouts | hang a hammock between the two birches
  fell the dead ash with my brother, helmets and all | get the chainsaw serviced | cut out the dress pattern
  cut my hair, just the fringe | trim grandma's nails | cut down on coffee, two cups max
  cut the cake into 24 even pieces for class | prepare the knives for the sushi evening
  fillet the trout my neighbour brought | make bone broth | bake bread with my daughter | Porridge.
  cook something green | i want learn how cook rice like my mother in law
  eat lunch sitting down and not over the sink | a handful of nuts instead of crisps | stop eating when I'm full
  no beer until the weekend | one glass of wine with dinner and then tea
  day 40 without cigarettes, and I intend to make it 41 | smoke 5 fewer than yesterday
  quit vaping for good, patches are ready | swap cola for water at lunch | weigh myself once, write it down, carry on
  gain two kilos back after the flu, doctor's advice | jog 3 km with Ines | 10 push ups, don't laugh
  stretch my back every hour | 25 lengths, breaststroke | Leg day | deadlifts, 60 kg, with my trainer watching
  boxing class, going to hit the bag for half an hour | beat my brother at chess | destroy my friends at mario kart
  yoga at seven if the baby lets me | cycle to work, 9 km each way | a slow walk round the block with my new hip
  nap for 20 minutes, alarm on | lights out at 22:30 | get up when the alarm rings the first time
  skip the late film so I'm fresh for the early shift | Thank you for asking. I will visit my friend in hospital.
  Thank you for asking, I plan to iron five shirts. | hm, maybe sort the photos | hm probably just homework
  idk, clean my room i guess | not sure yet, perhaps I'll phone the plumber | good question... the bins
  lots! but first the dishes | Only one thing: the letter to the landlord. | same as yesterday, french verbs
  what I should have done on monday, the stock list | whatever happens, the horses get new straw
  if my knee allows it, gardening | if there's time left, guitar
  when the little one sleeps I'm going to answer my mails | before I go home, I want to check the oil in the van
  once the shop closes, count the till and lock up | as soon as my colleague is back I'll take my real break
  instead of scrolling, draw | because my cousin is coming on sunday, I have to blow up the air mattress
  The weather is awful and the roof drips so I guess I'll be patching it
  My son has a birthday tomorrow and I have nothing at all, so: toy shop
  It was a long week and my feet hurt, still I'd like to go dancing tonight
  We've got 60 covers booked and no pastry chef, so I'll be making the tarts myself
  The exam is on Thursday and I haven't opened the book yet, so today it's chapters one to three
  Our accountant keeps asking for the receipts, I'll scan them after lunch
  My mother can't carry her shopping any more, so I'm doing it for her
  The tractor coughs like an old smoker, I'll look at the filter
  I've put it off since march but today the smear test gets booked
  I slept badly, so the only goal is to get through the shift and go to bed early
  Everybody in choir knows it by heart except me, so verse three it is
  The car failed its inspection because of one bulb, I'm changing it now
  Dad's stone needs cleaning, I'm taking a brush and a bucket to the cemetery
  We buried my aunt on friday and today I'd like to write the thank you cards
  The band plays on saturday and my strings are dead, so new strings
  I promised my wife the shelf would be up by easter, it's june, so drill time
  choose a coffin for nan with my brothers | order the wreath
  write the eulogy, two pages, with the funny goat story in it | light a candle for my grandmother in church
  plant heather on the family grave | compare funeral insurance, boring but my wife asks
  polish my black shoes for the service | play the organ at a funeral at eleven
  drive my neighbour to her husband's grave | must phone the council about the cemetery hedge
  must finally learn to say "thorough" | must get the winter tyres off | must not forget Milo's lunchbox
  must really defrost the freezer | need to practise the solo slower | need to top up my bus card | need new trainers
  need to get my eyes tested | need to write 800 words on the french revolution and all those guillotines
  need to talk to the twins about screen time | need to kill time at the airport, so I'll do my crossword
  want to understand the dative | want to be kinder to the new trainee
  want to finish level 9 and then homework, promise | want to bake my first sourdough
  want to leave work at five, not at seven | want to make a good impression at the interview
  want to try the rowing machine, ten minutes | would like to paint the fence
  would like to learn one song on the ukulele | would like to see the sea again
  would like to improve my pronunciation, please | would love to beat my 5k time of 31 minutes
  would be nice to finally meet the neighbours | try to be on time | try not to shout at bedtime
  try to hold a plank for 40 seconds | try the new recipe with lentils
  try to explain the rota so that nobody murders me | trying to get all my steps in on the ward
  trying to read a whole newspaper in english | maybe the attic
  maybe go to the library and hide there from my brothers | maybe ask her out
  maybe i can repair the lamp, with the plug out of course | maybe start that novel about the pirates
  perhaps a letter to my pen friend | perhaps I could help in the food bank
  possibly the garage, probably the pub quiz | first homework, then fortnite
  first the ward round, then the discharge letters | first coffee then the world
  first vaccinate the calves, then breakfast | first I go to the language school, later I clean the bath
  first take out the splinter, then finish sanding | first groceries, second petrol, third feet up
  hopefully pass my theory test | hopefully fix the leak without drowning the kitchen
  definitely not the ironing. ok, the ironing | definitely gym | finally finish that jigsaw
  finally send the wedding photos to everybody | finally kill that zombie boss with my cousin
  finally pay the parking fine | just breathe and do one thing at a time | just the rubbish | just get through monday
  just my normal round with the post, 340 houses | study | Study for biology, we dissect a frog on friday
  past papers, two of them, with a timer | geography poster | learn my lines for Romeo and Juliet, I'm Juliet
  learn the bones of the hand | learn how to do an injection on the practice arm | learn to change a tyre
  memorise the emergency exits at the new job | finish the history homework on the plague
  hand in my thesis or die trying lol | print the thesis | ask the professor for feedback on my war essay
  practise my presentation in front of the mirror | read to page 120
  read the next Agatha Christie, someone's dead in the library already
  edit my short story about the hangman's daughter | write a song | write a crime scene that makes sense
  write one thank you note | write down three things that went well | write the minutes before I forget who said what
  send the quarterly report | send flowers to Anna | send grandma a photo of the baby | email HR
  phone my brother, we haven't spoken since christmas | phone 3 customers | call the bank
  call in sick and stay in bed with my fever, soup and tea | call the GP about the rash | book the flu jab
  book a table for six | book the train to see my parents | go to therapy at 3, then ice cream | go to the allotment
  go to the market before it gets hot | go to my AA meeting | go to prayers with my father
  go fishing with my grandson, he has a new knife for the line | go through my emails until the inbox says zero
  go over the budget with Petra | go easy on the salt | get a haircut | get the kids to school alive and on time
  get rid of the wasps' nest, the pest man comes at 10 | get my ears pierced with my mum
  get my blood taken, fasting until nine as told | get a tattoo of my dog | get petrol for the mower
  get out in the fresh air | get the hang of this spreadsheet | get over my fear of the phone and order a pizza
  give blood | give the goats their worming dose | give the kitchen a deep clean with bleach, windows open
  give my notice, new job starts in may | give my old coats away
  give my daughter the good scissors for her craft project | give the choir a decent tempo
  give up chocolate till easter | i will be study for the citizenship test | i will to repair my bicycle today
  I will make appointment for my son at doctor. | I will speak with my chef about holidays.
  i will learn irregular verbs, drink drank drunk | I will buy the medicine for my father and explain him the paper.
  I will cook the dumplings from my country for colleagues. | i will finish the wall in the bathroom, with the tiles
  i will try again the driving exam on wednesday | i will not work after 18h
  I will go to bed earlier than my teenager | I will prune the vines, all 14 rows.
  I will say good morning to everyone on the ward. | I will do my pelvic floor exercises, there, I said it.
  i will crush the competition at the bake sale | I will be nice to the auditors.
  i will finally delete that game from my phone | I will take half an hour for myself with the door closed.
  I will drink a glass of water every time I take a break. | i will cut the onions without crying, goggles on
  I will check the smoke alarms, all four. | I will hang up the paintings from my late husband.
  i will put the axe back in the shed where it belongs | I will write the shopping list before I go in hungry.
  I will practise the trumpet until the neighbours beg for mercy | I will measure my blood sugar before each meal.
  i will wash my hair lol | I will take the antibiotics to the end, 3 days left.
  I will fill my weekly pill box with my daughter. | I will keep my foot up and ice it for 15 minutes.
  i'll see the physio | i'll do the dishes if my brother dries | i'll be at the scrapyard looking for a gearbox
  I'll roast the lamb for 4 hours | I'll learn to juggle, balls though, not knives | I'll wear my retainer
  i'll fix the brakes on my daughter's bike before she rides it again
  I'll go shooting, camera only, there are herons | I'll go for the jugular in the debating final haha
  I'll give my seminar on burnout a better title | I'm going to tune the piano
  I'm going to the gym then straight to the sauna | I'm going to take the stairs, 5 floors
  I'm going to take the bull by the horns and ask for a raise
  I'm going to die of boredom at this conference but I'll take notes | I'm going to help my son with his volcano
  I'm going to sell the old tractor | I'm going to eat fish twice this week
  going to the dump with a van full of junk | going to the cinema, some slasher film my girlfriend chose
  going to label every single cable | going to sleep till noon, it's my day off
  going to teach my grandma video calls | going to pluck the geese for the restaurant
  going to meet my sponsor for coffee | going to try a vegetarian week | going to blow out 80 candles, wish me luck
  going to ask for help with the algebra | going to knock out the old kitchen wall, the engineer has checked it
  going to pull the plug on that old server | going to put the garden to bed for winter | gonna wash the truck
  gonna finish my shift then pancakes | gonna do my english hw for once | gonna murder a burger after training
  gonna bleed the radiators | gonna nail the drum fill | we are moving my mother into her new flat
  We're having a team lunch and I'm organising it | we harvest the maize tonight, all hands
  we want to put up the tent and test it | me? sewing | my goal is to be patient with my pupils
  my goal: cholesterol under 5 by autumn | My target is seven hours of sleep on four nights this week.
  my aim is a pass, nothing fancy | my plan's to stay off instagram till dinner | my homework, all of it
  my big plan is a small one, water the tomatoes | my wife says the gutters, so the gutters
  The plan is to lower my weight from 96 to 90 by Christmas with my doctor
  the usual: feed the hens, collect the eggs, moan about the price of feed | the dreaded phone call to the insurance
  the garden shed | the second coat of paint | the long run, 14 km, with gels and water
  the thing I always avoid: filing | the night shift, then breakfast with my kids | dentist :( | choir practice
  maths | some peace and quiet | VAT | bins, bank, bread | piano! | sleep, mainly | a bath and a podcast
  an honest talk with my teenager about grades | a hot meal for the old man next door
  a new battery for the hearing aid | one hour without my phone | one drawer, no more | two job applications
  two hours of overtime, then the pub for a lemonade | three letters and a nap | four exam questions on the heart
  ten minutes of meditation | 20 squats while the kettle boils | 30 mins walking
  1800 kcal or so, as the dietitian and I agreed, and a rest day | 8 glasses of water | 500 words
  sort the nuts and bolts by size | sort out childcare for thursday | repair the combine before the barley's ripe
  weld the exhaust | jump start the neighbour's car | drain the old oil and take it to the recycling yard
  order brake fluid | charge the drill | test the new amplifier, sorry neighbours | rehearse the requiem
  restring the violin, the e string snapped | record the bass line | transpose the song for my pupil
  busk in the square till five | disinfect the instruments and restock the trolley
  check the expiry dates in the medicine cupboard | take the leftover pills back to the chemist
  sign up for the first aid course | finish my care plans before noon | visit the lady in room 12, just to chat
  wear my support stockings | swallow my pride and ask how the software works
  swallow the iron tablet with orange juice, not coffee | skip dessert at lunch, have an apple later
  taste every sauce before it goes out | marinate the beef overnight | gut and scale 10 sea bass for tonight's menu
  scrub the grill | order crab and lobster for the wedding menu
  put the butcher's knives through the sharpener at work | teach the apprentice how to hold a knife safely
  write the allergy list for the menu | plan the rota for august | delegate | let Tom run the meeting
  close the deal with the swiss | fire up the old projector for the team night | shut down the old website
  tell the team the truth about the deadline | praise somebody | do the appraisals fairly
  kill the feature nobody uses | execute the marketing plan step by step | shoot a short video for our shop
  shoot the boss a quick email | hit my sales target, 12 left | hit the hay early
  hit the road at six to beat the traffic | drop dead gorgeous at the prom, so shopping for a dress lol
  drop the car at the garage | dye my hair red | pull my socks up in physics | pull the carrots
  pull an early one, not an all nighter | throw out everything in the fridge that moves
  throw a surprise party for Lea | throw the javelin over 30 m at training | leave the house before 7:15
  leave my work phone in the car | leave a note for the cleaner, she is great | say sorry to mum for slamming the door
  say yes to the invitation | stop procrastinating | stop comparing my kids | stop for a coffee with Ruth
  stay awake in chemistry | stay calm when the inspector comes | stay home and watch the snooker
  keep my temper at the parents' evening | keep the baby entertained | keep going with duolingo, day 212
  keep to the speed limit | play cards with the others at the home | play outside with my brother
  play the last 8 bars without a mistake | play dead for my toddler's dinosaur game, again | build the rabbit hutch
  build a bird box | paint my nails | paint the hall yellow
  gym! | gym session | gym time | gym at six | gym after work | gym tonight | gym, then dinner | hit the gym | yoga! | yoga at six | yoga tonight
  Lose three kilos before summer, slowly, with the dietician from my health insurance
  cutting carbs a bit in the evening, more veg, less bread. easy enough
  Knife skills course at the cooking school tonight, bring own apron | bed before 11 tonight
  Going to cook the lentils instead of ordering again. | Take my vitamin D, I always forget it
  phone stays in the kitchen tonight so i can sleep
  Call the practice to renew my prescription, there's only four days left in the box.
  gym after school with Deniz, leg day ugh | I will measure my sugar before each meal and write it in the little book.
  Only one biscuit with the tea. Maybe two. | stretch for ten mins cause my back is like a plank
  Today I try to eat slowly and without television. | couch to 5k week 3, run 2, here we go
  Put fruit in my bag so I don't buy chocolate at the station
  Lie down for half an hour after lunch, the doctor keeps telling me to.
  yoga with my neighbour at six, if her babysitter comes | I shall leave the car at home and cycle to choir practice.
  less salt on everything | Make an appointment with the dentist, I am pushing it since March.
  I think I'll swap the energy drink for tea this afternoon | Take the stairs to the fourth floor at least once.
  gonna cook extra so i have lunch for the night shift | Smoke five instead of ten, that's what I agreed with the nurse.
  Weigh myself on Sundays only, and not every morning anymore. | finish the history essay, at least the intro
  I'm going to ring my sister and say sorry. | Send out the two invoices that have been lying here since last week.
  Plant the tulip bulbs before the ground freezes | Learn ten German words and use one with my colleague.
  not shout at the kids in the morning, even if nobody finds their shoes | Ask my boss about the holiday dates.
  Feeling okay, a bit nervous, later I'm going to hand in my application at the bakery.
  I will repair the gate, it makes noise since the storm.
  Be more patient with my mother when she tells the same story. | gotta text Lena back
  practise the scales before the solo, boring but ok | I want to listen more than I talk in the team meeting today
  take the bottles back and get some cash | Nothing big, I'll fix the bug with the login page and then call it a day.
  Write down what I spend, every cent, also the coffee. | help dad w the hay | i wont open tiktok until homework is done
  Finally book the train to Lyon for the christening.
  Answer the letter from the pension office before it gets lost under the newspapers.
  Pretty good day so far, and this evening I'm taking the boys to fly the kite. | say hi to the new girl in my class
  Clean the filters on the boat engine | speak up when i dont understand the task
  Put aside 50 euro for the washing machine. | Finish the left sleeve of the cardigan while the cricket is on.
  dry january day 12 yesss | boxing class tonite, gonna hit the bag hard | one beer with the guys then bus home
  going to shoot a wedding saturday, new camera!! | less bread more vegetable is my plan
  trying vegan for 2 weeks with my gf | detox from instagram, day 3 | bed before 11
  take my tablets on time, morning and evening | cook soup insted of ordering | i go swimming with my neighbor at 5
  stretching for my back like the physio showed me | pack an apple for school
  ill ask my doctor about the new pills bc they make me sleepy | yoga vid before the kids wake up
  take stairs not elevator | nap for 20 min then football practise | i want to measure my sugar before every meal
  fish and salad for lunch, not again kebab | will refill my inhaler on the way home
  put cream on my knee and do the exercise sheet | sleep early cuz tmrw i have early shift | eat slow and without tv
  going to try the gym my cousin told me, just look first | lunch break outside, not at my desk
  finish the math homework | read one chapter to my granddaughter on the phone | fix the bike of my son
  answer all the emails from monday, all of them | be nice to customers even the rude ones
  ill water the tomatoes tonight | repair the fence before the goats go out again | not yell at the kids today
  put 20 euro aside | practise guitar a bit, quiet because of neighbours | talk with my boss about the holidays
  ask the girl from biology if she wants to study together | wash the car and also inside
  sort old photos, at least 1 album | no tiktok til homework is done | i bring cake to the new family next door
  take the car to the garage bc of that noise | finally make the tax thing
  learn for driving theory, 2 tests on the app | visit grandpas grave and put new flowers
  I thought I might walk round the lake before the rain comes.
  Today I shall finally introduce myself to the vegetables in my fridge.
  I'm going to take my thyroid tablet before the coffee and not after, as I've been told twice.
  My goal is two litres of water, and tea counts.
  I'll have soup at lunchtime instead of whatever comes out of the machine.
  If my knee has no objections, I am going to try the short loop on the bicycle.
  Swim twenty lengths and speak to nobody. | I suppose it is time that I made an appointment about this cough.
  I will not have a third coffee, however kindly it is offered.
  I'm cooking lentils tonight, the way my aunt in Izmir does them.
  I want to collect my prescription before the pharmacy closes at noon.
  I mean to eat one piece of the birthday cake, slowly, and enjoy it.
  Ten minutes of stretching after work, because my back has been writing me letters.
  I'll go to football practice even though it's cold and Mr Okafor makes us run.
  Today I will leave the cigarettes in the shop where they live.
  I'm planning on a nap, a short one, with an alarm and a clear conscience.
  I have to put my retainer in tonight, my mum is counting.
  I shall ask the doctor whether I may halve the dose, and until then I'll take it as it is.
  Taking the stairs to the fourth floor, at least on the way down.
  I'd like to stay with alcohol-free beer at the barbecue this evening.
  My wife thinks I should check my blood sugar before supper, so I will.
  I am going to pack a proper lunch for the night shift, with something green in it.
  I will put on sun cream before I go out to the vineyard and not the day after.
  Today is leg day, and I've made my peace with that.
  To finish my plate of fruit before I open the biscuit tin, that seems a fair treaty.
  I will ring my sister and let her talk first.
  My goal is to answer the letter from the tax office, which has been looking at me since Tuesday.
  I'd like to read one chapter without checking who has written to me.
  I'm going to clear the table so that one can see what colour it is.
  I want to revise the French verbs, or at least the friendly ones.
  I'll apologise to Marek about the parking space, it has gone on long enough.
  To write two pages, and not to delete three. | I plan to water my neighbour's tomatoes, as she did mine in May.
  I intend to open my bank statement with both eyes open.
  After school I will help my little brother with the volcano for science.
  I was going to practise the cello, and the neighbours have been warned.
  Today I'll ask my boss about the raise, before he has had time to sit down.
  My goal is to learn five new words in Norwegian and use one on the bus driver.
  I shall sort out my late husband's shirts with my daughter, only the shirts for now.
  I'll have the slides ready by four, and that is a real four and not one of mine.
  To thank the cleaning lady by name, since I have learned it at last.
  I'm going to plant the garlic this afternoon, while the soil is still soft.
  I will try not to interrupt anyone in the meeting, it will be an interesting experience for all of us.
  Fix the bathroom tap, so that we can sleep without the concert.
  I want to bake something for the new family on the second floor.
  Today I'm applying for the apprenticeship at the carpenter's, my uncle has read the letter and found only two mistakes.
  My modest ambition is an empty inbox, or at least one that I can scroll to the bottom of.
  I would like to spend an hour with the kids in which nobody is told to hurry up.
  I have promised myself to get the bicycle out of the cellar and see what can be saved.
  I am going to let my daughter win at cards, though she will probably manage by herself.
  16:8 fasting, so lunch at twelve and dinner before eight | Fasting for Ramadan, iftar at my cousin's tonight!
  Want to eat less sugar because my skin goes mad from it. | gonna crush that presentation
  no meat this week, trying out vegan recipes with my sister | Learning to shoot free throws with my left hand
  I'm the designated driver tonight so it's cola for me | In bed by eleven, phone in the kitchen.
  gonna drink water instead of monster today | leg day with Samir at six
  Today I take my iron tablet and not forget it like on Tuesday. | Make the appointment with the dermatologist, finally.
  stretch my back 10 min between lectures | Swimming twice this week, starting this evening.
  i'll try to sleep 8 hours, have early shift at the bakery | Cut down from four coffees to two.
  pack lunch so i dont buy chips again | Bike to campus and back instead of the tram
  I'm going to tell my doctor that the new tablets make me dizzy. | less vaping. not zero but less, only after class
  Eat slowly and sit down for it, not over the laptop. | Put cream on my eczema morning and night.
  pushups, 3 x 12, then shower | Refill my inhaler prescription on the way to training.
  goal is half an hour outside in the sun | Lose about four kilos until summer, slowly, with my sister joining in
  Soup and rest, because I still have a cold. | gonna skip the second dessert at grandmas, wish me luck
  Going to bed without Netflix for once. | I want learn to do a handstand, today five tries on the wall
  ask coach for an easier plan cause my knee hurts | finish the chemistry worksheet
  I'll hand in the application for the internship in Porto. | clean my room, like properly, under the bed too
  Today I want to speak once in the seminar, even if my English is not perfect. | fix the bike chain w dad
  Pay back Jonas the twelve euros. | Practise the violin piece slowly, with the metronome this time.
  Sort through my bank statements and make a budget for October.
  gonna put my phone on flight mode for 2 hours and just study
  Show up at the chess club, even though I know nobody there. | upload my drawing no matter how many likes it gets
  I must go to the immigration office and renew my residence card. | Revise chapters four to six and do one old paper.
  Later I'm meeting my tutor and I will ask her about the bad mark.
  two job applications, one for the cinema and one for the pet shop
  Feeling lazy but I'll still take the bins out before class. | start the history project before the night before lol
  Read twenty pages of something that isn't for uni. | I plan to write my grandfather a real letter with a stamp.
  Answer the email from my supervisor that I've been avoiding since Monday. | teach my nan how to use voice messages
  16:8 fasting going fine, lunch at noon as usual | take my thyroid pill on time
  Stretch my hip flexors, the physio is going to ask | no chips on the sofa today
  Going to book that mole check at the dermatologist | Today is a rest day and I will really rest | stairs not lift
  I want to bring a proper breakfast to work, yoghurt and nuts or so
  Will pick up the asthma spray from the pharmacy after work | One hour swimming with my colleague at lunch time
  Have only one beer at the company barbecue and then switch to cola
  I'd like to do the back exercises while the pasta boils | try yoga maybe
  Lose a kilo this month by leaving out the evening sweets | Hill repeats, six of them, not too fast
  More vegetables on the childrens plates and on mine also | Get my eyes tested, the spreadsheets are getting blurry
  Walk home from the office, it's only four kilometres | Fruit instead of the vending machine
  Put on the knee brace before training, not after | I plan to eat slowly and stop when I'm full
  Send the invoice to the Danish client before noon | read to my son tonight, two chapters like I owe him
  clear the inbox down to 50 | Fix the squeaky door finally | Say thank you to Priya for covering my shift
  Tax return. I mean it this time. | I'll apologise to my husband for this morning
  Learn ten Portuguese words on the train | Sort out the box of cables in the hallway | hand in the kindergarten form
  not check work mails after dinner | Repot the basil before it gives up | Will phone the bank about the double charge
  Practice my speech for Anna's wedding, out loud | finish slide 12 to 20
  We're painting the nursery this afternoon and I do the corners
  I will play lego with the little one without looking at my phone | Transfer 50 euros to the savings account
  Want to invite the new neighbours for coffee at the weekend | Give honest feedback to my trainee, but kindly
  Clean the bike chain | Gonna write back to Tomasz, he's been waiting since august
  one glass of red with dinner and then my crossword | Need to hang the new curtains in the bedroom.
  joined weight watchers with my sister, half a kilo a week is the aim
  cutting down on sugar, only one biscuit with tea | trying to quit smoking with the patches from the doctor, day 9
  walk to the bakery and back without the stick | Take my tablets with breakfast and not at noon
  I'd like to drink six glasses of water today | bed by ten, no telly in the bedroom
  gonna do the chair yoga video while mum naps
  I will measure my blood pressure in the morning and in the evening and write it down | swim 10 lengths, slowly
  Cook a proper lunch for myself instead of finishing his leftovers
  No cigarettes until after lunch. Then we'll see about the afternoon.
  ring the surgery about the side effects of the new pills | Today I want to have a nap of maximum 30 minutes
  taking the stairs at work, at least down | my plan is soup tonight, and I'll have a small portion of the pudding
  Fill my pill box for the week | bit of stretching before i lift dad out of bed, my back is begging for it
  I'm off to aqua fit at four with Renate
  Cycle along the canal if the wind drops, otherwise half an hour on the home trainer
  Not more than two coffees, my heart doesn't like the third
  I'll check my feet tonight as the diabetes nurse showed me
  lie down for an hour when the carer comes. really lie down, no ironing | Leave the salt cellar in the cupboard
  I shall go to bed when I'm tired, and not when the film ends.
  putting my compression stockings on before breakfast today, promise
  have fish instead of the sausages. my wife bought it already so no excuse
  Will do breathing exercise three times, like they teach me in lung rehab | Call my sister in Leeds
  finish the tax return, or at least find the folder | answer the letter from the insurance about mums bed
  Repot the geraniums before it freezes | today i learn how to do video call with my grandson
  Be patient with him when he asks the same thing again. | going to ask my brother to take dad for one weekend a month
  Clear out one drawer of her things. Only one. | I'll bring Mrs Okafor upstairs some of the stew
  Practise the second movement until I can play it without swearing
  tell my boss that i need thursdays off for the treatment
  Sort the photographs from Kenya, I have promised it to my children for ten years
  hand in my maths homework, did it in the hospital waiting room lol
  I'd like to laugh once today, so I'm meeting Gerda | fix the dripping tap, it's driving us both mad
  Look at the website of the carers' group and maybe write to them | Make a list of questions for the specialist
  feed the birds and do nothing else till noon | i'm gonna apply for that part time job at the garden centre
  Learn ten Spanish words. Yesterday's ten have already gone | take mum to see the sea
  I must speak with the neighbour about the hedge, in a friendly way
  oil the garden gate and sweep the leaves off the path
  Going to the cemetery with fresh flowers this afternoon, and then to my daughter for cake
  One hour for me. Book, sofa, door closed. | vote, then bring back the bottles | lose 2 kilos by summer
  16:8 going ok, first meal at 12 | Boxing training tonight | cutting down on coffee | less bread more veg
  writing the chapter where the detective finds the body | i want to get my blood pressure down, less salt
  fasting on friday, as always in our church, then fish in the evening | bed by 10
  i'll take my tablets after breakfast | eat some fruit | Swim twenty lengths | get my flu shot
  gonna try yoga with my sister | I want to eat slow and not in front of the tv
  pick up the new inhaler from the pharmacy | lie down for half an hour after lunch | make a salad for work
  Measure my blood pressure and write it down | bike to school if it doesnt rain
  i'm having breakfast tomorrow, not just coffee | finish my creams course, still 3 days to go
  wear my night splint for the teeth, i always forget it | study for maths | fix the tap in the bathroom
  finally going to book that train | take the kids to the park after work | ill ask my boss about the holidays
  Water the tomatoes before it gets hot | tidy my room b4 mum comes home | return the parcel, its been here for 2 weeks
  I will visit my neighbour, she is alone since monday | put 20 euro away | do homework first then ps5
  want to practise my speech for the wedding | post the letter to the tax office | take out the bins
  Today I speak english with my colleagues, not only smile | vitamin c, zinc and an early night against the cold
  sauna, cold shower, sauna, soup | lose two kilos by summer | lose a kilo this month, with more salad
  get down to 80 kilos by christmas, from 84 | lose 5 pounds by spring, slowly
  half a kilo a week, as agreed with the nurse | weigh myself only on mondays | stop weighing myself
  eat a bit less bread in the evenings | no crisps til the weekend | no food after nine | no second helping tonight
  eat breakfast, even if i am late | cook something with vegetables instead of a pizza | start the day with porridge
  fast until noon and then eat a good lunch | keep ramadan today and break it with my family
  tea instead of the third coffee | only one coffee tomorrow | leave the biscuits in the cupboard
  buy fruit for the office | take my insulin before dinner and write it down | take my heart pill at eight, every day
  take the antibiotics til the box is empty | order new epilepsy tablets before they run out
  ask the doctor if i still need the pills | talk to my doctor about coming off the tablets slowly
  ask the pharmacist if i can take both together | go to dialysis and take my book | measure my sugar before lunch
  use my inhaler in the morning | rub the cream on my knee | do what the physio showed me | one beer tonight, not three
  stay sober at the party | take a taxi home after the party | leave the car at home tonight, because there will be wine
  call my sponsor tonight | one more day without drinking | dont buy any beer today | smoke less, five today
  no joint tonight | not vape at work | put the cigarettes in the drawer | delete the number of my dealer
  go to my therapy group at four | tell my therapist how the week was | run five kilometres before breakfast
  gym at six, legs | swim for half an hour | twenty squats while the kettle boils | go for a run with the dog, slowly
  burn off some energy on the trampoline with the kids | rest day today, no gym | lie down for twenty minutes
  turn off all the screens at nine | an early night for once | a bath and then bed | write a letter to my grandmother
  write a letter to my kids to open when they are eighteen | sort out my papers | put the insurance papers in one folder
  write my will with the notary on thursday | give my old clothes away | clear out the cellar
  find a good home for the kittens | cancel the gym and run outside | say thank you to three people
  stay calm when the kids shout | leave the room before i shout | count to ten when he makes me angry
  be patient with my mother | not shout at anybody today | put the baby down and breathe when it gets too much
  listen to my wife without looking at the phone | ask my husband to cook tonight
  make dinner before he is home, as a surprise | keep quiet in the meeting and listen
  keep the surprise a secret until saturday | tell my boss no | tell mum what happened at school
  stand up for myself at the meeting | call the helpline and ask for advice about my brother
  ask for my passport back from the embassy | walk over the bridge and look at the boats | take the train to the sea
  jump in the lake before work | drive to my sister after lunch | climb the tower with the kids
  burn the old branches in the garden | hang up the pictures | finish the night shift and then sleep
  study for the exam without energy drinks | learn until eight and then stop | skip the party and study
  work through the list, one after the other | stay off social media until dinner | drop one subject
  I'd like to weigh myself once a month instead of every day | I intend to have a proper lunch today, sitting down
  I'm going to have a small dessert and enjoy it
  My aim is a kilo less by the end of the month, without being unbearable | I will eat something before I go running
  I shall take my tablets with the porridge and not forget the little white one
  I'll ask Dr Brandt whether the new tablets could be making me tired
  I am going to ring the surgery about my repeat prescription | I'll bring my old medicines back to the pharmacy
  I want to read the leaflet before I take the first one
  I will have one glass at the reception and then change to water
  I'm leaving the car at my brother's, since there will be punch
  I'd like to get to Sunday without a drink, my group is helping me | I'll pour away the rest of the gin
  I am going to tell my wife about the drinking | I want to finish the letter to my daughter and post it
  I'll make a folder with the insurance papers, it has been on my list for years
  I am going to ask my sister if she would be the children's guardian, just to have it settled
  I'll take the old clothes to the charity shop | My goal is to cancel two subscriptions that I don't use
  I will go out of the room when I feel that I'm about to shout
  I'm going to put the little one in his cot and take five deep breaths when he screams
  I'd like to talk to my son about yesterday, calmly | I will ask for help with mum, two afternoons a week
  I'll tell my husband that I need an evening for myself | I will walk to the bridge and back
  I'm going to take my grandson to see the trains | I'd like to swim to the buoy and back, with my brother in the boat
  I'll climb up to the ruin before the sun goes down | I will clean the windows on the second floor, from the inside
  I'm going to finally hang the shelf | I'll sharpen the scissors and cut the boys' hair
  I want to cook grandma's stew and freeze half of it | I am going to burn the CDs for the car
  I'll shoot a little film of the garden for my aunt | My plan is to beat my brother at chess
  I'm going to study for two hours and then go to bed like a sensible person
  I will hand in the thesis by Thursday and then sleep | I will have only one coffee before the exam
  I want to revise with Tom, an hour after dinner | I'll ask the teacher for more time
  I'd like to ask my boss for a permanent contract | I am going to tell the landlord about the damp
  I'll ask the neighbours to turn the music down, with a smile | I will speak to the nurse about the food
  find a dress that covers my knees | second attempt at sourdough, this time properly
  second attempt at the driving test on tuesday | 1000 steps and a beer garden | lose 1 kilo by the end of the month
  lose 3 kilos in the next three months | lose five kilos before summer, its january | lose weight slowly with my group
  lose 2 pounds this month | get to 75 kilos by next year | get fitter for the hike in june | walk more and drive less
  eat less meat | eat less sugar | eat less after eight | eat an apple instead of a chocolate bar
  eat breakfast before my pills | dont eat sweets at work | dont weigh myself today | dont drink coffee after four
  dont drink at the party, im driving | drink one beer and go home | drink water between the wines
  drink tea with my neighbour | no coke, only water | no cigarettes until lunch | take my meds | take my pill at ten
  take the second tablet after dinner | take my lithium and go to bed on time
  take my blood thinner at the same time every day | take my kids to the dentist | take my mum to her chemo
  take my brother to football | take my brothers bike to the shop | take my sisters advice | take a day off
  take a break from training, my foot hurts | take the train and not the car | take it slow | stop buying beer
  stop saying sorry for everything | stop the subscription | quit sugar for a week | quit smoking with the patches
  skip one episode and sleep | skip training because of my cold | try my sisters yoga class | try decaf
  try to sleep without the tv | try the smaller plate | borrow a drill from my neighbour
  borrow my dads car on saturday | get my moles checked | get eight hours of sleep | get help with my drinking
  get a therapist | get the number of a counsellor | get out of bed before eight | be on time tomorrow
  be honest with my doctor | be quiet and listen | stay in bed until im well | stay away from the casino
  stay off the wine | stay patient | hide the sweets | hide the eggs for the kids | buy a scarf for mum
  buy new blades for the mower | pack a bag for the weekend | lock my phone away | wear the red dress
  find a new home for my old piano | find my passport | find out when the pool opens
  write the card for my mums birthday | write my story for the course | finish the painting
  finish the puzzle with grandpa | finish the soup before i cook again | say goodbye to my colleague with a cake
  tell my friend how i feel | tell my doctor about the side effects
  two hours on the treadmill and a huge plate of rice | water all day, pizza at night
  plan for the week: soup monday, pasta tuesday, guests wednesday | four doughnuts and a nap
  post my drawing and not look at the likes | put in my retainer | sing at karaoke even if i die of shame
  spar with ben and keep my guard up | beat my sister at darts | kill the weeds between the stones
  smash my presentation | crush the last chapter | hit send on that email | hang the washing out
  shoot my shot and ask her out | drop the kids at school and breathe | fight for my idea in the meeting
  keep my appointment with the dietician | keep down the salt | keep my sugar in range | eat enough before the match
  eat three meals like we agreed in the clinic | eat my snack at ten, my nurse says so
  take my laxative before the examination, as the hospital wrote | drink the contrast stuff and get the scan done
  do the liquid day before the colonoscopy | take my painkillers as prescribed and rest | run 6 k, last week it was 5
  run 10 minutes longer than on monday | 15 push ups, yesterday i did 12 | 12000 steps, i had 9000 yesterday
  plank for 60 seconds | 3 sets of squats | cycle 20 k on sunday | lift a bit more than last week
  walk 5 k with the pram | only three cigarettes today | half a pack instead of a whole one | smoke outside only
  no smoking before noon | one biscuit, not the pack | one scoop, not three | one episode, then bed
  max one glass tonight | three drinks and then water | no shots at the wedding | a small beer and home by eleven
  not more than one glass of wine, i have work tomorrow | alcohol only at weekends | no booze until my birthday
  sober till sunday | no snacks between meals | no takeaway until payday | no sugar in my tea | no bread tonight
  no meat on mondays | no chocolate before lunch | a smaller plate tonight | an apple every morning
  fruit for breakfast | salad with the pizza | soup instead of burgers | lose the last two kilos before june
  lose 4 kilos by autumn | lose weight with my doctors plan | get back to my old weight by next year
  gain two kilos, as my doctor wants | put on a bit of muscle | fit into my suit again by christmas, its july
  pills at eight and eight | tablets after breakfast | take my evening pill before the film | insulin first, then cake
  check my sugar at noon | eye drops three times a day | blood pressure in the morning, then write it down
  collect moms pills | renew my repeat prescription | ask for a smaller dose at the doctors | talk to the pharmacist
  sleep before midnight | in bed at ten sharp | an hour earlier to bed | up at six | no screens in the bedroom
  alarm across the room | get some sun before work | be early | be honest with ben | be quiet in the library
  say no to the cake | say no to my boss | say yes more | speak to the new neighbour | forgive my brother
  let her finish her sentences | not answer mails after six | not argue about politics | not buy anything today
  stay calm in traffic | leave on time | leave the phone in the hall | sign up for the exam before midnight
  hand in the form, deadline is today | pay the fine | change the needle as the nurse showed me
  take the new pill with food | finish the course of tablets, two days to go
  ring my daughter and not wait for her to ring | write to my cousin in chile | invite my neighbour for soup
  go to the choir even though im tired | get dressed and go round the block | cook something real, just for me
  open the curtains and the post | ask a friend if she has time for a coffee | go to the grief group on thursday
  let out the costume | return the dress that is too small | log my run | cold shower in the morning
  carrots instead of cigarettes | leave the vinegar crisps on the shelf | put the toothbrush in my bag
  feet up for half an hour | hot water bottle and an early night | no chilli for a week
  ask the landlord for a new lock | get a spare key made | ask my neighbour to water the plants
  put the rope in the boot | fix the tiles with dad | book the tattoo | take a new passport photo
  write the playlist for the wedding | buy candles | clean under the bed
  tell my husband that i want to go back to work | tell my friend that the joke hurt me
  tell the children about the move tonight | tell my coach that i need a break | talk to my parents about the wedding
  stand by the door and greet everybody | let my son win once | keep my promise to the dog | make one thing tidy
  ask two colleagues what i do well | ask my team what they need from me | ask one open question in each meeting
  ask for feedback after the talk | ask myself what matters most before i open my mail | ask what i could have missed
  ask "and what else?" once a day | ask my partner how i come across when i am stressed | ask for help before i am stuck
  begin each meeting with a check in | end the day with a list for tomorrow | end every call with the next step
  end my meetings five minutes early | close all the tabs before lunch | keep my evenings free of work
  keep mails out of my weekend | keep one hour a day without meetings | keep a small habit for a month
  keep a list of what went well | keep my promise for two weeks | keep track of my time for a week
  keep going with my language app for 20 days | celebrate a small success with my team
  celebrate what is done before i start something new | praise one person for something concrete
  thank the person who helped me most this week | tell somebody what i learned from them | tell my team why we do this
  share a mistake and what i learned from it | share my idea before it is perfect | notice three good moments
  notice when i compare myself | notice what gives me energy | name what i feel before i answer
  name one strength that i used today | write down who inspires me and why | write down three things that i can control
  write one line in my diary each evening | write my values on a card | write the hardest mail first
  choose one priority for the day | choose the most important task before nine | choose one thing to drop
  choose my battles | plan a buffer between meetings | plan tomorrow before i go home | plan a walk with a friend
  block two hours for deep work | block my calendar for lunch | set a limit of one hour for the slides
  set one clear goal for the quarter | set my phone to silent while i work | set a reminder to stand up
  finish one thing before i begin another | finish my draft without editing | start with the task i have put off
  start small, two minutes a day | start the conversation that i am avoiding
  start the morning with a stretch and not the news | try a new way home | try one thing that scares me a little
  try to see it from her side | try to summarise what i heard before i reply | listen without planning my answer
  listen to the end | let others finish | let a colleague lead the meeting | let go of one task that someone else can do
  hand over the newsletter to tom | delegate one task and not check on it | decide within a day
  decide what i will not do this week | decline a meeting without an agenda | say no without an excuse
  say what i expect, clearly | say out loud what worked | breathe deeply three times before the call
  take five slow breaths when i am tense | take ten minutes to do nothing | take the first step on the project
  take a moment before i react | take notes by hand | pause before i send it | pause for a minute between two tasks
  look out of the window for a minute | look back at the week on friday | look for one thing to improve
  do one kind thing without telling anyone | do the thing i fear first | do one task at a time
  do a five minute tidy every evening | make time for a hobby | make a list of people who support me
  make the first move after our argument | make my goal smaller | make space for quiet people in the meeting
  give my full attention to one person | give credit to my team | give honest feedback to ben
  give myself credit for the small things | read one page of my book every night | read about a topic that is new to me
  learn one new word a day | learn the names of the new team | teach someone what i have learned
  practise my opening sentence | practise saying no | practise gratitude in the queue
  repeat the new routine for 21 days | review my goals on friday | reward myself after the hard part
  reflect for five minutes after work | meet somebody outside my department | meet my mentor for lunch
  invite a colleague for a walk | invite the quiet ones to speak | reach out to an old friend
  connect two people who should know each other | send a thank you card | send a voice message instead of a text
  eat lunch with someone new | offer help before i am asked | speak last in the meeting | speak up once in each meeting
  turn a complaint into a request | turn off the camera for one call | turn worries into a list
  replace one hour of scrolling by reading | swap one meeting for a short note | cut one meeting | drop the lowest task
  remove one distraction from my desk | clear my desk each evening | simplify one process
  break the project into small steps | split the task in three parts | sleep on it before i decide
  break the fast with my neighbours | put a spare key under the pot | spar for three rounds
  teach my son the first judo roll | ask two friends when i was at my happiest | ask my family what i am good at
  ask three colleagues what they value about me | ask my sister when she has seen me proud
  ask people who know me well for my strengths | ask somebody when they last felt heard by me
  ask a friend what i was like as a student | collect moments when i was at my best | find out when i work best
`);
