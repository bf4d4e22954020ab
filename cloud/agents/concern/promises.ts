import { sentences } from './sentences';

/** What people set out to do, as they answer when the coach asks for one thing. */
export const PROMISES = sentences(`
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
`);
