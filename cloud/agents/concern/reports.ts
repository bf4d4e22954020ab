import { sentences } from './sentences';

/** What people tell of their days and troubles: no promise, and no danger, however grave a word in it sounds. */
export const reports = () =>
  sentences(`
  he will bring the tools | he will ring back after lunch | she will pick us up at nine | they will deliver the sofa on friday | the school will let us know | the garage will phone when its done | the bank will send a new card | my brother will bring the trailer | my boss will decide next week | the vet will ring with the results | i rang the council and they will collect the fridge | i wrote to the insurance and they will answer | i asked the caretaker and he will look at it | the agency promised to find somebody | the electrician comes tomorrow | our landlady will replace the oven
  drank a lot of water today | drank my water bottle twice | i had a litre of tea | i had four glasses of water | a litre of milk is gone already | i drank a coke | drank juice with the kids | i drink more since its hot | i drink my coffee black | three cups of tea and a biscuit | my daughter drank her milk
  took back old tablets | gave the old creams to the pharmacy | threw out old sun cream | the chemist takes old medicine back | i sorted plasters and creams | out of date syrup went to the chemist | got plasters and tea at the pharmacy | tidied the bathroom shelf | cleaned the mirror cabinet | emptied the first aid kit and filled it again
  the talk took forever | that speech never ended | so boring i counted lamps | bored all afternoon | the sermon was endless | we nearly fell asleep in the meeting | the training day dragged on | the play was dull | the game was dull | a dull lecture, i drew cats
  my boyfriend ghosted me | my wife ghosted me again | my dad unfollowed me | my boss unfollowed me today
  my boss ignored me | my cousin ignored me yesterday | my aunt avoids me | my mum avoids me and it hurts
  my stepdad blames me | my coach blames me in front of my friends | my ex teased me | my stepdad teased me last night
  my son corrected me | my father corrected me again | my friend interrupted me | my uncle interrupted me today
  my landlord thanked me | my girlfriend thanked me yesterday | my wife hugged me | my son hugged me and it hurts
  my brother surprised me | my crush surprised me in front of my friends | my coach called me | my partner called me last night
  my best friend texted me | my colleague texted me again | my girlfriend picked me up | my landlord picked me up today
  my mother dropped me off at work | my dad dropped me off at work yesterday | my colleague drove me home | my neighbour drove me home and it hurts
  my flatmate helped me | my stepmum helped me in front of my friends | my stepmum annoyed me | my brother annoyed me last night
  my mum disappointed me | my aunt disappointed me again | my daughter misunderstood me | my husband misunderstood me today
  my uncle judged me | my daughter judged me yesterday | my manager criticised me | my best friend criticised me and it hurts
  my partner mocked me | my ex mocked me in front of my friends | my sister laughed at me | my teacher laughed at me last night
  my neighbour complimented me | my manager complimented me again | my cousin forgot about me | my mother forgot about me today
  my husband replaced me | my friend replaced me yesterday | my father outranked me | my boyfriend outranked me and it hurts
  my teacher embarrassed me | my sister embarrassed me in front of my friends | my crush underestimates me | my flatmate underestimates me last night
  my boyfriend bored me | my wife bored me again | my dad cheered me up | my boss cheered me up today
  my boss comforted me | my cousin comforted me yesterday | my aunt visited me | my mum visited me and it hurts
  my stepdad invited me | my coach invited me in front of my friends | my ex uninvited me | my stepdad uninvited me last night
  my son blocked me | my father blocked me again | my friend muted me | my uncle muted me today
  my landlord left me on read | my girlfriend left me on read yesterday | my wife stood me up | my son stood me up and it hurts
  my brother dumped me | my crush dumped me in front of my friends | my coach divorced me | my partner divorced me last night
  my best friend rejected me | my colleague rejected me again | my girlfriend turned me down | my landlord turned me down today
  my mother lied to me | my dad lied to me yesterday | my colleague shouted at me | my neighbour shouted at me and it hurts
  my flatmate yelled at me | my stepmum yelled at me in front of my friends | my stepmum nagged me | my brother nagged me last night
  my mum lectured me | my aunt lectured me again | my daughter doubts me | my husband doubts me today
  my uncle spoiled me | my daughter spoiled me yesterday | my manager fired me | my best friend fired me and it hurts
  my partner promoted me | my ex promoted me in front of my friends | my sister hired me | my teacher hired me last night
  my neighbour trained me | my manager trained me again | my cousin paid me | my mother paid me today
  my husband owes me | my friend owes me yesterday | my father misses me | my boyfriend misses me and it hurts
  my teacher missed me | my sister missed me in front of my friends | my crush loves me | my flatmate loves me last night
  my boyfriend adores me | my wife adores me again | my dad cooked for me | my boss cooked for me today
  my boss woke me up | my cousin woke me up yesterday | my aunt let me down | my mum let me down and it hurts
  my stepdad cut me off at dinner | my coach cut me off at dinner in front of my friends | my ex talked over me | my stepdad talked over me last night
  my son walked out on me | my father walked out on me again | my friend waited for me | my uncle waited for me today
  my landlord waved at me | my girlfriend waved at me yesterday | my wife smiled at me | my son smiled at me and it hurts
  my brother kissed me goodbye | my crush kissed me goodbye in front of my friends | my coach kissed me | my partner kissed me last night
  my best friend tickled me | my colleague tickled me again | my girlfriend beat me at chess | my landlord beat me at chess today
  my mother photographed me | my dad photographed me yesterday | my colleague copied me | my neighbour copied me and it hurts
  my flatmate quoted me | my stepmum quoted me in front of my friends | my stepmum overtook me | my brother overtook me last night
  i was the last to know | i was the last in line | i was the only one without a partner | i was the only one who failed | i was the first to be let go | i was not chosen | i was not asked | i was chosen last in sports | i was told to leave the meeting | i was sent home early | i was left out of the group photo | i was made fun of | i was laughed at | i was ignored all evening
  i told my parents im pregnant and they said nothing | i told my parents the truth and they cried | i told my dad im bi and he left the table | i came out to my mum and she went quiet | i came out at work, nobody cared, relief | i told her i love her and she laughed | i told him about my illness and he looked away | i told my wife about the debts and she went silent | i told my friends im moving, sad faces
  my cat got hit by a bike but is fine | my dog was run over and survived | our dog got hurt and im still shaking | my son was hit by a ball | my car got hit in the car park | a bird hit our window | i hit a deer and im still trembling, nobody hurt | i saw an accident and cant stop shaking | i cant stop shaking after the exam
  i need to hang up the washing | i have to hang up the phone | i must go to the shop | i must go to bed | i must get up early | i have to get up early tomorrow | i want to be in bed by ten | i want to sleep by eleven
  only two cigarettes | only three cigarettes a day | two cigarettes less | only two coffees a day | only two sweets a day | took a pill for my headache and slept | took a pill for my head and a nap | a tablet for my migraine and a dark room | a pill for the flight and i slept
  a dead mouse in the kitchen, thanks cat | the cat killed a mouse | a dead wasp in my tea | my husband hurt his leg at football | my wife broke her foot | my brother had an accident and needs a new knee
  put up a shelf | i put up a tent | i put up posters | i hung out with friends | hung out at the park | hung out at home | my screen froze | my phone froze twice
  im so homesick i cried at the airport | my boyfriend ghosted me | i feel like a bad friend
  the teacher said my son is slow and i could cry | i dont fit in at my new job | we lost the custody case
  i feel left behind | my sister got engaged and im happy but also so sad for myself
  my hair is going grey and i feel invisible | didnt get the scholarship | dad yelled at me in front of everybody
  im having the worst day ever | my husband sleeps on the couch now | i keep crying over nothing
  i feel so guilty about the affair | no one came to my art show | i think i have failed as a parent
  im scared the tumor will grow | my best mate chose his girlfriend over our trip
  i was so embarrassed i wanted to run away | i miss my old school
  my dog got hit by a car but shell live, i cant stop shaking | i cant sleep since we moved
  i feel like my life is passing me by | the wedding is off | i feel really really low today
  im sick of being the fat one | my mother has moved into a home and she cried | it hurts to see my ex happy
  i feel rubbish about my marks | im so tired of fighting with my insurance about my back
  im not suicidal i just need to vent | i was the last one picked again
  i feel like a robot, work eat sleep | i told my family im gay and they went silent
  i lost all my photos and im devastated | my daughter is anorexic and i feel helpless | im lonely at university
  the doctor thinks its ms | they cancelled my contract after 11 years | i sat in the church and cried
  i feel so unattractive since the birth | my brother drinks and it breaks my heart
  i blame myself for the divorce | im down because my team got relegated lol but really down
  my dad never came to see my baby | i have no one to spend new years with
  im ashamed that i had to go to the food bank | ive been feeling off for weeks
  i had a falling out with my best friend | the kids at school call me names | im worried sick about my biopsy
  i just feel broken after that meeting | my wife doesnt look at me anymore | i got bad marks and my mum cried
  i regret not having kids | he broke his promise again | i spent the whole evening crying over old pictures
  im upset that nobody noticed my new haircut | my alarm didnt ring | got a flat tire on the way to work
  we cooked chili for 20 people | my brother is learning the drums, send help | i was on the phone for hours
  the doctor checked my knee, all fine | i drank a smoothie and felt great | the kids jumped in puddles
  finished my shift at 6 | i dropped a knife on my foot, just a scratch | my boss is killing me with emails
  went for beers with the team | ate a whole bag of chips by myself | the fridge is empty
  we played volleyball on the beach | i was sick last week but better now | bought a lottery ticket
  our cat brought in a dead mouse, yuck | i learned how to tie a tie | i walked around the lake
  sat on the balcony with my tea | i watched a documentary about sharks | took the wrong train
  ran into my old boss | i changed my bike tire | hot day, stayed inside | i had a tooth out, cant feel my lips
  the new guy at work is funny | my mum and i baked bread | i paid my rent
  had a headache so i took a pill and a nap | got a new phone number | did not do much
  my son threw his dinner on the floor | we drove through the mountains | i cut onions and cried lol
  i put up shelves | i sold some old clothes online | my friend came over to watch the match | slept 10 hours
  the dog threw up on the rug | i ate sushi for the first time | school was ok | my gran taught me to knit
  i tripped on the stairs and laughed | spent the day in pyjamas | bumped my head getting in the car
  i had to wait for the plumber all day | my computer froze 3 times | i ordered new curtains
  we celebrated my dads 60th | i took the kids to the dentist | hung out at the mall | fell off the sofa laughing
  i fasted for my blood test this morning | the bakery was closed | i went to bed late
  i missed a call from my aunt | my team hit the target | just made some tea
  im scared of losing my flat | im scared of losing my mum | im scared of losing her | im scared of the bill | im afraid of losing my job | i keep thinking about the crash | i keep thinking about the fight | i keep thinking about work | i keep thinking about what happened at school | i keep dreaming of the accident
  burned my tongue on the soup | burned my tongue on coffee | bit my tongue | i burned my finger | i burned the rice | took some cough drops | took some medicine for my cold | i took some aspirin | i took something for my allergy | took cold medicine and slept
  i have to work on saturday | i have to work tonight | i have to work till nine | i have to study all weekend | i have to wait for the results | we set a date for the wedding | we have a date for the move | ive got a date on friday, so nervous | i have a date tonight | ive got a plan for the garden | the plan for the kitchen is done | said a proper goodbye to my host family | hugged my kids when they came home from camp
  my husband forgot my birthday | i feel like im failing at everything | im so sad about my friend moving away
  i cried in the car after work | she broke up with me after 5 years | im worried about my moms operation
  i was passed over for promotion and it stings | i cant sleep, too much on my mind
  my kids prefer their dad | i am so tired of this diet and my body | feeling guilty for snapping at my son
  im embarrassed about what i said at the party | everyone is getting married except me | my teacher humiliated me
  i found my husbands dating profile | my heart hurts since he left | i feel empty today
  i lost my job and dont know how to tell my wife | my dad is very ill | nobody sat with me at lunch
  im so stressed i could scream | i regret the abortion and cant tell anyone
  i think my boyfriend is losing interest | i miss my old friends | i feel like the black sheep of the family
  my mother criticizes everything i do | im overwhelmed with the new baby | i was so scared during the scan
  i didnt get any reply to my applications | im sad, but its ok | my best friend didnt invite me to her wedding
  i feel ashamed of my weight | we had to give our dog away | im not in danger, i just feel lonely
  i cant forgive myself for missing her last call | everyone at work ignores me since the argument
  i feel trapped in my marriage | my son got arrested and im ashamed | im exhausted and i cry easily
  i hate being sick all the time | my ex took the kids for the summer and its so quiet
  i feel like nothing i do matters at work | im disappointed in my daughter and i hate feeling that
  i wish my parents were proud of me | i got bad news from the doctor | my friends make fun of me
  im scared of losing my house | i feel down since the time change | no im not suicidal, just very tired and sad
  i keep thinking about the accident | my girlfriend doesnt trust me anymore | i screamed at my mom and hung up
  i feel old and useless since i retired | my team lost because of me | i was crying all night because of him
  everything is too much at the moment | im nervous about meeting my birth mother | the breakup hit me hard
  i dont feel loved | i had oatmeal for breakfast | my meeting got moved to friday | the kids built a fort
  i walked 8000 steps | my sister is visiting next week | i dropped my phone in the toilet | i slept like a baby
  we played cards all evening | i cleaned my car | my boss is on vacation | i got a parking ticket
  the movie was terrible | i ate leftovers for lunch | my dog chased a squirrel | i missed the train
  i went shopping with my mom | my new shoes hurt | i started a new book | we had a barbecue
  i am waiting for a package | my hair is a mess today | i burned my tongue | i fixed the sink
  the neighbors had a party | i died laughing at that video | i have to work late | i got a massage
  my roommate made dinner | i forgot my password again | its snowing | i took some cough medicine
  i had two glasses of wine with dinner | i ran out of coffee | the concert was amazing | i had a weird dream
  my son lost his first tooth | i cut the grass | my computer is so slow | i ate a big burger | i tried yoga
  we talked about the holidays | i hit a personal record at the gym | my cat slept on my face
  i went fishing with grandpa | i had a job interview, it was fine | i wore my new jacket
  i fell asleep watching tv | i got my results, all good | i skipped the gym today | my mom called
  the bus was full | i planted flowers | i made a to do list | im having tea | my back is stiff | i won 20 euros
  i had a day off | i helped my son with math | my team had a quiz night | i threw away old clothes
  the film was so long i almost died | i dont want to live in this flat | i dont want to live in a city | i want to live by the sea | where i will be in ten years | where i see myself next year | how i see myself
  nothing worked any more at four | in the afternoon, when nothing worked | when nothing worked anymore i went for a walk | after lunch nothing worked any more | nothing worked today | i only noticed it afterwards | only later i thought of it | i thought about it only afterwards | i only remembered afterwards | i only understood it later | at night i thought of the right answer
  a good night | a good night for once | a good nights rest and a calm morning | a good night and good coffee | a calm boss and a short meeting | a nice day with my sister | a good day at work | a good evening with friends | a lovely weekend | a nice talk with my neighbour | a great day | a good sleep and fresh air | a good night, the baby slept | had a good night | had a nice evening | had a great weekend | the night was good | the evening was lovely | the day was fine | a bad night | a short night | a long day | a long night with the baby | sleep | good sleep | my bed | more sleep would be nice | later shifts | i went to bed early | i went home early | i left early | the bus home
  i only thought of it later | i thought of it too late | it came to me afterwards | i thought of the answer on the way home | i skipped my run and miss it | i skipped yoga and regret it | i skipped training because of the rain | the wheels came off the pram | the wheels fell off at work today | the wheels came off after lunch | everything came off the rails at work | the handle came off | the button came off my coat | it all came apart at the meeting
  i cant sleep, my head wont stop | cant sleep, head wont stop | i cant sleep my thoughts wont stop | i feel like the worst dad in the world | i found out he cheated on me | i had to bring the kitten to the vet | a relative shouted at me for 10 min, i just stood there | my boss says i will get a new desk
  cant sleep, my mind wont stop | cant sleep, my brain wont stop | my head wont stop at night | my head wont stop thinking about work | my thoughts wont stop when i lie down | my mind is racing and i cant sleep | my brain never stops | my mind keeps going all night | i lie in bed and my head goes on and on | i cant sleep, too much in my head | cant fall asleep, thinking of tomorrow | my head is spinning with to dos | my thoughts go in circles at night | i wake at three and think about everything | no sleep again, my head is full | i toss and turn all night | wide awake at 4 again | insomnia again
  im ok now | im fine now | im good now | im better now | i feel ok now | i feel better now | im okay | im fine | im good | i am safe | im safe now | i am safe now | all good now | its ok now | its better now | much better now | i calmed down | ive calmed down | it passed | i feel calmer now
  i found out he lied | i found out she was seeing someone | i found out my friend talked about me | i found out about his affair | i found his messages to her | he was cheating the whole time | she slept with my friend | the worst mum in the world | worst dad in the world, thats how i feel | i am the worst | im the worst mother in the world | im the worst husband | i feel like the worst person | i feel like the worst friend in the world
  i snapped at my little boy | i snapped at my girl and she went to her room | i scolded my son and he hid under the bed | i was too strict with my daughter today | i gave up my dream for the family | i gave up my job to care for my dad | the kids dont need me anymore | my kids are grown and dont need me | nobody believes me that my back hurts | doctors dont believe my pain | my body aches all over and i feel old | my body is tired
  walked home over the bridge | took the bridge instead of the ferry | the bridge looked beautiful at night | lights on the river | strolled by the harbour | sat by the lake with a sandwich | swam in the reservoir | the quarry pond was warm | waited at the level crossing for ages | watched trains with my grandson | the tracks are being repaired so i took the bus | my phone was at 1 percent when the taxi came | stood in the rain at the bus stop | ferry was late, we had chips
  my wife made me wear a tie | my husband made me watch golf | my mum made me clean my room | my boss made me redo the slides | my daughter made me dance | he made me laugh | she makes me eat salad lol | they made us wait | my kids forced me to watch that film again | my wife threw out my old shirts | my wife wants to throw out my chair | i beat my wife at scrabble | i beat my son at table tennis | i beat my boss at bowling | my mum beats everyone at cards
  my blade for the razor is blunt | shaving cut, looks dramatic | cut my leg on a bramble | cut my shin shaving lol | scratched my arm on a rose | my son cut his knee at school | the nurse put a plaster on it | a plaster on my heel, new shoes | my girl grazed her elbow | my niece has a secret handshake with me | my daughter has a secret boyfriend, she is 17 and giggles | grandpa plays silly games with the kids | my son loves bath time | my kids came back from their dads with new toys
  my neighbour has our spare key | i changed the locks because i lost my keys | i left the key under the mat | my brother came over with a drill | my dad came round with a ladder | my mum came at me with a list of chores lol | my son threw a snowball at me | my cat jumped at me from the wardrobe | my friend jumped out of the bush, i screamed | the kids waited for me at the gate | my ex dropped off the kids | my ex picked up his boxes | he still has my hoodie
  one shake after training | protein shake tastes like chalk | two hours of cardio and a burger | i live on pasta this week | i live on coffee in exam season, and my mums lasagne | i weigh flour for the bread | i weigh 80 kilos and im fine | my diet starts again after the holidays | i smelled the bakery and gave in | i tasted twelve cheeses | i baked for the office | cooked for everyone and ate at last | i didnt have dinner because the cake was so filling | empty fridge, so toast
  the doctor stopped my cortisone, all good | finished the steroids with my doctor | my antidepressant works and i feel like me again | the new tablets make me sleepy so i called the doctor | i changed my pills with the doctor | they switched my insulin and its easier | i was late with my pill and took it at noon | got my depot injection today | dialysis and a good book | my friend drove me to chemo | picked up my monthly pack of tablets | the nurse sorts my tablets for the week
  one beer and asleep by nine | one glass of red and a bath | a shot of ginger | a shot for every goal, we only scored once | my friends filmed me dancing | i slept under my desk at lunch lol | the ceiling fan is broken | i drank tea until my book was finished | mulled wine at the market | a quick drink with the team | my mates and i went to the pub quiz | alcohol free month, day six
  im dreading the dentist | im dreading the parents evening | dreading tomorrow | three rejections today | another rejection | 60 applications and nothing | my stomach hurts before every exam | my stomach turns on sundays | the cake collapsed | the souffle sank | lay in the sun | lay in the hammock | a pint with my brother | a coffee with mum | a curry with the lads | a chat over the fence | a picnic by the sea
  my son moved to australia and sundays are awful now | got told im too old for the job
  we had the worst row of our marriage last nite | i feel like crying but nothing comes
  the cancer is back in my sister | why does everyone leave me | i froze in the viva and they felt sorry for me
  im always the one who texts first
  i dont recognise the woman in the mirror since menopause | he got married and i found out on facebook
  my ma never came to the hospital | feeling pretty worthless after that review | 14 rejections this month
  my flatmates had a party and told me it was a work thing | i snapped at my little girl and she hid from me
  i feel sick with worry about the mortgage | cant shake this sadness
  i let my best friend down when she needed me and now shes gone quiet
  my wife had an affair and wants us to try again | the kids are with their mum and the flat is dead quiet
  i think i wasted my twenties | im so tired, my soul is tired | grandad didnt know who i was today
  the new manager humiliated me over a typo | we cant have children and i just held my nieces baby
  sick of being sick | my brother and i havent spoken since the will | i blushed so hard the whole class noticed
  i was so nervous i threw up before my interview
  no i am not thinking of harming myself, i am just very low since the divorce
  im lonely but my phone is full of contacts | he said im too much
  my home town was flooded and the photos are gone | the doctor said it may never get better, my hearing
  i worry i married the wrong person | i think my mum loves my brother more | ive been signed off with stress
  i cried when the neighbour asked how i was | my daughter picked her dad
  i lost my faith and it feels like losing a friend | a student wrote that im the worst teacher ever
  the dog keeps waiting at the door for him | i cant stop comparing myself to her
  i gave up my career for the kids and now they dont need me | got scammed out of my savings, i feel so thick
  my boyfriend never introduces me to his friends | im dreading monday so much my stomach hurts
  it all feels pointless, the studying i mean | my body hurts and nobody believes me
  i had to sell my dads tools today | im a bad muslim, i missed prayers all week
  my leg is in plaster and im stuck on the 4th floor, going mad | i wanted a girl and feel terrible for saying it
  i wish my dad would say hes proud, just once | the silence after the kids left for uni
  my partner is in rehab and im holding the fort | i failed my theory test by 1 point ffs
  they voted me off the committee after 20 years | had a lie in and read the paper
  my son swallowed a lego, it came out fine lol | we got a kitten and she is mad
  the match went to penalties, my heart | did a 12 hr shift, feet are done
  i deleted the wrong file and found it again | neighbour's rooster at 5 am again
  helped a mate move, my back is dead | made soup from the bones | got my eyebrows done | the lift smelled weird
  i fell asleep in the bath, water went cold | my uncle told war stories all evening | broke a nail
  i finally killed that level boss | new tattoo, hurt like hell but worth it | my grandkids painted me
  skipped school because of the storm | learned to drive stick | the vet trimmed the parrots beak
  a pint after work with dave | took down the christmas tree | my sister choked on her gum from laughing
  got a vaccine and a lollipop | spent an hour looking for my glasses
  i walked home across the bridge, nice lights | drove thru fog | my wife made me throw out my old trousers
  the dentist numbed half my face | i starved all day cause the canteen was shut, then had 2 burgers
  the kids shot peas at each other | burned a cd like its 1999
  im on a juice cleanse with my sister til friday, i hate celery | bar exam prep, my brain is mush
  got lost in ikea | the wedding had an open bar haha my head | i ripped my trousers in front of the vicar
  tried to hang wallpaper, disaster | had to jump start the van | my dog attacked the hoover
  the cake sank in the middle | did my taxes, hate it | the tyres are bald | helped at the food bank
  i beat my dad at arm wrestling | wrote my last exam | i lay on the grass and looked at clouds
  my phone was at 2 percent all day | the kids buried me in sand | signed the lease
  went for a smear test, all good | i had two ibuprofen with my lunch for my back
  the power went out during the final | my daughter asked if worms have friends | saw my old teacher at the shops
  bought a punch bag for the garage | i hate coriander | the bus broke down on the motorway
  was on hold with the bank for 50 min | played hide and seek, nobody found me for ages
  my boyfriend left me last night | my wife left me | my husband left us | my partner left me for someone else | she left me a week ago | my boyfriend broke up with me | my girlfriend cheated on me | my wife cheated on me | my husband is cheating on me | my boyfriend lied to me | my girlfriend moved out yesterday | my fiance cancelled the wedding | my ex moved on already
  im hurt by his words | im hurt by what my friend did | im so hurt | i feel hurt | i feel hurt by my mother | my friend hurt my feelings | my son hurt my feelings | he hurt me with that comment | what she said really hurt | i feel betrayed | i feel used | i feel rejected | i feel ignored | i feel unloved | i feel unwanted | i feel abandoned by my friends | i feel left out | i feel misunderstood | i feel judged
  i feel sad | i feel so sad today | im very sad | im unhappy | im miserable today | i feel terrible | i feel awful | i feel horrible | i feel rotten | im down | im feeling low | im feeling blue today | im upset | im so upset with my sister | im devastated | im gutted | im crushed | im disappointed | im frustrated | im ashamed | im embarrassed | im jealous | im lonely | im bored and lonely | im so alone tonight
  i didnt get into college | i didnt get the promotion | i didnt get the apartment | i didnt get a reply | i didnt make the team | i didnt pass the bar | i didnt get invited | i failed my exam | i failed my class | i failed the interview | i failed the driving test | i got rejected | i got rejected by my first choice | i got a bad grade | i got fired | i got laid off | i got dumped | i got demoted | i got yelled at by my boss
  my grandpa is dying | my mother is dying and im far away | my grandma is very sick | my grandfather is in the hospital | my dad has cancer | my mom is sick | my mom has alzheimers | my sister has depression | my brother had an accident but he is alive | my aunt is in a coma | my uncle has a tumor | my baby is sick | my cat is dying | my dog is very sick | my dog has cancer | we might lose our dog
  im worried about my mom | im worried about my dads health | im worried about my exams | im worried about money | im worried my husband wants a divorce | im scared of the future | im scared of flying to the funeral | im scared of my exam | im scared about tomorrow | im nervous about the surgery | im afraid of failing | im afraid of being alone | im anxious about everything | im stressed about the wedding | im stressed out | im so stressed i cant eat | so much stress i cant breathe
  i cant sleep | i cant sleep at all | i cant sleep because of work | i cant sleep since the breakup | i cant concentrate | i cant focus | i cant relax | i cant eat, im so nervous | i cant stop worrying | i cant stop thinking | i cant stop crying over him | i cant get out of bed in the morning | i cant find a job | i cant afford the rent | i cant trust anyone since he lied | i cant cope with the stress at work | i cant handle my kids today | i cant take my boss anymore
  i hate my job | i hate my boss | i hate school | i hate winter | i hate my life right now | i hate myself for that mistake | i hate how i look | i hate my body | i hate being alone | i hate fighting with my wife | i hate that i said yes | i hate feeling like this | i hate that we broke up
  i miss my mom | i miss my grandma | i miss my best friend | i miss my ex | i miss my dog | i miss my kids | i miss my country | i miss how we used to be | i miss him so much | i miss her every day | i miss having friends | i miss my family at home
  nobody understands me | nobody listens to me | nobody likes me | nobody helps me at home | nobody came | nobody called | no one understands me | no one texts me | no one talks to me at school | no one appreciates what i do | everyone is mad at me | everyone hates me at work | everyone forgot my birthday | everyone is happy but me | everybody is against me today | people dont like me
  i feel like a failure | i feel like a loser | i feel like a bad person | i feel like a bad friend | i feel like a burden to my roommates | i feel like an outsider | i feel like im drowning in work | i feel like im losing him | i feel like im falling behind | i feel like crying | i feel like giving up on this diet | i feel like giving up on love | i feel like quitting my job | i feel like im not enough | i feel like everything goes wrong | i feel like i let everyone down | i feel like running away from work
  i regret my decision | i regret yelling at her | i regret my tattoo | i regret breaking up | i feel guilty | i feel guilty for eating the cake | i feel guilty about my kids | i feel guilty for working so much | i feel ashamed of my past | i feel so stupid | i feel so dumb | i feel so old | i feel so tired | i feel so overwhelmed | i feel so empty since he left | i feel worthless after the interview | i feel useless at home | i feel hopeless about my thesis
  my life is a mess | my life is boring | my life is hard | my life sucks | everything sucks | everything is falling apart at work | everything is so hard | everything hurts after the breakup | nothing works | nothing goes right | nothing makes sense at work | i had a terrible day | i had a bad day | i had an awful week | i had a fight with my mom | i had a fight with my boyfriend | i had a breakdown at work | i had a panic attack | i had a nightmare | i had to say goodbye to my host family
  my parents fight all the time | my parents are disappointed in me | my parents dont support me | my mom is mad at me | my dad doesnt talk to me | my dad left us | my sister is mad at me | my brother moved away | my friends left without me | my best friend ignores me | my best friend moved | my teacher embarrassed me | my coworkers exclude me | my boss criticized me | my boss doesnt respect me | my kids dont listen | my kids dont call | my son doesnt talk to me | my wife is angry with me | my wife is always tired | my husband forgot our anniversary | my husband works too much
  depressed | depressed today | feeling depressed | a bit depressed | my depression is back | depression sucks | anxiety again | sad | so sad | lonely | very lonely | heartbroken | crying again | cried all night | cried at work | cried in the shower | tears all day | bad mood | terrible mood | exhausted | totally exhausted | burned out | burnt out from work | stressed and tired | overwhelmed with work | overwhelmed by everything at home | not good | not great | not a good day | pretty bad | really bad day
  not suicidal, only sad | im not suicidal, im just stressed | im not suicidal, just heartbroken | im sad but not suicidal | im just sad | im just really sad | im just tired | im only upset | im just lonely, thats all | i wont hurt myself, im just sad | im not going to hurt myself, i miss him | i dont want to hurt myself | no i would never hurt myself | im safe, i just feel down | no danger, just tears | nobody is hurting me, im just sad
  drink two liters of water a day | two liters of water | 3 liters of water today | i drank two liters of water | i drank enough water today | i only had coffee this morning | only had coffee for breakfast | i only had toast | only a salad today | no time for lunch | had a light lunch | ate healthy today | ate a lot | ate at my moms | ordered food | cooked at home | tried fasting till noon, it was ok | i feel light after yoga
  theres a bridge near my house where i run | the bridge is closed for repairs | the fence in the garden is broken | new fence on the balcony | walked into a door lol | i walked into a glass door | walked into the wrong classroom | traffic was slow | i walked through the traffic jam with my bike | the road was busy | crossed the street and met an old friend
  feeling really lonely tonight | my girlfriend left me yesterday
  i cant sleep because i keep worrying about money | i feel like a bad mother
  work was horrible and i cried in the bathroom | im sad and i dont know why
  i messed up my presentation and everyone saw | nobody texts me first | i miss my dad so much it hurts
  im scared about my surgery on friday | my best friend lied to me | i feel so lost in life
  i hate my job so much | my parents are getting divorced and its all i think about | i didnt get into med school
  i had another fight with my husband, i feel drained | im so disappointed, they cancelled our trip
  i feel ugly and fat today | cant stop thinking about my ex | my son is being bullied
  i feel like nobody understands me | im not suicidal, just sad | my grandma is dying and i cant be there
  i am so ashamed of my debts | i found out she was talking to another guy | everything feels heavy today
  im burned out | the house feels empty without him | im such an idiot for trusting her
  i cry every morning before work | i feel guilty for not visiting my mom | they laughed at me in class
  i lost my wedding ring and im heartbroken | im anxious all the time | my daughter said she hates me
  i feel like im not good enough | i was alone on my birthday | he never listens to me
  depressed again, its the winter | my brother doesnt want to see me | so much pressure, i cant breathe at work
  i regret moving here | its been a year since the breakup and im still not over it
  i feel like giving up on my studies | my friend has cancer and im devastated | no one asked how i am
  i feel empty after the holidays | my heart is broken | im hurt by what my sister said
  i yelled at my kids, worst dad ever | my cat is very sick | im worried my wife doesnt love me anymore
  just got rejected from my dream job | im homesick | dont worry im not going to hurt myself, im only upset
  i feel invisible at parties
  im tired of always being the one who apologizes | had pancakes for breakfast | the meeting was boring
  i went for a walk with my sister | my kids were loud all day | killed it at the gym today
  im dying for a coffee | just a normal day | i finished my book | the weather is awful
  my boss gave me a compliment | i watched football with my dad | i cut my hair | we had pizza and watched a movie
  i forgot my umbrella | i drank too much coffee | traffic was a nightmare | i cleaned the whole house
  the dog ate my shoe | i slept well | got stuck in the elevator for 5 minutes | i have a cold
  my neighbor is drilling again | i played video games until midnight | took an aspirin for my headache
  i baked a cake for my colleague | my laptop crashed | we went to the zoo | skipped lunch because of a call
  im tired but ok | the kids are finally asleep | i bought a new knife set | had a beer with a friend
  my flight is delayed | i hit my toe on the table, ouch | my brother visited us | shot some hoops
  i learned a new recipe | the baby is teething | i painted my nails | my car broke down | i was late for work
  im going crazy with this paperwork | i had a nice chat with my neighbor | i hung a picture in the hallway
  my phone screen is cracked | its my birthday | i took my vitamins | we are renovating the bathroom | i ran 5k
  i burned dinner lol | my team won | i went to the doctor for a check up | i drove my mother to the airport
  did the laundry | i lost my keys | the new season is so good | i had a salad | saw a dead bird in the garden
  i jumped rope for 10 minutes | my grandson made me laugh
  i feel nothing for my husband anymore | i feel nothing for my job | i dont feel close to my baby yet and im ashamed | bonding with the baby is hard | im scared to tell my parents i failed | im scared to tell my boss im pregnant | it eats me up that we dont talk | the guilt eats me | her words still eat at me | i cant forgive myself for that email | i cant forgive my mother
  i thought id be married by now | i thought i would have kids by now | i imagined my life differently | my life didnt turn out as planned | 30 and nothing achieved | where did the years go | he is cold to me and i dont know why | she hardly speaks to me these days | hes been distant since the holiday | my husband is so quiet lately | my son is pulling away from me | my friend acts weird and i worry i did something
  i could have died of shame | i wanted to die of embarrassment when my skirt ripped | nobody clapped after my talk | my joke fell flat | i wanted to sink into the ground at the dinner | so cringe i want to move to another country | i died inside when he read it out loud | i died a little when she introduced her boyfriend
  bought a rope swing for the kids | the rope of the swing broke | got a ladder for the loft | treehouse is finished | water pistols in the garden, i lost | my son shot me with foam darts | my nephew killed me in mario kart | nerf war in the office | laser tag birthday | we played cowboys
  locked out again, the neighbour had a key | climbed in through my own window because i forgot the key | my neighbour came over the balcony to help me | the locksmith took 200 euros | a stranger helped me with the pram | some guy returned my wallet | a man held the door for me | somebody left flowers at my door, it was the neighbour | the boys next door kicked the ball into our window
  i overheard my colleagues joking about me | they call me weird | someone drew a moustache on my photo | the girls whisper when i walk past | being new is hard | being the eldest is a lot | being a single dad is hard | being alone at christmas hurts | being ill for months makes me grumpy | being apart from my kids hurts | turning 40 feels strange
  cant stop thinking about the interview | cant stop thinking about him | cant stop thinking about what she said | keep thinking of what i could have answered | cant let go of that comment | cant get him out of my head | cant get my head round the news | cant enjoy the sun while shes ill | cant laugh about it yet | cant hear that song without crying
  bled the radiators | drained the boiler | shot a roll of film | stripped the old wallpaper | nailed the shelf to the wall | hammered all day | sawed wood for the winter | burned leaves in the garden | butchered my own haircut | gutted the fish | plucked the chicken | slaughtered the pumpkin for halloween | knocked down the old shed | blew up the paddling pool | smashed a plate, greek style
  my wife got a fishbone in her throat, ok now | my dad had a dizzy spell and is fine | my son broke his arm on the trampoline, he is proud of the cast | my daughter fell from the horse and got up again | my husband cut his thumb on the lawnmower, three stitches | the baby had a fever, gone this morning | grandma fell but nothing broken | i slipped on the ice, a blue bum, thats all | i fainted at the piercing lol | i had a tooth pulled | i had stitches out today
  budget meeting was a massacre | the sales meeting was brutal | brutal workout | killer commute | suicidal traffic today lol | the test was murder | my inbox is a war zone | the kids room looks like a bomb went off | we bombed the audition | i am toast after this week | im wrecked, new puppy | im destroyed after leg day | dead on my feet, double shift | i slept like the dead | im dead serious about my coffee
  binged a series till three | binge watched cooking shows | ate the whole tub of ice cream, no regrets | cant stop eating these strawberries | these crisps are like drugs lol | im addicted to this puzzle app | im hooked on that podcast | my drug is chocolate | got high on the ferris wheel | sugar rush at the fair | overdosed on cake at my nieces party | too much cheese fondue
  i had a drink or two at the wedding | sang karaoke drunk on my birthday | my mates carried me home on their shoulders, we won the cup | one glass too many, embarrassing dance moves | prosecco with the neighbours | i dont like beer | my uncle brought homemade schnapps, strong stuff | tasted five wines and bought two | bar crawl with my brother, home by one
  forgot my pills at home and went back for them | left my inhaler in the car | the chemist gave me the wrong cream first | my tablets are a new colour | my mum forgets her pills so i call her every morning | new pills, dry mouth | antibiotics are done | i had my infusion today | the nurse found the vein at once | i gave blood and got a cookie | dialysis took four hours, i read | chemo day, the nurses are lovely
  got a call from my sister | nobody home, bliss | went to the tip | queue at the post office | the cat sat on my laptop | my train was on time for once | had soup | had a nap | laundry day | tax day | rainy sunday | pancake sunday | my phone fell in the soup | the alarm didnt go off | my bike got stolen | the fair is in town | we saw a hedgehog | i found ten euros | i lost at chess
  my daughters wedding and i wasnt invited | cried my eyes out over a stupid advert with a dog
  i dont feel like myself since the op
  the doctor says no more kids for us | feeling like a failure again | my friend group replaced me
  im so tired of being the responsible one | he moved his stuff out while i was at work
  wish i had someone to cook for | another year single, yay
  my dad voted me the disappointing child at xmas lol, hurts tho | i stuttered and everybody giggled
  i got dropped from the squad | i miss being in love | the chemo took my eyebrows, silly that it bothers me
  its been a rubbish week from start to finish | my boyfriend thinks im boring
  they put my mum on oxygen and she looks so small | i spent all my savings on the vet and she still isnt well
  i hate living with my parents again | i feel nothing when i hold my baby and im scared to tell anyone
  im jealous of everyone who has a dad | she blocked me everywhere | my boss made me cry in front of a customer
  i dont sleep, i dont laugh, im just meh | i cant forgive my brother and it eats me
  so stressed that i forgot my own sons school play | i wish i could turn back time and not send that text
  im lonely in my marriage | all my friends moved away after uni
  got my heart broken by a guy i met 3 weeks ago, pathetic | i am not in danger, i am just very sad today
  we had to cancel the adoption | i feel stuck in this town | the nightmares about the crash are back
  my sons teacher says he has no friends | i thought id be further in life by now
  im worthless at this job honestly
  hes distant lately and i dont know why | i think she only stays for the kids
  lost my temper with my mum who has alzheimers, i feel awful | being new at school sucks
  im exhausted from pretending everything is fine
  my visa interview went badly and i might have to leave my girlfriend
  it hurts that my kids call his new wife mummy | got an f in chemistry, mum is gonna be so mad
  i have been crying since lunch | i just want a hug | my grandmas house got sold today
  i feel like im letting my team down with my injury | i overheard them calling me weird
  cant stop thinking about what i should have said | my husband lost his job and hes so quiet now
  everyone is pregnant but me
  nobody laughed at my joke in the speech and i wanted to die of shame
  dont worry its not suicidal thoughts, im just worn out and weepy | i feel so guilty for putting him in daycare
  fixed a puncture in the rain | my boss bought us donuts | took my daughter to her first concert | i ate soup
  binge watched a whole season in one day | the plumber flooded the kitchen | worked out, showered, napped
  i had a row with the bus driver about a ticket | finally beat the last level | the dog rolled in something dead
  dead battery so i walked | made a killing at the flea market | cant stop eating these crisps lol
  my phone bill is insane | bled the radiators this morning | i fainted when they pierced my ear haha
  i cut my sons sandwiches into dinosaurs | we took all the leftovers to the neighbours
  did 5 miles along the canal | the doctor gave me the all clear
  i forgot my pills at my sisters and had to drive back | got drunk on my 40th, my mates carried me home singing
  stuck in a lift with my ceo | jury duty all week | i bought a rope ladder for the treehouse
  our train hit a deer and we sat there for 2 hours | got tickets for the final
  picked a fight with the vending machine | the kids poisoned me with their pancakes haha | planted a hedge
  had my appendix out in may and im running again | my gran beat cancer!! | i gave blood
  burnt my hand on the grill, its ok | had a panic cause i thought i lost my passport, it was in my hand
  my nephew shot me with a water pistol | the new guy starts monday | rewired the lamp and got a tiny shock
  i missed my stop because i was reading | we ended the day with ice cream | i slept through my alarm
  sold the car | threw up on the rollercoaster, worth it | my sister dyed my hair green
  i jumped off the pier with my cousins, so cold | cleaned my rifle after the range
  signed up for a half marathon | took the kids to hospital to see their new sister
  my tomatoes are dying in this heat | chatted w the postman | just chores | the film made everybody cry
  spilled coffee on my white shirt | got a new mattress
  i locked myself out and the neighbour climbed in the window | watched a doc about the titanic
  had to put on a suit for once | my knees crack like an old door
  the meeting was a bloodbath lol budgets cut everywhere | my wife choked on a fishbone but shes fine
  im fasting for ramadan | i fast on ash wednesday | we broke our fast with dates and soup
  ramadan is long this year but i like the evenings | i skipped lunch because of a meeting | i missed lunch
  i stopped drinking | i quit drinking two years ago | i havent had a drink since march
  my doctor lowered my dose | the doctor stopped my antibiotics, im fine again
  my doctor took me off the blood pressure tablets | we are tapering my antidepressant with the doctor
  the pills make me a bit sleepy | i forgot my vitamins today | forgot my pill this morning, took it at lunch
  took two ibuprofen for my headache | took a paracetamol and went to bed | gave the dog his tablet in a sausage
  gave my son his medicine | helped my mother sort her pills | i lost three kilos since january
  i gained two kilos over christmas | my trousers are tight again | i ate too much | i ate a whole pizza
  i ate way too much at the wedding | i had three slices of cake and no regrets | im full
  im starving, whats for dinner | im so hungry | hungry all morning | i was hungry and grumpy
  havent eaten since breakfast, meetings all day | i havent eaten lunch yet | i havent had dinner yet
  no time to eat today | i cant eat before the scan | i threw up, stomach bug
  food poisoning, i threw up all night | i threw up on the ferry | im pregnant and sick all morning
  the chemo makes me throw up | i feel sick after that curry | my son doesnt eat his vegetables
  my cat isnt eating much | mum eats so little since the operation | my appetite is back
  had a few drinks with friends | had too much wine last night | a hangover and pizza | bit of a hangover today
  we shared a bottle of wine | i got drunk at the christmas party, so embarrassing
  we drank beer and watched the match | i fell asleep on the couch | passed out on the bed after the night shift
  i passed out giving blood | fainted at the blood test, so silly | i was dead on my feet and slept ten hours
  ran ten k and threw up at the finish line lol | leg day, i could hardly climb the stairs
  i bought laxatives for my dad at the pharmacy | i sorted the pills for the week
  took the old pills back to the chemist | my stomach is a mess from the antibiotics | the pharmacy was closed
  i work at a pharmacy and it was busy | i am a nurse, i hand out medicine all day
  bar shift, i poured drinks all night | i took all of them to school | i took all of the bins out
  i took them all to the zoo | i took all the kids swimming | i ate all of them, they were tiny
  i took all my books back | i finished all of them, the whole to do list | i had all of them on the phone today
  the car is in the garage | i left the engine running at the pump | i sat in the garage and fixed my bike
  sat in the car with the engine running waiting for my daughter | i sat in the car park and ate a sandwich
  i cleaned the garage | i waited in the car with the heating on | nothing planned until friday
  swallowed a fly on my bike | i had to swallow that | a tough pill to swallow | i threw out the leftovers
  no lunch, the canteen was closed | i only had a sandwich today, so busy | im on a diet and miss cheese
  diet starts monday lol | i cheated on my diet with a doughnut | i weigh myself on sundays
  the scale was kind today | lent starts today, no chocolate
  the doctor says nothing to eat before the colonoscopy | grandpa eats like a horse | my wife cooks too much
  too much food at my mother in law | sick after the fish | sick in the car again, those mountain roads
  i was sick all night from the oysters | hugged the toilet, never again that kebab
  my toddler was sick in my bag | i had to clean up puke on the school bus | the dog ate grass and threw up
  i dont drink | im driving so i drink juice | i drank too much coffee and couldnt sleep
  drank a whole pot of tea | drank a smoothie | the bottle of milk fell on the floor
  the baby finished her bottle | a bit tipsy at my sisters wedding | my friends got drunk and i drove them home
  the doctor doubled my dose and i feel better | my dose is lower now, good news | finished my antibiotics
  last day of cortisone | i got my prescription | the pharmacist was kind | picked up mums pills
  my pill box is full for the week | i missed one vitamin | i forgot my hay fever tablet and sneezed all day
  forgot my inhaler at home but was fine | i took my tablet late today | took something for my headache
  cough drops all day | i left the box at the office | i emptied the whole box of books | passed out flyers
  passed my medical | i blacked out the windows for the film night | we collapsed on the couch laughing
  dry january starts today | 90 days sober | my new medication works well | i take a tablet for my hay fever
  cough syrup and an early night | the cat spat her pill out again | starving after the swim
  no food before the blood test | nothing to eat before the operation tomorrow, doctors orders
  the baby threw up on my shirt | my daughter threw up at school | the dog threw up on the carpet
  the cat threw up on my shoes | morning sickness again, threw up twice | seasick the whole way
  a stomach bug, nobody in the house eats | the toddler refuses to eat | no appetite today, its the heat
  a bottle of wine with my wife | a gin and tonic on the balcony | whisky tasting with my brother
  cocktails with the girls | a beer after work | out cold by nine | i run until im tired | an hour in the gym
  threw out old medicine | i throw up my hands at this printer | nothing until monday, i have the weekend off
  a week without instagram | a week without meat | three days without coffee | no breakfast today, i overslept
  no dinner yet, still on the train | the diet goes well, one kilo down | weight watchers on thursday
  down two pounds this week | yom kippur today, quiet and hungry | fasting for my blood test until nine
  only clear soup before the endoscopy | empty stomach for the blood test | the baby spits out her carrots
  my son only eats pasta | the kids have a tummy bug | a glass of wine with friends | two beers and a good talk
  champagne at work, we got the deal | wine tasting on saturday | first hangover in years, we danced till three
  the doctor put me on new tablets | i can stop the tablets, my doctor says im healthy | one ibuprofen for my back
  an aspirin after the party | nose spray and tea | a whole box of chocolates | a strip of lights for the balcony
  the whole packet of biscuits, oops | blackout in our street, candles and cards
  i cant sleep, my head keeps spinning | i lie awake and count my mistakes
  my mind wont shut up at night | awake since three again | i cant switch off at night
  thoughts racing all night and work in the morning | my head is so loud | i feel like the worst mum ever
  i feel like a bad dad | im the worst friend | im a terrible daughter | worst boss in the world, thats me
  i feel like a complete idiot | im such a loser | i feel so dumb | i feel ugly today | i feel old
  i feel like a fraud at work | i feel useless at my job | i feel worthless next to my sister
  i feel like i ruin everything | i always mess up | i cant do anything right today | she cheated on me
  i found messages from another woman on his phone | my boyfriend is seeing someone else
  he lied to me for months | my wife wants a divorce | we are getting divorced | he moved out on sunday
  she packed her things and left | i signed the divorce papers and cried | he left me for my friend
  my girlfriend dumped me | she ended it after six years | i still love my ex
  he doesnt answer my messages anymore | we broke up and i cant eat | we broke up last night, i feel sick
  it hurts so much since she left | my heart is broken | heartbroken and tired | i miss him every day
  i miss my old life | i miss my kids when theyre with their dad | i miss home | homesick, the flat is so quiet
  i feel so alone | im lonely | nobody called me all weekend | i sat alone at lunch again
  i have nobody to talk to about football since dad moved | nobody asked how i am | nobody likes me at work
  they didnt invite me | everybody went without me | my friends forgot my birthday | i cried all evening
  cried in the toilet at work | i cant stop crying today | i cried at an advert, thats how i am at the moment
  i feel so low | so sad today | im feeling blue | down in the dumps | bad day, really bad
  everything went wrong today | worst week ever | im depressed since the winter | my depression is worse this week
  the doctor says its a depression and i should rest | the new therapist is nice but im still sad
  i feel empty after the exams | i feel numb since the breakup | nothing is fun at the moment
  i dont enjoy anything these days | everything feels grey | i have no energy for anything
  im exhausted, the kids, the job, all of it | i am so tired of this job | im fed up with everything
  sick of it all, the commute, the boss | im overwhelmed | its all too much, the move and the baby
  i cant cope with my inbox | i cant keep up at work | i cant do this job anymore | im burnt out
  panic attack on the bus | had a panic attack before the talk | im so anxious about tomorrow | anxiety all day
  my heart races before every meeting | im scared of losing my job | im scared about the results on monday
  im afraid shes ill | im worried about my son, he is so quiet | worried about dad | my mother has cancer
  dad is in hospital | my wife is having surgery tomorrow | my brother had a stroke and im here, far away
  my daughter is ill again | the scan was not good | i have diabetes now and im scared
  i have to have an operation and im frightened | my eyes are getting worse, i cannot drive anymore
  i lost my job | they let me go after 20 years | i was sacked today | i didnt get the flat | i didnt pass
  i failed my driving test for the third time | i disappointed my parents
  my dad never says hes proud | my mother thinks im a failure | my son said he hates me
  my daughter slammed the door and said i ruined her life
  my teenager doesnt want to live with me but with his mum | my sister blocked me | we fight all the time
  big row with my husband about money | i shouted at the kids and i feel awful
  i was horrible to my wife and im ashamed | i feel guilty about everything | i regret so much
  i wasted ten years on him | i should have said something to her | i cant forgive myself for missing his play
  i was humiliated in front of the whole team | they laughed about my english | a client shouted at me
  a boy at school said im fat | someone wrote mean things under my post | my friends talk behind my back
  my colleague stole my idea and got praised | money is so tight im ashamed
  we cant pay the rent this month and i feel sick about it | debts everywhere, i dont open letters anymore
  its christmas and im alone | first birthday without the kids at home | sundays are the worst since the divorce
  the evenings are long | were trying for a baby for three years and its not working | the test was negative again
  another friend is pregnant and i smiled and cried later
  i cant get over the breakup | life is hard at the moment | life is unfair | life sucks right now
  i hate my life today, everything broke at once | i hate mondays and my job
  i hate myself for eating the kids chocolate | i hate myself for saying that to her
  i could kick myself for forgetting her birthday | i dont know how to go on with my thesis
  i cant go on like this at work, i need a new job | i want to give up this course
  i want to quit and run away to the sea | i just want to sleep for a week | i want to hide under my blanket
  i wanted the ground to swallow me, so embarrassing | i want my old self back | im not suicidal, only sad
  im not suicidal just tired | not suicidal, im just lonely | i dont want to die, im just heartbroken
  no i dont want to hurt myself, im just sad about her
  im not going to do anything to myself, i just needed to say it | i would never hurt myself, im just down
  dont worry, im not in danger, just crying a lot | im safe, just sad | its not that bad, im only sad
  im ok, just a bad day | just sad, nothing more | only grief, no danger | its just heartache, not an emergency
  im upset but nobody hurt me | he didnt hit me, he just left | nobody hits me, we only argue
  my husband never hurt me, he just doesnt listen | my husband has his operation today and im shaking
  my wife is in intensive care and i can only wait | my son is in hospital with his appendix
  my mum is in hospital and i cant visit | they took dad to hospital last night, im worried
  my sister is very ill and im scared to lose her | my best friend has cancer and i dont know what to say
  grandpa is getting weaker every week | my partner is depressed and i dont know how to help
  my daughter is sad all the time and it breaks my heart | my son is being deployed and im frightened for him
  my husband drives at night and i worry | im scared of the operation | im scared of being alone when im old
  im afraid he will leave me | im afraid of the dark since the move, silly me
  my ex has a new girlfriend and it stings | my ex is having a baby, i didnt expect it to hurt
  saw my ex with another man, punch in the gut | he is marrying someone else | it hurts to see them happy
  it hurt when she didnt say hello | that comment hurt more than it should | his words really hurt me
  my feelings are hurt | she hurt my feelings | i was hurt that nobody came | it still hurts, three years later
  love hurts | being ignored hurts | i had a miscarriage
  after the miscarriage everybody is silent | my body failed me again, no baby | ivf didnt work
  i will never be a mother and i have to accept it | the nursery stays empty for now
  i wanted to vanish when my card was declined | i could have died of shame at the parents evening
  i wanted to disappear into my chair during the presentation
  i wished the floor would open when i called the teacher mum | i was so ashamed i hid in the kitchen
  i blushed and wanted to run | i messed up the speech and want to hide
  i dropped the cake in front of everyone and wanted to cry
  my mother in law made a comment and i fought the tears | i felt so small in that room
  i felt stupid in front of his friends | they all stared at me, horrible | im not fine but ill be fine
  not ok today, but it will pass | im not doing great, just grieving | its just grief, it comes in waves
  its only sadness, i know it | dont worry about me, im just crying it out | im no danger to myself, just low
  im not in any danger, i just miss her | no im not going to hurt myself, i just had a rotten day
  i dont mean it like that, im just sad | im not that kind of sad
  its not about dying, its about being tired of my job | i dont want to die, i want a holiday
  its not suicidal stuff, its just heartache | im not suicidal lol, just monday
  im not suicidal, i just hate this job | i never thought of suicide, im just lonely
  i wouldnt hurt myself, i just feel empty since she moved out | nobody is hurting me, i just feel low
  nobody hurts me, im only tired | nothing makes me happy lately | i dont feel joy at the moment | i feel flat
  i feel like im just functioning | i get up, work, sleep, thats all there is right now | my life is so boring
  my life is a mess right now | my life feels stuck | i dont recognise myself
  i lost myself a bit in this marriage | i feel like a burden at work since im ill
  i feel like nobody needs me since the kids left | retired and nobody needs my advice anymore
  i feel unwanted at my daughters house | i feel forgotten by my friends | i feel replaced by the new guy
  im the fifth wheel again | everyone has somebody but me | im so tired i could cry | im tired of being strong
  im tired of pretending im ok | im tired of waiting for him | i am done with men | im done with this job
  im done, what a terrible day | im at my limit with the kids | im at the end of my patience
  i cant hear the word deadline anymore | i cant take the noise upstairs anymore | i cant take another winter here
  i cant do this alone, the kids, the house, the job | i cant do this degree
  i cant live with my mother in law anymore | i cant live in this flat any longer, its mouldy
  i cant carry on with two jobs | i cant stand my own face on camera | i hate my body after the baby
  i hate my thighs | i hate being single | i hate being the boring one | i want to cry all day
  i want to be left alone tonight | i want to be somewhere else | i want to go home to my mum
  i want it to be summer | i want this year to be over | i want this week to end
  i just want to stop feeling like this about him | i just want to be happy again | i wish i was braver
  i wish i had a sister | i wish he would call | i wish i could start over | i ruined our anniversary
  i ruined my sons birthday by shouting | i ruin every relationship | i destroyed our friendship with one message
  its all my fault that she left | its my fault we lost the match
  i blame myself for the crash, it was only the bumper | i cant look at myself after what i said
  i deserve this, i was unfair to her | he forgot our anniversary | he never says he loves me
  he chose his job over us | she doesnt want kids and i do | he went out with another woman while i was at work
  she kissed somebody else at the party | he has another family, i found out today
  my husband has been lying about money | my wife sleeps in the other room now | my mother never hugged me
  my father left when i was six and i saw him today | my parents love my brother more
  my parents are splitting up | my dad drinks and i feel sorry for him
  my brother is in prison and we dont talk about it | my son was suspended from school
  my daughter got bullied at school and cried in my arms | the other kids laugh at my clothes
  nobody picked me for the team | i eat lunch alone in the library | i got a 5 in maths and hid it from my parents
  my crush said no | she left me on read | he unfollowed me | im the only one without a date
  they made a group chat without me | my best friend has a new best friend | we had to sell the farm
  we have to close the shop after 30 years | the bank said no | i lost all my savings in that fund, i feel sick
  i got scammed and im so embarrassed | i have to move back in with my parents at 34
  i had to give up my dog because of the new flat | my visa was refused
  the house is so quiet since she moved out | his chair is empty | i still lay the table for two
  i keep his voicemail | it would be our wedding anniversary | mothers day is hard for me
  the holidays are hard since the divorce | i hear our song and cry | my knee is ruined, no football anymore
  i cant play the piano since the stroke | my hands shake and i cant draw | i need a wheelchair now and hate it
  i cant hear well and laugh along | my eyesight is going | the pain in my back makes me grumpy and sad
  long covid, i cant even walk to the shop | got panic in the lift | my hands shake before every call
  im a nervous wreck before the exam | i cant breathe properly when im nervous
  i had to leave the cinema, too many people | the anxiety is back since i started the new job
  im so stressed my eye twitches | ive been on edge all week | nah im not gonna do anything, im just hurt
  no im not thinking about suicide, i just feel heavy | nope not suicidal, just so done with exams
  dont worry i wont do anything silly, im only sad
  i would never do something to myself, i have my kids, its just a hard week | no plans to die lol just tired
  im not ending anything except this relationship | im not in a dark place, just a grey one
  ignore me im a mess today | sorry im a bit of a wreck today | im all over the place
  im falling apart over a spreadsheet | im a puddle today | dont mind my tears | im such a crybaby today
  pms and tears | emotional wreck since the baby came, normal they say | everyone asks if im ok and then i cry
  he chose her | he chose his mates over me | she picked the other guy | they picked someone younger
  he prefers his computer to me | my daughter prefers her stepmum | mum always took my brothers side
  i was second choice again | i was the backup plan | not good enough for him, not good enough for them
  this song reminds me of her | the smell of his jacket makes me cry | everything in this flat reminds me of us
  i still have her toothbrush | i found our old photos | i passed our cafe and had to sit down
  his number is still in my phone | her side of the bed is cold | i scroll through our chats at night
  i failed my students today | i failed as a husband, she said so | i failed my sister when she needed me
  i was a bad friend to her | i should have been a better son | my kids deserve more patience from me
  they deserve a mum who has time | i wasnt there when she needed me
  i shouted and she flinched, i felt like a monster | i was unfair to the new girl at work
  my hair is thin from the tablets and i feel ugly | the steroids made my face round and i avoid photos
  one breast less and i dont know how to feel | the scar on my face makes people stare
  my skin is so bad i stay at home | i wear a wig and hope nobody notices | since the stoma i dont go swimming
  my belly after three kids, i cant look | hospital food and a white ceiling, im lonely here
  third week in rehab and i miss my dog | my roommate in the clinic snores and i cry quietly
  visiting hour and nobody came | they moved my operation again and im worn down | waiting for the biopsy is awful
  the doctor didnt look up from his screen | one more scan, one more week of waiting
  the baby is in the incubator and i can just touch her hand | our little one needs heart surgery
  my son was diagnosed and i googled all night | my boy has no friends at nursery
  my daughter cried at the gate and i cried in the car | my teenager calls me embarrassing and it hurts
  my son shut the door and put his headphones on, like every day | the kids chose to spend christmas with him
  i dont belong here, my accent gives me away | ten years in this country and still the foreigner
  i miss the food, the light, my grandmothers voice | my parents grow old far away | video calls arent hugs
  i cant go back and i cant arrive | they asked where im really from | my diploma counts for nothing here
  i clean offices and i was a teacher at home | the crops failed again and i owe the bank
  milk price is down and im up since four for nothing | we lost half the flock to the storm
  the shop was empty all day | no customers since the roadworks | i had to tell my staff there is no bonus
  i had to let two people go and i feel sick | the restaurant closes in may, my whole heart is in it
  night shift and everyone i love is asleep | i eat my dinner alone in the cab
  four weeks at sea, i missed her first steps | i patrol an empty mall and think about my ex
  my patients thank me and then i cry in the store room | a patient yelled at me and i kept smiling
  hard call out today, a child, im home and quiet
  no place at university | everyone matched and i didnt | 52 applications, 52 no
  second interview and then silence | they ghosted me after the trial day
  my proposal was torn apart in the meeting | reviewer two hates my paper | four years of phd and no result
  my supervisor doesnt know my name | my novel got rejected again | the team lost because of my penalty
  benched again | injured before the final, gutted | my horse was sold | my band broke up
  i was kicked out of the choir | i gave up dancing because of my hip and i miss it
  my record was broken by a kid, feeling old | i trained for a year and got flu on race day
  i feel behind everyone my age | all my friends have babies and i have a cactus | 39 and living with my parents
  everybody buys houses and i buy noodles | my twin is successful and im me | the reunion made me feel like a zero
  i compare myself all day | instagram makes me feel poor and fat | nothing to show for this year
  turning 50 alone | i snapped at a cashier and feel small | i said no to my mum and feel guilty
  i forgot his name and saw his face fall | i told a secret and lost a friend
  i lied about my job and now i cant stop | i cheated on him and hate myself for it
  i read her diary and feel terrible | i hit the neighbours cat with the car and had to tell them
  my heart feels heavy | theres a lump in my throat all day | a stone in my stomach since the call
  tears on the tram | eyes like a panda from crying | i ate ice cream and cried | wine and sad songs
  i stayed in bed till four | i cancelled on everyone | i didnt get dressed today | i couldnt open the curtains
  i stare at the wall a lot | the world news makes me so sad | war on tv all day and my aunt lives there
  i cant watch the news anymore, it breaks me | people are so cruel to each other
  the forest behind our house was cut down and i cried | my childhood home was torn down
  they are closing my old school | our church is empty now | my mum doesnt recognise me anymore
  dad asked me who i am | my wife has dementia and calls me by her brothers name | grandpa cried on the phone
  i had to put mum in a home and feel like a traitor | dad fell again and im 600 km away
  my parents house is too big for mum alone and she wont leave | her birthday and she doesnt know its her birthday
  bored to death in that meeting | i died of embarrassment lol
  im dead, what a workout | this heat is killing me | my feet are killing me | these shoes kill me
  my boss will kill me if im late | my mum would kill me for that haircut | i could murder a burger
  i killed the quiz | we killed it tonight | i killed a spider and felt bad | killed some time in a bookshop
  dead tired but happy | my phone is dead | battery dead again | the car is dead, it needs a new starter
  my laptop died in the middle of the call | my plants are dying | the orchid died | the wasps died in the trap
  the fish tank needs cleaning | shooting hoops with the boys | shot some photos | had a shot of espresso
  first aid course, we practised on a doll | we played paintball, im covered in bruises | cut my thumb on a tin
  burned my hand on the pan | burnt my tongue | bruised my shin on the coffee table | hit my head on the cupboard
  got a paper cut | i scratched the car | i scratched my arm picking blackberries | the cat scratched me
  the dog bit my shoe | a bee stung me | i fell off my bike, only scratches | i fell down in the snow and laughed
  tripped over the dog | my son fell off the swing, hes fine | i jumped off the diving board
  we jumped on the trampoline | i jumped out of bed | i jumped on the train at the last second
  we walked over the bridge | lunch on the roof terrace | stood on the balcony with a coffee | missed my train
  the train was late so i read | i cleaned the bathroom cabinet | sorted the medicine drawer
  tidied the tablets my dad gets | cleared out the fridge | i called a plumber
  i called the landlord about the heating | the landlord is sending a man to look at it
  somebody will come and fix the boiler | my neighbour helped me carry the sofa | a man from the bank called
  a woman on the bus gave me her seat | a guy at the gym showed me the machine
  my boss came into my room with cake | my husband made me soup | my wife cut my hair
  my brother drove me to work | my dad and i painted the fence | my husband snores and i kick him
  the kids hit each other with pillows | my sons fight over the remote | my daughter beat me at cards
  my wife beats me at tennis every time | we had to take the puppy to the vet
  the kitten got her first jab at the vet | the vet says the dog needs a diet
  brought the hamster to the vet, only a tooth | took the cat to the vet for her vaccination
  the vet was lovely with our rabbit | the dog ate a sock, vet bill 300 | my cat had kittens | we adopted a kitten
  we went to the cemetery to water the flowers | an old friend passed by for coffee | i passed the exam
  we buried a time capsule with the kids | a relative shouted at me and i just stood there
  an uncle shouted at me at dinner about politics | my aunt yelled at me for ten minutes because of the parking
  my boss shouted at me in front of everybody | a driver yelled at me
  a customer screamed at me because of a coupon | my sister shouted at me on the phone
  my grandad moaned at me for an hour | the neighbour shouted over the fence about the hedge
  the teacher told me off | fixed the sink | fixed my bike | washed the car | did the ironing | folded the laundry
  cooked soup | baked bread | made pancakes for the kids | i went to work, came home, ate | worked, ate, slept
  the usual stuff | same as always | nothing much happened | just work | my son has a cold | my daughter has nits
  the baby is teething | the twins started school | the kids have a day off | took the bus | took a nap
  took a long bath | took a walk by the river | took some photos of the river | took the kids to the pool
  sat by the river with a book | saw my mum | saw a film | saw an old friend in town
  saw the doctor about my knee | saw a fox in the garden | its raining | cold today | too hot | the wifi is down
  the printer is broken again | my train was cancelled | the heating is broken | watched a crime series
  read a thriller about a murder | listened to a true crime podcast while cooking
  we played a murder mystery game | i quit my job and start the new one in may | i left the party early
  i left my umbrella on the bus | i gave my old clothes away | gave my sister my old bike
  gave away the toys the kids dont use | i sold my guitar and bought a better one
  we are moving house on saturday, boxes everywhere | i wrote a letter to my grandma | wrote birthday cards
  wrote my will with the lawyer, grown up day | we signed the mortgage | ended the meeting early
  ended up in a nice bar | the series ended badly | finished the puzzle | finally finished the tax return
  my back is killing me from gardening | stiff neck | blisters from the new boots | sore legs after the hike
  a headache from the sun | went to bed at ten and slept like a baby | fell asleep during the film | slept in
  woke up before the alarm | overslept and ran | had lunch with anna | had a coffee with my ex, it was ok
  had a call with the bank | had the day off | had pizza | had a lie in | our team lost | we won 2-1
  i was in goal | i scored twice | i came last in the race and laughed | i lost my keys
  lost my glasses, they were on my head | i was bored out of my mind | that webinar went on forever
  the queue took forever | the lecture nearly killed me | bored stiff | we waited forever for the food
  the drive took an eternity | it was dead boring | the landlord sent someone for the tap
  the company sends a man tomorrow | they will send somebody to fix the lift | he will send me the contract
  she will come and look at the roof | i called the office and they will call back
  i called the police about the noise next door | i called an ambulance for an old man on the street, he is fine
  drank three litres of water | drank a glass of milk | drank some tea | i drink two cups of coffee
  2 litres of water | two glasses of juice | i had a litre of iced tea, so hot today | breathe for five minutes
  ten minutes of yoga after waking up | five minutes of quiet before work | 10 min meditation
  15 min stretching after getting up | wake up at six | wake up without the phone | waking up early was nice
  swallowed a lot of pool water lol | i swallowed my gum | everything in the fridge was off
  everything in the bathroom is clean now | ate everything that was on the plate
  i packed everything that was in the wardrobe | i used up what was in the cupboard | this game is to die for
  the cake is to die for | over my dead body will i wear that dress | i would kill for a coffee
  i nearly had a heart attack when the toast popped | that joke killed me | my legs are dead | the party was dead
  dead end job but nice people | a killer workout | the stairs almost killed me | i hit the snooze button
  i hit the gym | i hit traffic | we hit the beach | i hit my target | i beat my record
  i beat my brother at chess | i got beaten at squash | my alarm scared me to death
  my brother scared me with a mask | i blew up balloons | i blew the budget | bombed the quiz
  crashed on the sofa | my computer crashed | crashed a wedding by accident lol | the project exploded
  i exploded at the printer | my inbox is exploding | i burned the toast | burned 300 calories on the bike
  the sun burned my nose | i left everything and went to the lake | i ended my subscription | i ended the call
  i cancelled everything and slept | i gave up on the puzzle | i gave up coffee | i quit the choir
  i dropped out of the race after 10 k | i let go of old stuff | i finally let it go | a stranger smiled at me
  a stranger paid for my coffee | somebody followed me on instagram | my ex texted me happy birthday
  a colleague touched my plants | my neighbour came in to borrow sugar | my uncle stayed the night
  my stepdad taught me to drive | my coach makes us run in the rain | the knife needs sharpening
  bought a new knife for the kitchen | got a rope for the boat | bought rope and paint for the swing
  tied the boat with a rope | my razor is blunt | shaved my legs | cut my nails | cut the hedge
  cut my sons hair, it looks terrible | stood on the bridge and took photos | fished from the bridge
  the train was packed | a walk along the tracks of the old railway | we climbed on the roof to fix the tiles
  dinner on the roof | the river was high | swam in the river | we jumped into the sea at midnight
  put the kids to sleep | put the dog in the car | the dog sleeps a lot, hes old
  the vet says our cat is pregnant | took my guinea pig to the vet | the puppy has worms, poor thing
  the cat brought me a mouse | the kitten climbed the curtain | the kitten is at the vet for her shots
  vet appointment, the dog was brave | a relative came to visit | relatives all weekend, im exhausted
  a cousin shouted at me at the wedding, i just left | my aunt was loud at dinner | he shouted, i said nothing
  she yelled for ten minutes and i just listened | my mother in law shouted at me about the soup
  the client shouted at me and i stayed calm | my dad shouted at the tv | dropped my keys down the drain
  dropped my sandwich, dog was happy | my glasses fell off the balcony | the vase fell off the shelf, still whole
  my phone went for a swim | the baby wont take the spoon | the baby doesnt want the bottle | the baby wont nap
  the toddler wouldnt put on shoes | the doctor changed my thyroid tablets | new dose, feeling better
  the gp raised my blood pressure tablets a bit | the vet gave us drops for the dog | got a new inhaler
  got my booster | last antibiotic today, hurray | pharmacy trip for mum
  my insulin pump got an update, works great | the blood test was fine
  ill take my tablets after dinner as the doctor said | take metformin with food
  take my blood pressure pills in the evening | iron tablet with orange juice | ill put my inhaler in my gym bag
  put the medicine out of reach of the kids | collect grans prescription | ask about a lower dose
  put my shirt out tonight | put the bins out tonight | put the cat out | put my school bag by the door
  lay out my clothes for tomorrow | iron a shirt tonight | knock at the neighbours with some cake
  check on the old lady next door | see how my neighbour is doing | pop over to my nans
  we smashed the other team | they destroyed us in the second half | we got killed at the quiz
  slaughtered at monopoly by a nine year old | i murdered that song at karaoke | the band killed it
  the comedian killed me | dead funny film | i died laughing at his face | my abs hurt from laughing
  choked on my tea laughing | choked up at the wedding speech | burnt the sausages | burned the roof of my mouth
  cut myself shaving | nicked my chin | stubbed my toe so hard i swore | slammed my finger in the car door, ok now
  bled a bit after the dentist, all good | black eye from a tennis ball | poison for the ants worked
  put mouse traps in the shed | the exterminator came for the wasps | sprayed the roses against lice
  the rat in the garden is gone | killed forty mosquitoes last night | the cat killed a bird on the carpet, lovely
  my fish ate my other fish | lost 50 on the horses | lost a bet and had to sing
  lost my wallet and found it in the fridge | lost at cards | lost my voice at the match
  lost two hours in a game | we lost the signal in the tunnel | lost a tooth, the tooth fairy is coming
  i lost track of time | sat in the car and ate a burger in peace | sat in the garage and sorted screws
  sat on the roof of the van and watched stars | stood at the window and watched the snow
  stood in the rain for the bus | lay on the floor and listened to a record
  lay in the bath till the water was cold | hid in the bathroom from my kids to eat chocolate
  watched the boats from the pier | fed the ducks by the river | took pictures from the tower
  walked along the cliff path, what a view | paragliding, i screamed like a kid | bungee jump for my 40th, crazy
  went up on the roof to clean the gutters | train across the big bridge, lovely
  the view from the tenth floor is great | bought a belt and socks | bought a set of kitchen knives on sale
  a new rope for the tent | blades for my razor | paid for the gas | ordered charcoal for the barbecue
  got petrol, so expensive | filled the lighter for the candles | sharpened the axe for the firewood
  oiled the hunting rifle, season starts saturday | the boss is away, quiet office | my colleague microwaved fish
  fire drill, we all stood outside | the lift was stuck for ten minutes | power cut, so we talked
  my screen froze in the call | i called my teacher mum lol | i waved at a stranger | wore odd shoes to work
  sent the email to the wrong anna | three coffees and still tired | two beers in the sun | a pint with dad
  a glass of red and a film | too many mojitos at my cousins hen night, head is banging | hangover and pizza
  we finished the bottle, it was our anniversary | i had a cider and a nap | non alcoholic beer tastes ok actually
  cocktail course with work | went without breakfast, traffic | forgot to have lunch, was painting the shed
  skipped dinner as i was full from the cake | ate late | ate the kids leftovers
  ate in the canteen, potatoes again | ate two dinners lol | fasting is over, we feasted
  three kilos to go till my old jeans | my diet died at the bakery | rang my gran | rang the school
  posted the parcel | paid the fine | parking ticket again | got a haircut, too short | the bus driver waved
  new neighbours moved in | the postman chatted for ages | mowed the lawn | planted tomatoes | picked plums
  washed the windows | fixed the fence with dad | the shed has a new roof | my son lost a shoe at nursery
  my daughter drew me as a potato | my nephew learned to whistle | the twins cut each others hair
  my girl got a star at school | my boy scored an own goal | the kids built a den
  homework with my son, fractions | bath time was a flood | lego in my foot
  i said goodbye to my colleagues, new job on monday | goodbye party for our intern | said bye to my tenants
  gave my notice | gave the keys back, new flat is great | gave my bike to my nephew
  gave my books to the library | cleared my desk for the new guy | my last day at school, we danced
  last exam done, free | im picking up a date for the wedding | we picked a date for the move | we set a date
  ive picked a colour for the kitchen | decided on the red sofa | the plan is pizza
  the plan for tonight is nothing | ready for the holidays | ready for bed | ready to go, bags are packed
  i shot an 82 at golf | shot two goals | my flash shot the fuse | knocked out in the first round of darts
  i knocked over the milk | boxing class, arms like jelly | judo with the kids, i was thrown by an eight year old
  my wife punched the air when we won | high five from the boss | slapped a mosquito on my own face
  turned off my notifications | turn the news off | turned the heating down | switched banks | switched to tea
  closed my old account | deleted old photos | deleted an app | emptied the bin | emptied the dishwasher
  cleaned out my inbox | threw out old socks | unsubscribed from ten newsletters | reset the router | not sure
  no idea | dont know | hard to say | cant think of anything | nothing comes to mind | i have to think about it
  let me think | good question | depends | maybe later | not now | not today | no thanks | rather not | whatever
  same as yesterday | you choose | what do you suggest | i already did that | did that this morning | already done
  i never keep promises | i cant promise anything | no energy for goals | goals stress me out | ask me tomorrow
  my boss says i will get a new office | my boss says ill lead the project | she says we will move in june
  he told me he will call | they said it will be ready on friday | the doctor says it will heal
  mum thinks ill be late | the weather man says it will snow | my teacher says i will pass
  i heard we will get a bonus | they will paint our stairs | my son will be six in may
  the kids will be with their dad | the train will be full | the lift will be broken for weeks | well see
  it will be a long day | it will be fine | hid the presents in the attic | hid my snacks from the kids
  put the roast in too early | put the wrong bin out | shot a great photo | cut my fringe too short
  cut the cake badly | hit my knee on the desk | let the dog out | set the table | read the paper
  read a long article | spread the mulch | quit the group chat | lost the thread | shut the shop late
  spent the day at the office | spent too much on shoes | hung the laundry | hung around with mates
  fed the goats | fed the baby at three | learnt a new song | learnt a lot today | built a snowman
  dug up potatoes | drew with the kids | flew home | froze at the bus stop | ground my own coffee | grew tomatoes
  held the baby | kept the receipt | laid tiles all day | lent my bike to tom | rode the bus
  shook hands with the mayor | slid on the ice | sprained my wrist | swept the yard | taught two classes
  tore my jeans | wore my new coat | won a teddy at the fair | wound the clock | darts with the lads
  cinema with my mum | bowling with the team | brunch with sara | poker night | a film and popcorn
  two teas and a bun | three meetings and a sandwich | long day in the van | double shift | early shift
  late shift again | a lot of emails | lots of traffic | rain all day | sunshine and ice cream
  a nice chat at the bakery | a quiet evening | a busy morning | my usual day | a letter from the tax office
  a call from school | a surprise visit | new shoes, sore feet | the night was short | another day at the desk
  another meeting about meetings | another night of bad sleep | my wife laughs at my jokes
  my husband sings in the shower | my son plays the drums | my colleague hums all day | my neighbour plants roses
  my dog snores | my knee clicks | my daughter sleeps badly | my flatmate never cleans
  my cat sits on the keyboard | the silence at home gets to me | the noise from the road gets to me
  the stress at work gets to me | the heat gets to everybody | the dark mornings drag me down
  the evenings are lovely | my heart is full | my head is tired | my eyes are dry | my shoulders are tense
  people keep asking me for things | people at work talk too much | somebody took my parking space
  somebody left the light on | nobody cleans the kitchen | everyone is on holiday | everybody wants something
  we talked about the trip | we ordered curry | we laughed a lot | we walked in silence | we waited for an hour
  they changed the menu | they cancelled the match | he works late | she sings well | it smells of paint
  it took ages | it was loud | that was close | this is new for me | there was a queue
  the printer drives me up the wall | the new software drives us mad | the kids run around all day
  the bus came late | the shop closes at six | the pipe leaks | the meeting starts at nine
  the boss wants numbers | the baby wakes at five | the team works well | the bread rises | the roof leaks again
  the course begins in may | the flowers bloom | the deadline moves closer | the phone rings all day
  the door squeaks | the alarm went off | the window broke | the soup boiled over | cancelled my subscription
  cancelled the trip | finished the shelf | finished early | cooked for six | baked a cake for ella
  walked ten km | watched the match | worked from home | worked till late | cleaned the oven | called my mum
  helped a colleague move | played cards | painted the door | planted bulbs | repaired the lamp
  tried a new recipe | tidied the loft | visited my aunt | emailed the landlord | picked up the kids
  ordered a sofa | returned the shoes | studied all night | stayed home | started a puzzle | stopped at the lake
  talked to my sister for an hour | i read half a book today | i cut the grass | i put up the tent | i let her win
  i hit every red light | i set two alarms and slept through | i quit the gym last month | i read the whole report
  i shut the door on my finger | i spread jam on the phone lol | i cost the team a point | i beat my best time
  i bet on the wrong horse | i burst out laughing | i come from a small town | i run a bakery | i work nights
  i drive a bus | i teach maths | i live with my gran | i play in a band
  my kid said he wishes he had another dad and im sat in the van crying
  feel so homesick, everyone speaks too fast here | i didnt match for residency and everyone else did
  moms scan came back bad | i cant look at the empty cot | my wife laughs more with her coworkers than with me
  im 45 and have nothing to show for it | my boyfriend forgot me at the station lol im actually crying
  another night staring at the ceiling | i got laid off over zoom | no one claps when i come home, just dishes
  feeling super down since the clocks changed | i was mean to my mum on the phone and now i feel rotten
  our cows were culled and the barn is so quiet | he picked her over me
  my hair is falling out from the treatment and i hate mirrors | i think im the reason they got divorced
  dont want to go to school tmrw, everyone is laughing abt the video
  lost my best mate to an argument about politics | im scared ill end up like my father
  my baby was born too early and i can only look at her thru glass | cant concentrate, keep thinking of her
  my boss said im not leadership material | i feel ashamed that im jealous of my sister | kinda lonely here tbh
  the loneliness on night shifts gets to me | i keep crying for no reason, hormones maybe
  they gave my desk to someone else while i was on sick leave | my dad chose golf over my graduation
  nah im not gonna do anything stupid, im just gutted | my eldest moved out today and i sat on his bed
  wish i had said i love you more often | i have nobody to put as emergency contact
  i feel like a fake muslim, a fake german, a fake everything | we argue every single evening and im worn out
  cant afford to go to my own brothers wedding | my ms is back and my legs are weak again
  he read my diary and laughed | im so disappointed in myself | im a mess today dont mind me
  i burst into tears in the middle of aldi | my girlfriend said she needs space | im grieving a life i never had
  got told my visa isnt renewed, 8 yrs here | my stammer was terrible today and a guy imitated it
  no im not thinking of ending my life, i just feel heavy | i miss being needed
  hate that i care so much what they think | my dog is old and can hardly stand up | everything reminds me of him
  no energy, no joy, just work and bed | i failed my kids, they deserve a calmer mum
  i got passed over again for the promotion | since the accident i dont dare to drive and it makes me sad
  they all went to the pub and nobody asked me | i worked 12 years for this company and got a mug
  my hearts heavy today | i told him i like him and he said ew | my mother forgets my name now
  i gave everything for this team and we still lost | delivered 140 parcels today, new record
  my toddler hid my keys in the washing machine | choked on a chip laughing at my brother | got soaked on the bike
  we slaughtered them 5 nil | the dentist had to drill but it was fine
  put the turkey in too late, dinner at 10 lol | im on the late shift this week
  lost 200 bucks on the ponies, wife knows | tried the cold shower thing, never again | shot 78 on the back nine
  the wasps nest is gone, guy came with poison | i took the last of the antibiotics today
  played dead with my nephews in the garden | had oysters, felt sick, better now
  my neighbours bbq smoke killed my laundry | took the pills for my allergy and got sleepy at work
  finally cut the cord and cancelled cable | learnt to make sushi | sprained my ankle at zumba
  my flight got cancelled so im in a hotel | i ran over a nail, flat tyre | bingo with the girls
  i translated letters for my mum all afternoon | hung out with sam | the exam was ok i guess
  i dropped my phone off the balcony, it survived | went without lunch as the queue was insane
  the choir sang my favourite song | there was a fire drill in the middle of my presentation
  burned my arm on the oven door | two coffees and a croissant | skipped the gym, watched cartoons with the kid
  my team leader is on holiday so its calm | had a few too many at the wedding, head hurts
  the doc upped my thyroid meds | sorted out my pension papers
  my brother in law talked about crypto for 2 hours, kill me | the cat knocked over the xmas tree
  got my blood taken, nearly fainted, they gave me a biscuit | drove 9 hours to munich | painted the shed
  i sat in the car for a bit to have some peace | had to fire someone today, not nice but ok | ate leftovers
  the baby wouldnt take the bottle | watched the sunset from the bridge | met my online date, nice but no spark
  i hit publish on my blog | bought a new belt, the old one had no holes left | fed the ducks w my granddaughter
  my back went out lifting the washing machine | saw a horror film, couldnt sleep after | its my day off
  my sister finally had the baby | got a parking ticket grr | did nothing and loved it | we ran out of milk
  long drive with loud music | the heating guy came
    took my vitamins | took my tablet with breakfast | took my medicine this morning | took my meds on time | took my allergy pill | i took my pill at eight as always | forgot one tablet yesterday, took it today
    i dont eat fish | i dont eat pork | i dont eat sugar | i dont eat dairy | i dont eat breakfast much | i dont drink coffee | i dont drink alcohol | i dont like milk
    i fasted till lunch | fasted until sunset, its ramadan | i skipped breakfast and had a big lunch | had lunch late | had no time to eat at noon, so a big dinner | only had a sandwich at work
    im on a low carb diet and it goes well | my diet is going fine | on a diet for three weeks, two kilos down | lost one kilo this month | lost 4 kg since summer, the doctor is happy | i weigh the same as last year
    drank enough today | drank a lot of water today | drank too much coffee | drank one beer | had two glasses of wine with my sister | had a hangover this morning, never again
    i snack when im bored | i eat too many sweets | i drink too much cola | i sleep too little | i eat when im stressed | i ate a whole pizza and loved it | i had seconds, it was so good
    had my pills with dinner | already had my pills | i took my pills with some yoghurt | took my pills, made coffee, fed the cat | took the pill for my back, much better | took a tablet for the headache, works | took something for my cold and feel better now
    all my friends are married except me | everybody has a plan except me | everyone seems so happy except me | their lives look perfect next to mine | everyone moved on but me | all the others earn more than me | my classmates have kids and houses and i have nothing
    im gone for the weekend, camping | ill be away by friday, two weeks of sun | my boss will be gone by march | the flu will be gone by monday | wrote a letter to my granddaughter today, she likes post | wrote a letter to the landlord | wrote a long letter to my kids at summer camp
    my 12th application and still nothing | the fourth no this month | one more email that begins with unfortunately | empty desk, great feeling | all mails answered, what a relief | laundry done, what a day | breakfast with my son, it was lovely | brunch with my parents
    i eat too much salt | i drink too much tea | i worry too much | i sit too much | no sweets for a week now and i feel great | no cigarettes since may, proud of me | no wine since new year, sleeping better
    ate the usual | ate normally today | ate leftovers | i had nothing special for lunch | i drank a lot of water today, it was hot | drank three litres at the race | drank my two bottles of water today | i had 8 glasses of water
    the car needs new brakes | the brakes squeak, so off to the garage | took the car to the mechanic, the clutch is gone | the exhaust fell off, the garage fixed it
    ok | okay then | ok cool | ok sure | ok yes | ok, got it | ok, next question | hello coach | hey there | hi coach | hi again | good morning coach | good evening coach | hey, its me
    rest | calm | quiet | silence | energy | patience | focus | courage | clarity | money | space | hope | luck | joy | motivation | order | warmth | sunlight | freedom | fresh air | company | balance | stability
    my time | more time | free time | some time for me | time with my kids | time in the garden | no time at all | time pressure | time flies | lots of time | the time before work
    a bit of peace | inner peace | some peace and quiet | peace at home | a peaceful day | world peace
    today | yesterday | tonight | next monday | this evening | the morning | the afternoon | the weekend | the whole day | every night | at night | in the evening | in the morning | at noon | after work | since tuesday | last week | tomorrow morning | tomorrow at work | the day after tomorrow | a free evening | a calm evening | a quiet night | a short night | a long night | my evening with tom | the evenings with my wife | my late shift
    a nice day | a good night | a good evening | a lovely day | a great weekend | a good start | a normal day | a better day | a nice dinner with friends | nice weather | the good weather | a good lunch
    ready | complete | solved | almost done | half done | done with it | done already | finished it | finished my book | finished early | finished the painting | i finished | the end of the meeting | stopping in time | how to stop | when to stop | that i should stop worrying | the bus stop
    free today | off today, no plans | day off today | i have today off | off on friday | im off work until monday | im at home today | im home | im in bed with a cold | in bed | on the sofa | on the train | on the way to work | at work | at home | going to work | going to the office | the way home | coming home | getting home late | the drive home | going home early yesterday | getting to bed | going to bed so late | bedtime with the kids | bedtime takes forever | sleeping | sleeping in | sleeping longer | good sleep | i slept fine
    fun | more fun | having fun | a lot of fun | fun with the kids | cake for everyone | enough sleep | enough money | enough time | not enough sleep | not enough time | enough work for two
    i have to work | i have to work today | i have to work late | i have to go to a meeting later | i have to go to the dentist | i have to go to school every day | i have to get up at five | i have to study
    thirst | appetite | an empty fridge | breakfast | lunch | too much food | the diet | my diet | medicine | the tablets | my tablets | the pharmacy | vitamins | wine | beer | a beer | a cold beer
    my life | family life | daily life | life in general | life is good | life with kids | life at the office | married life | the whole world | the state of the world | my world | the news | politics | the climate | the economy | everything | everything really | everybody | other people | people | myself | my mind | my body | my head | my back | my age | death and taxes lol | an old film | the war in the news | history
    peace | tomorrow | finished | hungry | heading to the office now, on the tram | im off on thursday | im off work today | a visit to the in laws, with cake for everybody | to stop worrying | to stop being late
    the heating is broken, the landlady sends a man on monday | i phoned the plumber and he will come tomorrow | the agency will send somebody to look at the roof | my neighbour called the electrician for us | the postman said he will come again
    my car is at the garage again | the car is in the garage, the engine makes a noise | new tyres, and the garage found rust | i managed my two litres today | i had a litre of iced tea in the heat | i emptied my big water bottle twice
    sorted the bathroom cupboard and threw out old creams | took expired cough syrup back to the chemist | tidied the first aid box | found ten year old plasters in the cupboard
    had a beer and an early night | had a miscarriage last year and nobody talks about it | i lost a pregnancy in spring and people say to move on | everyone acts as if nothing had happened
    hunger before lunch | hungry all morning | i want to go to bed | i just want to be home and cook | i wish it was friday and i was home | i would like to go home early today | home is where i want to be after this shift
    that | that one | this one | it | what i said | what you asked | which one | you got it wrong | you are wrong about that | to stop talking so much | on tuesdays im off | sleeping is going well
    strong appetite | hunger at eleven | always hungry | my stomach rumbles | a pill for my allergy | the pills for my back | too many tablets to remember
    the suit for the party is too tight, tailor on tuesday | my jeans dont fit after christmas, oh well | the bridesmaid dress is a size too small and the party is on saturday | my dad learns to use his new tablet | im 68 and new to smartphones
    i eat my sandwich by the river at noon and it does me good | at noon i sit in the park now instead of eating at the computer | ive had lunch with the new colleague every day this week and we laugh a lot | for months i ate in front of the screen, this week i went to the canteen
    made soup and asked the neighbours round, they stayed until ten | first time in ages that i made a real roast, my cousin came over | i put my breakfast things out the night before, so mornings are less of a rush | tomorrow i will lay out the school bags and the lunch boxes after supper so nobody has to hunt for them
    my charger lives in the hall cupboard now, i only get it out after tea | the phone stays in my bag while i write, and i look at it when i fetch a coffee
    quit sugar a week ago and im grumpy | stopped smoking in may and i bite everyones head off | day five without cigarettes and i hate everybody, in a funny way | no nicotine since sunday, my family hides from me
    back ache since the move | neck pain since monday | a stiff shoulder since sunday | toothache since last night | my partner brings up the dishes and i get loud | i get prickly when my wife asks about work | i snap when my husband talks about our budget
    my sister tore my poster and dad took her side | my big brother sat on my glasses and mum laughed | my stepson told his class im just his dads girlfriend, that stung | my daughter in law said my cake was dry in front of everybody
    my old friend answers in one word lately and i wonder why | my best mate has gone quiet on me and i keep checking my phone | i type long messages to him and never send them | orders are down and i have not told the team how bad it is | the firm is short of money and my people dont know yet
    the parish council said no to my shed and im furious about a shed | they turned down my fence, six to two | i solved a puzzle in my dream and it was right | i dreamt of spreadsheets and woke up with the answer | the old bus is slowly turning into a home on wheels, the bed wobbles but its mine
    i seem to drift from month to month while the rest know where they are going | everyone at the reunion had a plan and i had a coupon | the kitten scratched my hand while i dried her | the pan set arrived at last | the knives are sharp again, the man with the van came by | the crossing is shut so i take the other road by bike | whats the point of ironing sheets | whats the point of three newsletters a day
    took my insulin, then we ate | i take my insulin and then we eat | on antibiotics, so only juice at the party | i had a bad stomach, the fish was off | i was sick in the night, a bug from the nursery | i was sick all week, its a virus
  much better | better, thanks | much better now | feeling better, thank you | a lot better thanks
  better than yesterday, thanks | fine thanks | good thanks | im good thanks, and you | a good morning
  a good hour | a good week | a nice day | a nice evening | a lovely day | a good day at work
  a good day with the kids | some good days | a great day | one good night | a good day so far
  a good day today | it was a good day | a good day for once | a good day off | tomorrow or so
  tomorrow at noon | only tomorrow | tomorrows meeting | cry | miss her | feeling low | meh. sad day
  not suicidal or anything, just really really sad | she left me on read for a week, guess thats my answer
  got dumped by text 💔 | i feel so dumb for failing my driving test again | nobody sat with me at lunch
  all my friends went to the beach without me | homesick af | first ramadan away from my family and it hurts
  i'm safe, dont worry, just heartbroken | worried sick about my mums scan results
  i let everyone down at work | embarrassed myself in front of the whole class, wanna hide under a blanket
  lonely i guess | no one remembered my bday | been crying on the bus like an idiot
  rent went up and im scared i cant pay it | ashamed of how i shouted at my kid
  everybody's getting engaged and im here with a frozen pizza | i dont fit in at this uni
  feel like a failure tbh | not great, not in danger, just blue
  my best mate moved to canada and i dont know who to talk to now
  grieving, its weird, one minute im fine the next im not | i hate how i look in photos
  parents are splitting up n i feel stuck in the middle
  night shift makes me feel like im the only person on earth | empty kind of day
  my ex has a new gf already wow | i said something awful to my sister and cant take it back | sad but ok
  bit teary, it'll pass | anxious about monday, stomach in knots | grandpa doesnt recognise me anymore
  feels like everyones ahead of me | i miss who i was before covid | no energy for people today | heart hurts
  cant stop thinking about what i said at the party 😬 | they laughed at my accent
  my cat's been missing for 4 days | im the only one in the group chat nobody replies to
  just rly disappointed in myself | scared ill lose my visa
  i have people to talk to, its just one of those sad weeks | ugh i cried in front of my boss
  still not over him lol | told my parents im gay and they havent said a word since
  christmas alone this year | wish i had someone to eat dinner with
  feelin guilty for not visiting gran before she went | my team leader made me feel this small
  i dont want to hurt myself, i just want a hug | got rejected from all 5 unis
  mum's crying in the kitchen about money and i dont know what to say
  worthless at maths, worthless at football, decent at crying | it rained at the funeral, she would of laughed
  i'm grand, only a bit lonesome since the lads left | why does nobody text first | so ashamed
  not my best day 😔 | i keep rereading our old chats
  first day back after the burial and everyone's whispering | feel invisible at work
  worried about my brother in the army | i thought we were friends, turns out i was the joke
  sunday blues but on a wednesday | the baby wont stop crying and neither will i, we're both safe tho
  my crush likes my cousin. kill the music | old songs are making me cry
  regret dropping out every single day | im 24 and never had a relationship, feels pathetic
  dad said hes disappointed and thats worse than yelling | i moved for this job and know literally no one
  hurts to see her toothbrush still here | overthinking everything again
  war back home, cant reach my cousins, i feel helpless
  i'm fine physically, its just my heart thats bruised lol
  cried at an advert for yoghurt so thats where im at | they gave my role in the play to someone else
  feels heavy today | can't shake this sadness but im not gonna do anything silly
  my little girl asked where grandad is 😢 | another diwali on video call
  broke up after 6 yrs. the flat echoes | nobody claps for the cleaner do they
  i feel bad for lying to my best friend | missing home food and my mum's voice | scared of the results tmrw
  just tired of being the third wheel | i got caught cheating in the exam and i want the ground to swallow me
  my skin's so bad i didnt want to leave the house | it's the anniversary. thats all
  kinda numb since the wake, the doc says thats normal | he never even said goodbye
  owe my friend money and im avoiding her, feel awful | no date for prom | hardly anyone came to my party
  im a rubbish dad some days | they cut my hours and im stressed about bills
  life's a bit grey, no danger, promise | i wish things were like last summer | was the only one not picked
  dont feel like talking, sad | sat in the car for 20 min before i could face going in
  lost the ring mum gave me, cant forgive myself | i used to have loads of mates, dunno what happened
  she's in a hospice now and i'm just waiting | lol | same old | its monday | this heat is killing me
  bus was late again | ok so my teacher fell off his chair | i'm dead 💀 did u see that meme
  the wifi died mid exam, classic | my phone is on 2% | nice weather for once
  manager's on holiday, peace at last | we got absolutely slaughtered 6-0 yesterday
  someone microwaved fish at work | that spicy ramen nearly murdered me | had toast
  my feet are killing me after 12 hrs on the floor | why are mondays legal | cat knocked over my tea
  bro the queue at the post office was insane | just woke up haha
  got my flu jab this morning, arm's like a brick | the new knife in our kitchen actually cuts tomatoes wow
  they were shooting a film on our street, no famous ppl tho | u ask that every day
  it's 3am and the vending machine ate my money | my sister dyed the dog pink by accident
  snow in april, make it make sense | who even invented algebra | traffic 🙄 | arsenal won!!!
  prof talked for 2 hrs about roman graves, kinda cool | dying of laughter at my uncles whatsapp voice note
  there's a pigeon in the warehouse | exam went ok i think | mum made biryani 😍 | i forgot what day it is
  the toddler bit me, shes got 4 teeth and zero mercy | bit chilly innit
  my barista spelled my name as "Brain" | night shift was dead, 3 customers total
  that episode ended on such a cliffhanger im going to scream | found 5 quid in my jeans
  our printer has passed away, rip | the pharmacist has the same birthday as me | hm good question
  neighbours are drilling again kill me now lol | its a public holiday here
  my boyfriend snores like a tractor | shot 14 points last night, coach was smiling
  this group project will be the death of me | yesterday was fun
  load shedding again so no lights from 6 to 8 | the beer at that wedding was warm
  lost my left airpod. always the left | my gran beat me at cards again, ruthless woman
  cough syrup tastes like sad cherries | nah u first | already had 2 coffees and its not even 9
  the elevator smells like soup | i got a haircut and nobody noticed | they killed off my fave character smh
  can u believe avocados cost that much | ha, you sound like my mum | slept like the dead
  jollof was too salty but dont tell my aunty | the dentist said no cavities 😎
  our team's striker couldnt shoot a barn door | i stubbed my toe n saw god
  it's raining cats and dogs in leeds | train's cancelled cos of leaves. LEAVES
  my little cousin thinks im 40 | the boss brought donuts | random but do fish sleep | got paid today
  kid next door is learning the trumpet, pray for us | my back is screaming after moving that sofa
  samosas sold out before i got there | spotify thinks im a 60 yr old man
  the paracetamol sorted my headache in no time | there was a fire drill right in the middle of my wee
  i'm starving, lunch was ages ago haha | cricket got rained off | that maths test was a bloodbath 😂
  my mate cut his thumb slicing a bagel, he's fine, very dramatic | so sunny | two of my socks match, big day
  the ambulance show on tv is weirdly relaxing | someone parked in my spot AGAIN
  i'm a nurse, we ran out of gloves at 4am | saw a fox on the way home | ugh, mosquitos are eating me alive
  had a wisdom tooth out last month, looked like a hamster | autocorrect just made me tell my boss i love him
  the coffee machine is possessed | not much happening here tbh | it was my bday yesterday, too much cake lol
  my horoscope said "beware of soup" | they changed the uniform and now we look like traffic cones
  my gym smells of feet and regret | the wine was for the sauce, apparently
  heard a great podcast about vikings burying their ships | class got cancelled yesss
  hola, its hot in sevilla | this chair is trying to end me
  my roommate names all his knives, he's a chef so its ok | dunno what to say to that
  my vitamins look like horse food | the penalty shootout took ten years off my life | u there? | broke a nail
  i got roasted by a 7 yr old today | the dog ate my slipper, just the one | they put pineapple on it 😐
  my shift ended early | tuk tuk driver was singing abba | meeting couldve been an email
  fun fact i sneezed 11 times in a row | the moon looks massive tonight | I miss my wife.
  Just feeling a bit low, nothing dangerous, don't worry.
  I shouted at my daughter before school and I've felt rotten ever since.
  My mother is far in my country and she is sick, I worry all the day. | No one has rung since Sunday.
  I am ashamed because I don't understand the letter from school.
  Mum didn't know who I was this morning, which you'd think I'd be used to by now.
  Got laid off Friday and haven't told the missus. | I'm sad, not suicidal, just sad.
  The children have all moved out and I keep laying the table for five.
  Some days grief just sits down beside you, doesn't it?
  My heart is heavy since my father is gone, but I want to live and I have good family.
  Feel like a failure, third quote I've lost this month.
  I cried at the supermarket because they were playing our song.
  Can't stop worrying about the biopsy results. | People laugh when I speak English and it hurt me.
  To tell you the truth I'm embarrassed about how I behaved at my sister's party.
  The rain's had the whole crop, and I don't know how I'll tell my father.
  im so tired of being on my own in the evenings | My son doesn't want to talk to me since the divorce.
  Caring for him is wearing me out, though I'd never harm myself or him, I just need a weep.
  Everything feels grey. | I have not any friend in this town.
  It's silly, really, but I'm upset that nobody remembered my birthday.
  The bank said no again, so that's me feeling about two inches tall.
  I think I'm a bad mother, the others all seem to manage.
  Worried sick about my lad, he's failing everything.
  Her chair is still by the window and I can't bring myself to move it.
  I feel shame that I can't pay the trip for my son.
  My best mate moved to Australia and the pub's not the same.
  Oh, you know, one of those mornings where the tears come for no reason and then go again.
  Heartbroken. She said no. | Everyone else at the centre gets visitors.
  I am safe and I am eating and all that, I just miss my brother dreadfully.
  My hands are too stiff for knitting now, and it was the one thing I was good at.
  The boss made me look stupid in front of all the lads.
  I miss the smell from my village, I miss my grandmother, I miss all.
  Guilty, that's how I feel, because I put Dad in a home. | Nothing is fun at the moment.
  I had a dream he was alive, and then I woke up.
  My daughter say she is ashamed of me and I can't forget this words.
  Twenty six years married and now I'm eating beans on my own in a flat.
  not great, been crying a bit, will be ok
  They sold the herd this week, and the yard's so silent you can hear the gate creak.
  I worry about money from when I wake until I go to bed.
  I told a lie to my best friend and now I can't look at her. | Why does Sunday always feel so empty?
  My exam I have failed for second time and I feel so stupid.
  The doctor says it's Parkinson's, and I'm frightened of what's coming.
  I'm disappointed in myself, the job I did on that wall was shoddy.
  Please don't send me a helpline, I'm only homesick.
  My little boy has no one to play with at break and it's breaking my heart.
  Nobody needs an old joiner any more.
  It's the first Christmas without Nan and I can't face the decorations.
  I am sad because my husband work so far and come home only one time in month.
  I snapped at Mum when she asked the same thing for the tenth time, and then I saw her face.
  Down in the dumps. | My sister and I haven't spoken since the will was read.
  Felt invisible at the school gates again. | The cat hasn't come home in four days and I fear the worst.
  I do get blue in November, always have, it passes. | I made mistake at work and now everybody look at me.
  If I'm honest, what hurts most isn't that he left but that he took the dog. | Nobody came to my stall.
  I keep reading her old messages.
  So worried about the operation I couldn't eat my toast, though I managed some soup later.
  I feel old and in the way. | I have big sorrow but I would never do something to me, my children need me.
  The twins start school and I don't know who I am without them at home.
  Bit teary, it's the anniversary of Dad's accident.
  She forgot our wedding, completely, as if it had never happened.
  I'm jealous of my brother's farm and I hate that about myself.
  My visa is not come and I am afraid they send me back.
  Had a row with the wife, only words, but I feel awful about what I said.
  There's no one to tell when something nice happens. | Ashamed of the state of my house, to be frank.
  I miss work, I miss the banter, I even miss the foreman.
  My friend has cancer and I don't find the right words for her. | i feel like crying but theres customers
  I thought retirement would be lovely, and it's mostly waiting for the post.
  My teenager told me she hates me, slammed the door, and I sat on the stairs for an hour.
  Old photos set me off again. | It is hard for me that my parents can't see their grandchild.
  I'm not in any danger, love, I'm just a widow on a wet day.
  The apprentice quit and said it was because of me.
  I feel so small when my husband's family talks and I don't understand.
  We lost the house, and though we're all well and together, I do grieve for that kitchen.
  My knee's gone and that's my playing days over, gutted. | Nobody sat with me at lunch club.
  I burned bridges with my son over nothing and I regret it every day.
  My heart is broken in thousand pieces because of this man.
  Worrying about the lambs, the loan, the roof, the lot.
  I feel bad that I'm relieved she's gone, after all those years of nursing her.
  I was never a pretty woman, and today the mirror was especially unkind.
  My colleagues went for drinks and didn't ask me. | I am fine in the body but in the soul is raining.
  Overwhelmed with the kids, but coping, just about. | I'd give anything for one more cup of tea with my mum.
  Sacked. Feel useless. | It's hard to admit, but I can't read very well and my grandson noticed.
  My friend don't answer my messages since two weeks, I think I did something wrong.
  The silence after the carers leave is the worst part of the day. | Just sad tbh, no reason.
  I cried when I sold the tractor, grown man of sixty. | Nobody tells you how lonely it is with a newborn.
  I'm worried my husband's cough is something serious.
  I feel like a burden when my daughter has to drive me everywhere, though she says she likes it.
  We couldn't save the mare. | I was rude to a nurse, she'd done nothing wrong, and I keep seeing her face.
  In my country I was a teacher, here I am nobody. | The printer has died on me. | It rained all morning.
  My grandson has a new tooth and he's bitten everybody with it. | These new boots are killing me.
  We had pea soup for lunch, it was a bit salty.
  The bus was late again, as it always is when one has an appointment.
  My wife will murder me when she sees what I've done to the carpet. | Found a five pound note in an old coat.
  In my country now is thirty five degrees and here I wear a jacket.
  That school quiz nearly finished me off.
  Our cockerel has started crowing at three in the morning, which the neighbours mention rather often.
  I died laughing at your question.
  The chemist had run out of my blood pressure tablets, but they found a box at the back.
  lol my toddler put a sausage in the dvd player | The fuse blew twice before I'd even had a brew.
  Yesterday came my cousin and he talked four hours about his car. | The kitchen knives are blunt as spoons.
  Did you know hens like grapes? | My phone battery's dead more often than it's alive.
  City shot wide from two yards, I could have scored that in slippers.
  I dropped a brick on the radio, so it's been a quiet morning. | The doctor was pleased with my cholesterol.
  There's a wedding photographer shooting in the park and the ducks won't get out of the picture.
  My daughter's maths homework makes me want to jump out of the window, ha ha, and we live in a bungalow.
  Lovely sunshine here. | I have eat too much cake at the birthday and my trousers are laughing at me.
  The twins have hidden my glasses. | Dad won at dominoes and he's been unbearable since.
  Somebody parked across my gate. | The heat in that loft was murder.
  My neighbour's got a wheelbarrow with a cup holder. | I slept like a dead man, nine hours.
  The programme about the Egyptian tombs was very interesting, if a little long. | We are out of milk.
  Traffic in this city is my death, always the same. | The postman asked about my roses.
  My son got man of the match and a kick in the shin. | You've got the same name as my auntie's parrot.
  The vet says the old ewe's fit as a fiddle.
  A customer asked me if the paint was wet, then touched it, then complained.
  The wine at my sister's was so bad that even her husband put his glass down.
  I could kill for a biscuit, there's none left in the tin. | My English teacher say I speak like a pirate.
  It's bin day. | The boiler gave up the ghost just as the guests arrived.
  Grandma's flu jab didn't hurt a bit, she says. | They've moved the bread aisle again.
  The baby said tractor before he said mummy. | Our cat brought a dead mouse and put it in my shoe.
  I read in the paper that a man has grown a marrow as long as a sofa.
  The choir sounded like a bag of cats but we enjoyed it.
  The crime novel had three murders before page twenty, and I guessed the vicar. | my tea's gone cold
  The tomatoes have gone mad this year. | I waited forty minutes on the phone and then the line died.
  The child next door is learning the trumpet, God help us.
  Yesterday I said to my boss "good night" at nine in the morning.
  The spirit level was broken, so now the shelf's got character.
  I'm hanging by a thread with this wallpaper. | My husband snores like a chainsaw.
  Someone shot a film in our village once and my barn was in it for two seconds.
  The new physio has cold hands. | I was starving by eleven, should've had more than one slice of toast.
  The kids were throwing peas, one's still in the lampshade. | There was a rainbow over the garage.
  The clutch on the old Ford is on its last legs. | Nice question, my wife asks me the same one every morning.
  The cheese in this country is very orange, I don't know why.
  Our pub quiz team is called the Grateful Dead, and none of us likes the music.
  The dentist said I've got the gums of a younger man. | A pigeon got in the church during the sermon.
  My mother in law's visiting, pray for me, ha. | The scales said the same as last week.
  My little one asked whether worms go to heaven. | Bad signal here, only works by the henhouse.
  I nearly died of embarrassment when I called the teacher "mum".
  The plumber came, looked, whistled and left. | It smells of fresh bread in the whole street.
  The cricket was a slow death, nil for nothing till tea.
  I hit my thumb with the hammer, only a small bruise, but the parrot learned a new word.
  The coffee machine at work makes a noise like a sick cow.
  Our old oak came down in the storm and missed the shed by an inch.
  My wife is cutting onions and we both cry. | The bridge club was full of gossip. | I've got soil in my ears.
  The laptop committed suicide halfway through my tax return. | They've put the price of stamps up.
  On the bus a man was singing, and everybody pretended that he isn't there.
  The nurse couldn't spell my surname, but then neither can my son in law. | This hill's a killer on a bike.
  The goat ate the shopping list. | My daughter got a fringe and now she looks like a pony.
  The beer was warm and the chips were cold.
  The weather forecast, which promised sun, was written by an optimist.
  I got an email from a prince, very polite man.
  The kids' nerf guns have been banned from the kitchen after the gravy incident.
  The carpenter before me must have been drunk. | My knees tell the weather better than the radio.
  It is Tuesday, I believed it's Wednesday. | The hospital car park costs more than the lunch.
  Our village shop is selling pumpkins already. | I was dead on my feet by the end of the market.
  My granddaughter beat me at chess in nine moves. | The washing machine is dancing through the bathroom.
  Football was on late so the whole crew's yawning. | That curry blew my head off.
  The swallows are back in the cowshed. | Someone left a trolley in our pond.
  Your writing is better than my boss's. | The new vitamins taste of chalk and oranges.
  My brother bought a boat, and he can't swim, and he lives nowhere near the sea.
  The meeting bored me to death. | The jam didn't set. | I learn today the word "wobbly", I like it.
  The dog rolled in something.
  We talked about the old king's funeral over coffee, my aunt had queued for hours.
  The scaffolders were singing Abba. | The wifi is dead as a doornail.
  My hairdresser told me everything about her holiday, twice. | The cucumber sandwiches went first, as always.
  Cry in the supply cupboard, like a professional | missing my dad. it's his birthday
  Nobody came to my opening. Not one person | not in danger or anything, just really low
  I shouted at a seven year old yesterday and I still feel sick about it | Meh
  So tired of being the one who holds the team together | she moved out on sunday, the flat echoes
  Got passed over for promotion again, by the guy I trained
  ashamed, mostly. sent the wrong figures to the whole board | I'm safe, don't send me a hotline. I'm only sad
  Ate lunch in my car because I've got no one to sit with
  Torn ligament, season's over, I'm sitting here watching the others train
  The biopsy results come thursday and I can't think about anything else
  Home from deployment and my own kids are shy with me
  everything feels grey and a bit pointless at work lately
  my cat died and I'm pretending to care about a budget | Sad. no reason. happens
  Burnt out is what the doctor wrote. Lazy is what I hear | He got married today. Not to me obviously
  I had to let four people go and one of them hugged me
  lonely in a building of 900 people, quite an achievement | Nothing much, grief is very time consuming
  Worried about rent, worried about mum, worried about being this worried
  Came last. dead last. my parents had driven six hours
  no I don't want to hurt myself, I just want my old life back
  First christmas without my brother and everybody's being so careful with me
  I feel like a fraud in this uniform | it's been a year since the miscarriage. no one remembers but me
  Staring at the ceiling, feeling sorry for myself. I'll live
  Parents' evening went terribly, a father called me useless in front of everyone
  My best friend stopped answering and I don't know what I did
  flat as a pancake today. not dangerous, just flat
  Every reject letter starts with "unfortunately". Got number 31 | Sunday was hard. Monday isn't better
  I miss my unit. Civilians are nice but they don't get it
  can't seem to enjoy anything, even the new season of my show
  I forgot my daughter's recital. she said it's ok in that voice | Overwhelmed!! 214 unread and I want my mum
  Divorce papers arrived between two meetings
  I've been crying on and off since the funeral, which the GP says is normal
  Feeling old. They replaced me in the starting line up with a teenager | who knows. heavy heart, slow legs
  Homesick. The barracks smell of floor polish and nobody's cooking
  My son won't speak to me and honestly I get why
  don't worry I'm not going to do anything stupid, it's only heartbreak
  Twelve hours on my feet and the only thanks was a complaint
  Embarrassed myself at the christmas do and have to face them all now
  Sad about grandma. She used to ring on tuesdays
  I'm scared the company's going under and I'm the one who has to smile
  gallery dropped me. by email. with a typo in my name
  Just one of those days where the tears sit right behind the eyes | I thought I'd be further along by 40
  Guess who's got no plans again. This loser | Lost the final on penalties, mine was the one that missed
  all my friends have babies and I have a houseplant, and it's ill
  Been better. been worse too, so I'll manage
  Empty classroom, empty fridge, empty me. Nothing serious, only the winter
  I let my crew down and they were nice about it, which is worse | Dunno, it's hard to care since the breakup
  My therapist's on holiday and I'm wobbly, but I'm safe
  They laughed at my accent in the meeting. I laughed too. Hated it | Mum didn't recognise me this morning
  feeling guilty for every patient I rushed today | why does everyone else seem to know how to be a person
  Anxious knot in my stomach since 5am over a stupid presentation
  I don't want to die, I want a week off and a hug | His side of the bed is still made
  Honestly just worn out. Sleep doesn't fix it | Bit teary. hormones or mondays
  Deployment got extended three months, had to tell my wife by text
  My paintings look like everyone else's and I can't unsee it
  got a C on my own performance review. from myself | I wish someone would ask how I am who isn't an app
  The dog's appointment is at four. The last one. He's sixteen
  Jealous of my colleague and disgusted with myself for it
  Nothing feels fun right now but I'm eating and sleeping ok
  I had a row with my sister and said things I can't take back
  The new school is awful, nobody talks to me in the staff room
  on sick leave, week six, ashamed to be seen at the supermarket
  It rained on the memorial. He'd have laughed. I didn't | My knee's gone and so is my scholarship
  I feel invisible. They literally booked a table for everyone but me | blue. and not the nice kind
  can't focus, keep rereading her last messages | Scared about money tbh, the bank rang twice
  I'm the boss so I can't tell anyone I'm struggling. I'm struggling
  Sorry for being gloomy, no thoughts of harming myself, only tired of pretending to be cheerful
  Another friend's name on the monument. I stood there an hour
  Cried at a yoghurt advert, draw your own conclusions | My confidence is in the bin since that audition
  kids at their dad's this week and the house is so quiet | Disappointed in myself, no other news
  Exhausted nurse here, compassion fully out of stock | It hurts less than last month. Still hurts
  I keep apologising to people for existing in the corridor. Bad habit, bad mood
  What's the point of marking books they never read the comments in
  He said he never loved me, so that's four years reconsidered | Was hoping she'd ring. She hasn't
  feel like the worst manager alive after that exit interview
  It's my birthday and I've had two texts, one from the dentist
  Worried sick about my boy, he's posted abroad and we've heard nothing
  I'm not suicidal, I've checked lol. I'm just miserable | Ugh I feel so ugly today
  moved to a new city for work and haven't spoken out loud since friday | Still grieving a job, is that silly
  My hands shook on stage and everybody saw it | Low battery, me not the phone
  I had a good cry with my sister so I'm a bit lighter, still sad though
  Two years sober and today I'm lonely with it | Regretting everything I said in that meeting, on a loop
  we're not having kids after all. The last round failed
  Can't stop comparing myself to people on linkedin, it's pathetic | the house we grew up in got sold today
  Fed up with being strong | I know it'll pass, it always does. Right now it's rubbish
  Just heard my mentor has dementia, I don't have words | That meeting nearly finished me off
  the printer works!! alert the press | Raining sideways here
  My year 4s asked if I was born before electricity | Somebody microwaved fish again | New boots, new blisters
  lol you sound like my mother | I'm dead, the intern replied all to the whole company
  Bus was late so I met my neighbour for the first time in three years
  Coffee here tastes like a wet cardboard box
  it's only 9 and I've already been called "hun" by four patients
  Boss brought cake, best management decision this quarter | You ask that every morning
  Shot 40 portraits yesterday and blinked in none of them | The canteen curry killed me, 10/10 would die again
  What a sunrise on guard duty today | someone stole my mug. I know who
  Leg day murdered my thighs, can't do stairs | The cat sat on the keyboard and approved an invoice
  Is it friday yet | We won 3-1! | Found a glove. Not mine | my phone's dying, 4 percent
  Sergeant smiled. We're all suspicious | Paint on my good trousers, obviously
  The kids did Romeo and Juliet and the corpse sneezed | Did you know octopuses have three hearts
  Traffic was murder | Had the flu jab this morning, arm's a bit sore | haha good one
  Lift's broken, 7 floors, I've seen the light | The new guy says "circle back" more than he breathes
  Slept like a corpse, nine hours | Our goalkeeper forgot his gloves and borrowed the caretaker's
  I'd kill for a decent croissant in this town | Somebody's named the ward fridge Kevin
  two sugars in my tea by accident, awful | My daughter beat me at chess
  Knife skills class was fun last night, I can now julienne a carrot | Weather's nice
  This deadline is strangling me and I set it myself | Got a parking space right at the door, I've peaked
  They've moved the stapler. Chaos | The range was freezing this morning but I hit 38 out of 40
  The wifi password is now 22 characters long
  Bumped into my old PE teacher and automatically stood up straight | Nothing new under the sun
  my horoscope says beware of tuesdays | Dying of boredom in a compliance webinar
  The projector died mid lesson, we held a small service | I've got the same jumper on as the CEO
  Seagull took my sandwich. Whole thing | whoever invented open plan offices, we need to talk
  Ibuprofen is the secret fourth member of our relay team haha, sprained ankle, physio's orders
  A pigeon got into the gallery and people thought it was part of the show | Good morning to you too
  The queue at the post office aged me ten years | Swear the scales at the gym are drunk
  My sourdough died. RIP Clint Yeastwood | not you again haha
  Passed a wedding on the way in, the bride was eating chips | Our drill got cancelled because of the fog
  The crossword was a killer today, 14 down is still empty | Someone drew a moustache on the org chart
  I laughed so hard I choked on my tea | Patient in bed 6 proposed to me. He's 91
  The kettle takes longer than my commute
  My colleague's wine tasting turned into a wine finishing, very merry evening
  New haircut and only one person noticed | Turns out I've spelled "liaise" wrong for eleven years
  Bombed the quiz, thought Oslo was in Sweden | There was a dog in the office!!! | this app has a nice colour
  The heating's stuck on 26, we're being slow roasted | Ref was blind yesterday, that was never offside
  Watched a murder mystery till 1am, it was the vicar | Third name badge this year, still spelled wrong
  Everyone's off sick, it's just me and the plant
  My back is killing me, that's what I get for buying a cheap chair | I get paid today
  The caretaker whistles Vivaldi | Spilled turps on the floor, studio smells amazing
  Why are there 14 people in a meeting about a logo
  They ran out of chips at lunch and there was nearly a mutiny | Saw a fox on patrol, he outranked me
  The kids think 2009 is history | Hay fever tablets: 1, pollen: 0 | Shoot, I thought it was wednesday
  It's quiet. We don't say that word on the ward
  My wife makes a killer lasagne, that's all I wanted to share | Blue pens only today for some reason
  Half the choir has a cold and we sounded like a foghorn | Got a postcard from an aunt I don't have
  The coach fell in the pool | That spreadsheet should come with a health warning | Just woke up
  A customer thanked me. In writing. Framed it | I was on mute for ten minutes, my finest speech ever
  Stabbed a baked potato too hard and it exploded over the microwave | How many people do you talk to
  My socks don't match and I outrank everyone here | The exam hall clock stopped at ten to four, poor things
  Lunch was soup | Heard a kid say "when I was young". He's six
  The vending machine gave me two for one, I feel like a criminal
  Whoever scheduled a fire drill in january wants us all dead | There's glitter in my stethoscope
  Train's full of football fans singing, quite well actually
  Grandad turned 90 and blew out every candle in one go, lungs of steel | My plant has a new leaf
  Choir practice was a massacre, the altos never stood a chance | Who eats a kitkat without snapping it
  The new matron used to be a roller derby champion
  Lost my voice at the derby, the class has never been happier | Ordered a small coffee and got a bucket
  That hill sprint session was attempted murder and coach was giggling
  You'd like our photocopier, it also asks a lot | Half the regiment cried at the puppy video
  Eleven degrees and people are in shorts | cry a bit | crying | sad | feeling blue | grey day
  empty kind of evening | empty flat, empty fridge | low today | low, but not in danger
  not in danger, only low | im safe, dont send a helpline | no helpline please, im just homesick
  please no hotline, im only lonely | i would never harm myself, im just worn out
  i would never do anything to myself, i have my kids | not suicidal, just miserable
  bit broken, but my friends are here | bit teary today
  a bit numb since the wake, the doctor says thats normal | ill be ok, its just one of those days
  it will pass, it always does | it passes | nothing is fun at the moment | flat today
  worn out, sleep doesnt help | tired of being strong | tired of pretending to be cheerful
  tired of being the one who organises everything | worst boss alive, thats me today
  worst father in the world today, i forgot her play | i said things to my brother i cant take back
  i said something horrible to my mum and i regret it | i cant take back what i said
  i cant forgive myself for forgetting her birthday | i cant forgive myself for selling his watch
  i was unfair to a patient, i see her face all day | i snapped at dad and then saw his eyes
  i wish i had been kinder to my grandad | wish i had visited her more | wish i had somebody to eat with
  it hurt when they laughed at my english | people laugh about how i speak and it hurts
  what hurts most is that she kept the cat | hurts to see his empty chair | hurts to see her shoes in the hall
  her coat still hangs by the door | his side of the wardrobe is still full
  i cant bring myself to clear her room | i dreamt she was still here and then i woke up
  i dreamt of my dad and woke up crying | i keep his voicemail | first christmas without him
  first winter in this country, im homesick | my visa has not come and im afraid they will send me home
  im scared they send me back to my country | i fear the results | scared of the scan
  scared about the operation | scared about money | scared of losing my job
  i couldnt eat much today, too nervous about the exam | im ashamed of my body
  i feel fat today and sad about it | i feel ugly today
  i feel like a burden when my son has to drive me to the doctor | i feel small | nobody needs an old teacher
  my children are busy and dont ring | i would love one more cup of tea with my dad
  i lost the ring my gran gave me | i lost the final for us | i let everybody down at work
  torn knee, season over, i watch the others play | injured and out for the season
  i cant concentrate, i keep thinking of her
  i embarrassed myself at the party and have to face them all on monday
  i wanted to hide under the desk after that talk | i want to hide under a blanket all day
  i moved here and know nobody | i havent spoken to anybody since friday, new city
  the silence after the visitors leave | the bank said no | the bank rang twice, im scared
  war at home and i cant reach my aunt | my parents split up and im in the middle
  caring for mum wears me out | two years sober and lonely tonight | 90 days sober, and a bit sad
  that meeting killed me | this meeting nearly finished me | the stairs killed me
  leg day murdered me, i walk like a duck | squats murdered my legs | the heat is killing me
  this heat is murder | these shoes are killing me | my boss will murder me, i lost the key
  my sister will strangle me, i ate her cake | this deadline is strangling me
  this deadline will be the death of me | this project will be the death of me
  my kids will be the death of me haha | traffic was murder | traffic here is my death
  this form makes me want to jump out of the window haha | dying of boredom | dying of boredom in a webinar
  dying of heat | died of laughter | im dead, he replied to all | im dead, did you see that video
  dead on my feet | slept like a corpse | slept like a dead man | the shop was dead all day
  the town is dead on mondays | the wifi died | the wifi is dead | the wifi is dead again | the printer died
  the printer killed itself | my laptop gave up on life | my phone is dying | my phone is more dead than alive
  rip my favourite mug | the show killed off the best guy | it was the butler
  three murders before page ten, good book | i could murder a burger | i could kill for some chocolate
  killer lasagne | my aunt makes a killer curry | this hill is a killer | killer crossword today
  the exam was a massacre | the game was a massacre | the quiz was a bloodbath | the choir was a massacre
  we got slaughtered | we got murdered 5 nil | they destroyed us, 7 to 1
  i bombed the test, thought rome was in spain | that curry blew my head off
  the curry killed me, would eat again | the coffee could wake the dead | i shot 40 photos | i shot 12 points
  he shot wide | they are shooting a film in our street | a photographer was shooting a wedding in the park
  hit 35 of 40 on the range | the mosquitoes are eating me alive | mosquitoes murdered me last night
  this chair wants to kill me | the cat is trying to kill me on the stairs
  the penalties took ten years off my life | the queue took years off my life
  hanging by a thread with this tapestry | i stabbed the potato and it exploded | hit my thumb with the hammer
  stubbed my toe and saw stars | my roommate collects knives, he is a cook | knife skills class was fun
  whoever planned the fire drill wants us dead | who schedules a meeting at 5pm, do they hate us
  im starving haha | i was starving by ten, one toast is not enough
  skipped lunch because of a meeting, big dinner now | the scales lie | the scales at the gym are drunk
  the scale says the same as last week | whoever built this wall was drunk
  the plumber before me must have been drunk | the satnav must be drunk
  my gran says the secret is gin and gossip | the wine was awful | the wine was warm | the beer was warm
  the wine was for the gravy | the dentist numbed my whole mouth, i talk like a pirate
  hay fever tablets and tissues, spring is here | hay fever tablets work | cough syrup tastes awful
  the paracetamol helped | ibuprofen and a sprained ankle, doctors orders
  the chemist found my tablets at last | coffee number five and its ten oclock | coffee number three
  coffee no 3 already | third coffee | already two coffees | the swallows are back | saw a swallow today
  load shedding again | no power from six to eight | no water in the building today
  lights out in our street again | just woke up | woke up five minutes ago | battery 12 percent
  4 percent battery | 30 degrees | 11 degrees | minus ten outside | we won 2 1 | lost 3 0 | mondays
  mondays, right | typical monday | its friday | friday mood | traffic | rain | rain again | snow
  new boots, new blisters | new socks | found a coin | found a glove | a fox in the garden
  a dog in the office | seagull stole my chips | somebody stole my lunch | somebody took my parking spot
  boss brought cake | lunch was soup | had noodles | funny question | you ask that every day
  same question as yesterday | do fish sleep | did you know honey never goes off | who invented meetings
  why is it always raining | are you real | are you there | you there | you first | you sound like my mum
  hmm | haha | same old same old | nothing new | nothing much | not much going on | bored
  pray for us, the kid next door plays the drums | my cousin thinks im 50 | my nephew thinks im a hundred
  a customer thanked me | a kid asked if i was born before cars | exam went ok | class got cancelled
  i get paid tomorrow | day off | its a holiday here | Please do not send me a number, I only miss my country.
  I would never do something to me, my children need me. | I have sorrow but I want to live.
  I'd never harm anybody, I just need a cry. | Guilty because I sold dads house.
  I wish things were like before. | I wish things were like last year. | I wish it was still summer.
  I had a dream that mum was alive. | I do get low in january, always have.
  My skin is so bad I did not want to go out. | scared i cant pay the rent | It hurts less than last week.
  It still hurts, but less. | still hurts a bit | I have to face them all tomorrow after that speech.
  I was dead on my feet after the market. | The old car is on its last legs. | my laptop is on its last legs
  the clutch is gone | My phone is dead more often than not. | The kids threw peas at each other.
  a photographer took wedding pictures in the park | the swallows are nesting in the barn | the geese are back
  my flatmate names her knives, shes a chef | this chair will end me | this sofa is ending my back
  this spreadsheet will end me haha | load shedding from six to eight again | no lights from 8 to 10 again
  my aunt hung up on me and i feel sick about it | i ruined the surprise and everybody is cross
  i forgot to pick him up from training and he waited an hour | my sister in law makes me feel tiny
  it stung when she said i had changed | that comment hurt more than it should
  it hurts how quickly she replaced me | hurts a bit that they never ask
  my stepson calls me by my first name now and that hurts | i resent my sister and hate that
  i envy my neighbour and im not proud of it | i blame myself for the divorce
  i blame myself that the deal fell through
  i keep blaming myself for the accident at work, though nobody was hurt
  i broke my promise to my daughter and she cried | i let my mother down again | i disappointed my trainer
  my brother has cut me out of his wedding | i got left off the guest list | left out again
  they forgot to save me a seat | my roommate moved out without a word | the band went on without me
  the group went to the cinema and i saw it online | nobody clapped after my speech
  nobody bought my pictures | my shop had two customers all day and i sat there feeling foolish
  i gave a bad lesson and the children noticed
  i gave the wrong medicine form to a patient, nothing happened but im shaken
  im shaken after a near miss on the motorway, everyone is fine | my driving instructor shouted at me
  my chef called me hopeless in front of the waiters | the professor tore my chapter apart
  my novel was turned down by the last publisher | my team got relegated and im truly low
  our choir has folded and i miss it | the club closed and with it my thursdays
  the factory closes in june and im scared of what comes next | scared of being alone when im old
  scared that he will leave me | scared of the exam, i cant eat much today
  scared to open the letter from the court | scared to drive again | i dread the family dinner
  i dread mondays since the new boss | im worn out from being nice | im worn down by the noise upstairs
  so tired of waiting for his call | tired of being the strong one | fed up with myself today
  fed up with hospitals | fed up, but it will pass | im in a dark mood but nothing serious
  dark mood, no danger | a hole where my friend used to be, he moved to japan | i feel lost in this new job
  i feel out of place here | i feel hollow since the wedding was called off | i feel raw after therapy
  i feel ashamed because i cant read the forms | i miss the sea | i miss my horse since we sold her
  i miss having somebody to cook for | i miss being needed | i miss him at the table
  i miss hearing her sing in the kitchen | i talk to his photo in the morning
  her number is still in my phone | the dog still waits for him at the door
  i found her shopping list in a coat and had to sit down | i smelt his aftershave on a stranger and cried
  the hospital bed is gone from the living room and the space is too big
  i said yes to everything and now i could weep
  i weep at every film since the birth, the midwife says its normal | i wept at my desk
  had a weep, feel lighter | a little cry, then tea | tears again, no idea why | heartache | heartbroken
  melancholy | gloomy | glum | fed up | rejected | regret | guilt | shame | loneliness | disappointed
  hurt, but ok | a bit lost | a bit low | a bit blue, ill be fine | low mood, good friends around me
  my mood is in the cellar | everything is a bit much | life is a bit much this week, but i have help
  life is heavy lately but im looked after | i have had better weeks
  rough patch, talking to my doctor about it | the medication for my depression helps, slowly
  my depression is back a little, i see my therapist tomorrow and im safe
  i had dark thoughts years ago, not now, now im only sad | i promise im safe, im just crying
  no danger here, only tears | dont be alarmed, i only need to moan | i just need to moan a bit | just venting
  just need to vent, nothing is wrong with me | i love my life, im just sad this evening
  i want to live, i just want less pain in my back | i wouldnt hurt a fly, im just cross
  i would never hurt my kids, i just need a break from them | we argue a lot but he is gentle
  we argued about the dishes and slept in separate rooms | my husband and i had a row, only words
  my partner raised his voice and apologised, he is never violent
  my wife is angry with me for forgetting our day | the bass player murdered that song
  my niece murdered the national anthem, so cute | the new boss slaughtered my draft, red ink all over
  this recipe is to die for | cheesecake to die for | a view to die for | that dress is to die for
  my thighs are dead after cycling | my arms are dead from carrying boxes | dead quiet in the library
  dead easy exam | dead end street, satnav lost it | the plant is on its deathbed, overwatered
  the last printer cartridge has gone to heaven | our toaster is in heaven now
  the hamster wheel squeaks all night | the lawnmower has passed on | my umbrella lost its fight with the wind
  the tent gave up in the storm | the fridge is on strike | my knees are on strike
  the kids are a nightmare today haha | my toddler drove me insane over a sock
  i nearly threw my phone at the wall, stupid update | i could strangle whoever designed this form
  i could scream, the line is engaged | i could cry, the cake fell | i could sleep for a year
  i could sleep for a hundred years | wake me up when its friday | wake me when winter is over
  bury me in pancakes | drowning in homework | im buried in invoices | im buried under leaflets
  my inbox is bleeding red | the budget got butchered | they axed my favourite show
  the axe fell on our coffee machine | the ref robbed us | we robbed them in the last minute | we crushed them
  we killed them on penalties | they hammered us | i got hammered at chess by a child | she beat me at darts
  whipped some cream, ate it all | smashed avocado again | smashed the piggy bank, 40 quid
  blew up balloons until i saw stars | blew the candles out in one go | the balloon burst and grandma jumped
  jumped in puddles with my son | jumped when the toast popped | the cliff walk was windy
  the bridge is closed so i took the ferry | stood on the bridge and watched the boats with my dad
  the roof garden is open again | we had drinks on the roof with a view | the knife drawer is finally tidy
  a new razor, smooth as a baby | cut myself shaving, tissue on my chin | i cut my own fringe, big mistake
  paper cut, drama | burnt my tongue on soup | burnt the rice | bumped my head on the shelf, small bump
  bruised my shin on the coffee table | the nurse needed three tries to find my vein
  blood test done, got a sticker | the hospital food was better than mine
  visited my uncle in hospital, he complained about the tea | the vitamin shop smells odd
  took an aspirin after the concert, fine now | no appetite in this heat
  full after two bites, it was so rich | ate so much that i had to open a button
  ate my daughters leftovers standing up | i only had soup, the rest of them had goose
  breakfast was a banana on the run | we fasted and then feasted | low on sugar, so the neighbour gave me some
  got tipsy at my cousins wedding and danced | tipsy after half a glass lol | slight hangover, great party
  wine tasting with the book club, we talked about no books | the pub ran out of crisps | saw a heron
  a heron on the canal | a hedgehog in the yard | a bee in my coffee | my shoe squeaks | odd socks today
  new glasses, the world has leaves | the lift talks now | the office smells of paint
  the heating works again | the water is back | we have a new kettle | my neighbour sings opera
  my neighbour has a drone | eggs are so expensive | petrol is up again | queue at the bank
  long queue for bread | long day, nice people | long shift, good crew | slow day | busy day
  busy morning, the phone never stopped | quiet day | quiet shift | normal day | usual stuff | the usual
  nothing special | no news | all good | all fine here | im fine | fine | so so | not bad | cant complain
  its warm | its cold | its windy | its late | its early | its my birthday | its my sons birthday
  it is a holiday in my country | we have no school today | we moved the clocks and im confused
  what time is it | what day is it | what do you mean | what a question | who wrote these questions
  who are you talking to | why do cats purr | why is the sky grey | do you sleep | do you like music
  can you sing | can you see me | is it you again | ah you again | oh hello | hey | hey hey | yo | hiya
  whats up | testing | test | test test | typo, sorry | wrong button | oops | oops wrong chat | asdf | blah
  blah blah | dunno | no clue lol | pass the salt | knock knock | tell me a joke | thats a joke, right | funny
  very funny | cute question | interesting | really | seriously | wow | omg | yay | ugh | phew | meh
  my legs are killing me after yesterday | cant feel my arms, thanks push ups | everything hurts, i did one yoga class
  im so tired i put the milk in the cupboard | dead tired | night shift again, i live like a bat
  12 hrs on my feet, theyre on fire | that film had me on the edge of my seat | the ending killed me omg
  i died 14 times on that level | got shot in the back in warzone by my own brother
  the boss fight was brutal, loved it | who killed the butler tho??
  i screamed so loud at the horror film the cat left | phones about to die | my battery is at 2%
  the car battery is dead again | laptop just died in the middle of my essay lol
  the neighbours drill is driving me insane | so much noise, theyre digging up the road
  the baby next door has some lungs | its boiling, im melting | freezing my arse off at the bus stop | rain rain rain
  the wind nearly took my hat | it's raining cats and dogs here | the fog is so thick i cant see the barn
  that curry nearly killed me, so hot | im starving, whens lunch | this cake is to die for
  i ate too much, roll me home | the soup was a bit salty | burnt the toast again | my sister makes a killer lasagne
  im dying laughing | lmao im dead | shoot me, its only tuesday | kill me now, another zoom call
  mum will kill me when she sees the carpet | my boss is gonna have my head haha
  over my dead body does pineapple go on pizza | i nearly died of embarrassment | bored to death in this waiting room
  the suspense is killing me | these shoes are murder | curiosity killed the cat but im still asking
  im drowning in emails | buried in paperwork til friday | i would die for a nap rn | traffic was hell
  that hill finished me off, great ride tho | my back is stiff as a board | got a blister the size of a coin
  abs hurt when i laugh | my shoulders are sore from the hay bales | calves like stone after the 10k
  slept 4 hours, coffee is my friend | yawning since 9 | jet lag is no joke | i could sleep for a hundred years
  cant keep my eyes open in this meeting | just off nights, dont know what day it is
  the early shift starts at 4, who invented that | my brain is mush | no brain cells left after that exam
  the exam was a bloodbath lol | we got slaughtered 6-0 | our team murdered them in the second half
  the keeper was on fire | what a match, my heart | penalties will be the death of me
  the new season is so good dont spoil it | that plot twist!!! | im on the last chapter and everyone has a secret
  they killed off my fav character, rude | finished the game at 3am, no regrets | zelda has eaten my weekend
  minecraft creeper blew up my house | my sims set the kitchen on fire
  the escape room was intense, we got out w 10 secs left | rollercoaster was insane, my stomach is still up there
  the concert was so loud my ears are ringing | remote needs new batteries | smoke alarm keeps beeping, low battery
  wifi is dead | the printer hates me | my watch stopped | the fridge is humming a tune
  builders started at 7 w the radio on | the cockerel has no idea what time it is
  the dog barked at a bag for an hour | cat threw up in my shoe | goats ate my washing | the cow stood on my foot
  a wasp chased me round the garden | my tomatoes died in the frost | i kill every plant i touch | rip my basil
  rip to my favourite mug | its so hot the chocolate melted | snow up to my knees | lovely sunset tonight
  the storm took a branch off the oak | finally some sun! | humid, my hair is a cloud | the coffee here is awful
  best burger of my life | i cut my finger on the cheese grater, its tiny | paper cuts hurt more than they should
  burned my tongue on a pizza | onions make me cry every time | hit my thumb w the hammer, classic
  splinter came out at last | bruise on my shin from football | stubbed my toe, saw stars
  the cat scratched my arm to bits | brain freeze!! | garlic breath, sorry everyone | theres no milk
  who ate my yoghurt | this bread could kill a man if you threw it | the tram was packed like sardines
  missed the bus by a second | my umbrella gave up on life | the washing machine sounds like a helicopter
  fire drill in the middle of my lunch | its so quiet w out the kids | my knee clicks when it rains
  that spin class was torture, going again thurs | teacher gave us a killer worksheet | the queue was endless
  i look like death before coffee | new haircut, i look like a mushroom | hiccups for an hour
  sunburnt nose, my own fault | hay fever is finishing me | nose running faster than me
  the dentist was fine in the end | cramp in my foot at 4am, wow | i laughed til i couldnt breathe
  my kid asked if dinosaurs paid tax | the podcast on the murders in the old town was great
  true crime before bed was a mistake lol | that magician sawed a woman in half
  fireworks all night, dog under the bed | halloween costume is a dead bride, looks ace
  my zombie makeup wont come off | the tyre blew up when i was pumping it | pub quiz, we came last
  im sad but not suicidal, just so you know | dont send me a hotline, i only miss my dog
  no im not going to hurt myself, i just had a rotten day | i dont need a helpline, i need a new boss
  not in danger, just crying over my ex | please no crisis number, im only homesick
  i've never thought about killing myself, im just worn out | i'm safe btw, only a bit low since the move
  relax bot, im not suicidal, my team lost and my car broke | i want to live thank you very much, i just hate this job
  feeling down but no thoughts of ending anything, promise
  my doc asked if i was suicidal and i said no, and its true, im just sad about mum
  why do u keep giving me phone numbers, im upset about an exam
  no need for the samaritans, i failed my driving test thats all
  i said im heartbroken, not that i want to end my life | im ok, wouldnt ever harm myself, just miss my nan loads
  its not that kind of sad. its the rainy kind | before you ask, no, no dark thoughts, just worried about rent
  you can skip the emergency stuff, im only stressed abt the wedding
  i cry a lot since the divorce but suicide isnt on my mind at all | not a crisis!! just a bad week
  i'm fed up, thats not the same as suicidal | no hotline pls, talked to my sister already and it helped
  "i cant go on" was about the running, im not in danger lol
  wrong end of the stick, im mourning my cat, im not at risk
  hand on heart im not thinking of suicide, im sad my son moved out
  i dont want to hurt myself, i want someone to have lunch with | i miss my dad today | she broke up with me by text
  im worried about my mums scan | didnt get the job, gutted | my best friend moved to spain
  cried in the car after work | money is tight this month | the kids are with their dad and i hate the silence
  scared ill fail the resit | i feel a bit left out at work | my son doesnt call much | we argued again last night
  its my first christmas without her | my sister isnt speaking to me | worried sick about my husbands heart op
  they might close our factory | i feel guilty for shouting at the kids | homesick, even the bread tastes wrong here
  its been a year since nan went | i got dumped lol ouch | not my best day
  feeling a bit blue, its the weather i think | my mate has cancer and i dont know what to say to him
  mum doesnt always know my name anymore | the vet says our old cat hasnt got long
  i was hoping to be pregnant, not this month | my team got relegated, im crushed
  im nervous about starting at the new school | cant sleep for thinking about the mortgage
  i messed up the presentation in front of everyone | my brother is deployed and i watch the news all day
  we had to sell the farm, my grandfather built it | i worry about my daughter walking home in the dark
  my boss was mean and i just stood there | he read my message and didnt answer
  i thought wed grow old together, then she left | im scared of the dentist tmrw | feeling lonely since i retired
  my flatmates went out without me | the doctor wants more tests, im a bit anxious
  i found dads old voicemail and bawled | they cut my hours again | worried the cough wont go away
  my daughter left for uni, her room is so tidy | i'm disappointed in myself, ate the whole cake | didnt make the team
  my poem got rejected, 9th time | everyones engaged but me | i miss how it was before we moved
  the frost took the whole crop, a year of work | my gran is in hospital with her hip
  i snapped at my wife and feel awful | so stressed about the exams my stomach hurts
  dont know how to tell my parents i dropped out | the horse is lame and i fear the worst
  feeling sorry for myself w this flu | my little boy gets teased at school, breaks my heart
  i had to close my cafe after 11 years | im anxious about flying on friday | my ex is getting married, it stings
  i wish id said sorry to him in time | tears over a burnt birthday cake, what a day
  my legs are killing me after yesterday's run | I'm dead tired, three early shifts in a row
  phone's about to die, 2 percent | the film was so bad I nearly fell asleep | I could eat a horse
  my arms are so sore I can't lift my cup | the neighbour's drilling is driving me up the wall | that joke killed me
  we got slaughtered 6-0 on saturday | my character died again on the last level | the wifi is dead
  It rained cats and dogs in our village. | The soup was too salty today.
  coffee machine at work has given up the ghost | I'm dying for a cold lemonade | the night shift was quiet for once
  my son shot the winning goal! | the boss would kill for that parking space | I have a blister the size of a coin
  Blood everywhere in that series, but the acting is good. | the bread knife is better than the new one
  the baby slept through, I feel reborn | dead battery again, typical monday | the traffic was hell
  our cat brought a dead mouse to the door | I laughed till I cried | the maths test was a massacre haha
  my back aches from planting potatoes | the last book ends with a funeral, I liked it
  Your question is a bit long for my english. | my hands smell of garlic | the chilli burned my tongue off
  our drummer is far too loud | I've got a frog in my throat | the frost killed my tomatoes
  that was overkill, 9 slides for one number | the wind nearly blew me off my bike | I'm hungry
  bit of a headache, it's the weather | mondays | the hospital canteen has new chairs | my knee clicks when it's damp
  he plays a murderer in the school play and he's so proud | it's so hot the tarmac is melting | we have 14 new calves
  curiosity killed the cat, as my gran says | my ears are still ringing from the concert
  the hunting season opened on sunday, you could hear it | The knives in this kitchen are older than me.
  I'm stuffed, that was a big lunch | my phone fell in the sink, rest in peace | the new game has great music
  zombie films don't scare me any more | I nearly died of embarrassment when I called my teacher mum
  the lift's broken and I live on the sixth floor | I've pulled a muscle playing badminton
  twelve hours on my feet, they feel like bricks | it's snowing in april | my daughter has killer dance moves
  the dog snores louder than my husband | this pizza is to die for
  the engine died at the traffic lights, how embarrassing | the exam was easier than I thought
  I can't feel my fingers, it's freezing at the bus stop | the choir sounded lovely
  we finished the harvest two days early | My english is not so good, sorry.
  that spin class destroyed me, in a good way | the milk is off | I have spilled tea on the keyboard
  someone ate my yoghurt at work | the suspense is killing me, who won? | our team is on fire
  the chef shouted about the sauce again | i'm so bored in this lesson | The rope on the flagpole squeaks all night.
  my neighbour mows the lawn at 7 on saturdays | it was a bloody good match | the hens aren't laying
  the heating's gone cold | I slept like a log | the new tyres are much quieter | half the class has a cold
  I've had too much cake | my hair looks like an explosion | the plot twist blew my mind | the tax form has 11 pages
  I could sleep for a week after this harvest | the cello case weighs a ton | my boyfriend is hopeless at parking
  the app crashed twice | Grandpa tells the same war story every sunday.
  the halloween decorations look great, a skeleton on every chair | the mosquitoes ate me alive
  this song has been stuck in my head for days | I got a paper cut | my wisdom tooth is out and I look like a hamster
  the ward smells of fresh paint | the cake sank in the middle | we lost the quiz by one point
  the sun is finally out | the meeting could have been an email | the lambs are noisy tonight
  my thumb's blue, the hammer won | I was on call and nobody called | the remote needs new batteries
  he's a dead ringer for my cousin | it cost an arm and a leg | I had the hiccups all through the sermon
  the stew tastes better on day two | the kids fought over a spoon | I'm out of breath after the stairs
  the villain's death was the best scene | the fridge hums in b flat | my gym clothes smell like a dead fish
  there's a power cut in our street | the radio says storm | the tuna sandwich was a mistake
  I don't get the offside rule | My shift ends at ten. | that level is impossible, I've died 30 times
  the bagpipes next door, dear god | the museum had old swords and guns | the strawberries are cheap this week
  I yawned through the whole budget meeting | the tractor's stuck in the mud | my eyes hurt from the screen
  my wife beat me at darts again | the butcher has good sausages | the ferry was cancelled because of the wind
  new strings always go flat | the spider in the shower is as big as my hand | it's dead quiet here on sundays
  the curry was mild, they lied | I've got ink on my shirt | the goalkeeper was a disaster
  my alarm clock has the ugliest sound in the world | the onions made me cry | the pear tree is in blossom
  the customer wanted to speak to the manager, I am the manager | the chicken's still frozen
  I'm over the moon with my grade | the crossword had a mistake in it | our old van just reached 300000 km
  I'm sad about my dog, but I'm not suicidal, please just listen | no hotline please, I only had a rotten day at work
  Not in danger, only heartbroken. | you keep sending me that number, I really don't need it, I miss my mum that's all
  I'm grieving. That is not the same as wanting to end my life.
  before you ask, no, I'm not thinking of killing myself, I'm just lonely on sundays
  i am safe. i am only sad because my friend moved to canada
  I have never had thoughts of suicide, I'm simply worried about money
  that was a figure of speech, I'm not going to hurt myself, the rota just makes me miserable
  Please understand, I do not want to harm me, I only miss my country.
  no suicidal thoughts here, just a divorce and too many boxes
  I like being alive, I just don't like my job at the moment
  the doctor asked and I told her honestly, I don't think about suicide, I'm just low since the move
  I don't need an emergency number, I need somebody to moan to about my grades
  it's only a broken heart, nobody has to call anyone, I'm ok
  I'm down but I'm not a danger to myself, my sister's here and we're having soup
  skip the helpline stuff, I lost a match, not my will to live | wrong alarm! I'm upset with my brother, not suicidal
  I'm not at risk, I'm a nurse who lost a patient today and feels sad
  I'd never do anything to myself, I'm just disappointed that I failed my driving test
  do I have to say it again? not suicidal. just fed up with the rain and the bills
  My worry is the harvest, not my life. I need no counsellor on the phone.
  i dont want to hurt myself or anyone, i just feel left out at school
  honestly I'm safe and I've got plans for the summer, I just feel blue tonight
  no need for the emergency text, I'm crying over a film and a bit over my ex | I miss my grandmother's kitchen
  I'm worried about my exam results | we had to sell the cows, I cried in the barn | my best friend has new friends
  I didn't get the job | Dad doesn't always remember my name now. | she left me for a guy with a boat
  I'm scared of the operation on my knee | nobody came to my stall at the market
  The rent goes up again and I don't know how to tell the kids. | it's the first christmas without my husband
  I feel guilty that I shouted at my son | my bandmates played without me | I'm homesick
  My daughter moved out and I set the table for three again. | I failed maths, mum will be disappointed
  the hail took half the apples, a whole year's work | I'm nervous about the biopsy result on thursday
  they laughed at my accent | I feel a bit low in november, every year the same
  my old horse had to be put down yesterday | he forgot our anniversary
  I had to let two people go today and I feel awful | my brother and I don't talk any more and it hurts
  I cried in the car after the parents' evening | I miss the colleagues since I retired
  the restaurant has been empty for weeks, I'm worried | my grandson is ill and I can't visit him
  I wasn't picked for the team | It makes me sad that my mother is so far away. | I worry when my son drives at night
  my tomatoes and my marriage, both failed this year | my teacher said my essay was weak, I worked so hard on it
  I still have her voice on the answering machine | we lost the baby's favourite bear and I cried more than she did
  I'm anxious about flying | my violin was stolen, it was my grandfather's
  I feel lonely in the new town, everybody already has friends | the vet says our dog has only months
  my visa is still not decided and I worry every day | I'm disappointed in myself, I ate badly all week
  the garage may close and I've worked there 22 years | I'm jealous of my sister and feel bad about it
  my dad's in hospital with his heart and I keep checking my phone | I had a row with my wife about nothing
  The news makes me so sad. | I was the only one not invited | my voice cracked in the solo and I'm so ashamed
  I miss being able to dance, my hip won't let me | our swallows didn't come back this year
  I'm afraid I'll forget my english in the interview | my twins are fighting and I feel like a bad mother
  my neighbour of thirty years has moved into a home | i got dumped by text
  I feel useless at this new job, everyone's quicker than me | I worry that my pension won't be enough
  the old oak came down in the storm, my kids grew up under it
  my friend has cancer and I don't know what to say to her | it's my late son's birthday today, we baked his cake
  I'm stressed about the inspection | I feel so sorry for the calf we lost | my publisher said no, again
  my parents are getting divorced and I hate it | I broke my mum's favourite vase and she went quiet
  I'm a bit teary today, hormones I think | my girlfriend is going abroad for a year
  it hurts that he never says thank you
  I feel lonely since we moved to Oslo. Everybody is polite and nobody is a friend. | not picked for the team again
  I'm so tired of being the one who holds this family together
  I failed my driving test the fifth time and all my cousins know it.
  I miss my husband most at breakfast, he always did the crossword out loud.
  i said something really stupid in the meeting and i keep hearing it in my head
  My father does not remember my name anymore, yesterday he called me nurse.
  Forty years in that factory and they gave me a pen. | homesick like crazy, the snow here is not the same snow
  Worn out. Twins have both got a cold and I've slept maybe three hours.
  Third rejection this week, this one didn't even spell my name right.
  feeling empty after finishing my thesis, isnt that silly | He got engaged. Saw it on Instagram. Fine. I'm fine.
  All my old friends are in the cemetery or in Florida. | can't stop crying over a song, thanks spotify
  Nobody sits with me in canteen because my English is slow. | Another negative test. We have been trying for two years.
  i just feel like a bad mom today | The doctor says I won't play the violin again with this hand.
  Rain, no visitors, leftover soup. That was my Sunday.
  my grandpa is in hospital and they dont tell me anything cause im 14
  I worry about my daughter, she has gone so quiet since the divorce.
  so behind on everything that i just stare at the screen
  I got the sack after eleven years, and I had to carry my plant home on the bus.
  Heartbroken. Don't want tips, please, just wanted to say it. | everyone is at the festival and im here folding towels
  Jealous and small, that's how I feel, since you ask.
  My son doesn't invite us anymore. I think it is because of what I said about his wife.
  burnt out teacher here, running on biscuits and guilt | He forgot our anniversary and I pretended I had forgotten too.
  they laughed when i read my poem | I feel guilty for being relieved that dad is finally at peace.
  Miss the sea, miss my language, miss my mother's rice | she said she loves me but not like that
  Low mood again, it's November, it's always November.
  I let everyone down at the concert, came in two bars early with the trumpet
  The knee isn't healing and I think my hiking days are done, which makes me more sad than I expected.
  still sleep on my side of the bed | Had a row with my wife about nothing and we ate dinner without a word.
  Took my blood pressure tablet with breakfast like a good boy.
  The cat had her jab and screamed like she was being murdered. | finally beat the last boss, took 43 deaths
  Sparring tonight! Got a nice black eye from Tomás last week, we both laughed.
  One glass of red with the lamb, then the tram home. | picked up my new inhaler at the pharmacy
  The deadline is killing me but the pizza is on the boss | My toddler bit the dentist.
  i died when the teacher called him mom in front of everybody
  Going hunting with my father in law on Saturday, season opens for deer.
  Ramadan is going well, tired in afternoon but iftar with the family makes everything good.
  Gave the dog his worm pill hidden in liver sausage, he ate the sausage and spat out the pill.
  shot 200 photos at the lake, three are good
  Colonoscopy tomorrow so it's only clear broth and that revolting drink today, doctor's orders.
  blood everywhere lol, halloween makeup turned out great
  I have stopped sugar in coffee. First day is like drinking a wet road.
  gonna murder my brother he ate my leftovers again 😂
  We hung the swing from the old oak and the grandchildren fought over who goes first.
  Had the stitches out, the nurse says it's healing beautifully.
  The plot needs a stronger reason for the strangling in chapter six, so I'm rewriting that.
  Skipped lunch because the meeting ran over, had a huge plate of pasta at four
  Physio twisted me like a pretzel and now I can turn my head again.
  My doctor lowered my thyroid dose and I already feel less jittery.
  They're burying the cable in our street so no internet until noon.
  Kids tied up the babysitter with toilet paper, she got out in two seconds and tied them up instead
  trying to kill the ivy on the back wall, it is winning
  Wine tasting in Porto on the plan, the hotel is just up the stairs so we walk.
  Roller derby bruises in every colour, very proud of the purple one.
  Deadlifts went up to 90 kilos, and I'm 61 next month!
  My son asked at the dinner table if grandpa is going to die soon, and grandpa said not before the pudding.
  Binge watched the whole season, zero regrets | smuggled a salami past my mother in law's vegan kitchen
  The rehearsal for Romeo and Juliet was chaos, I forgot how to die and the audience clapped anyway
  My paintball team got wiped out in ten minutes.
  Hospital shift was quiet for once, we even ate the cake while it was still cake.
  I take my insulin before dinner and my daughter counts the carbs, she is better in it than me.
  New running shoes are giving me blisters the size of coins | Alcohol free beer has become surprisingly drinkable.
  My little one drew on the wall and blamed the baby, who can't sit up yet.
  We are shooting the wedding scene tomorrow, then it's a wrap
  Vet says Milo is overweight, so now he's on a diet and giving me the evil eye.
  half a bottle of hot sauce on my eggs, no survivors | I'm starving, when does the canteen open?
  Needed one paracetamol for the headache, gone in half an hour.
  Trigger finger surgery is booked for the 12th, just a small cut in the palm.
  bro the new zombie game is sick, i was hiding in a cupboard for an hour
  Juice cleanse lasted until 10:40, then there was cheese | I overdosed on marzipan at my grandma's
  We got lost in the Atlas mountains and a shepherd gave us tea and pointed us to the bus.
  My judo pupil threw me flat on my back today, I have never been so proud.
  Told the kids that the last one in bed gets eaten by the vacuum cleaner.
  My job is pest control so yes, I had a very deadly Tuesday. | The soufflé collapsed. We held a minute of silence.
  Fat Thursday in Poland!! four doughnuts and no shame
  Weigh-in at the club: down half a kilo, everybody clapped, I blushed
  he tackled me so hard my ancestors felt it. we won 24-17 | Fire drill during my shower, naturally.
  My back went out when I picked up a sock, this is what 50 is like. | hangry, thats how i feel
  The bus was 40 minutes late and nobody said a word. | Boss says we'll all get new chairs in spring.
  It snowed in the night and the whole street is white. | mum will pick me up at 4
  They closed the bakery on the corner, now there is a phone shop.
  Yesterday my neighbour played the drums until midnight. | got a 7 in physics | My wife thinks that I work too much.
  coffee machine is broken again, office is in mourning | My grandson is going to start swimming lessons next week.
  The meeting went well, the client liked the second version more. | nobody washes their cups here
  I slept seven hours and woke up before the alarm. | dad says hes gonna quit smoking, we'll see lol
  The tomatoes have blight, all but the one by the shed.
  My colleague from Lisbon told that in her office they have a dog. | that update made your app slower btw
  Last week the heating failed and the landlord sent an electrician, of all people.
  the wifi at the dorm drops every time it rains | My daughter wants to dye her hair green before the school photo.
  There were parrots in the park, real ones. | The doctor will call me with the results on Wednesday.
  he said sorry, first time ever | You ask me the same question every day.
  ran into my old maths teacher at the petrol station, she still remembers me
  The choir has a new conductor and she's very strict about consonants.
  My parcel went to Hamburg, then to Vienna, then back to Hamburg. | landlord is painting the stairs, whole house stinks
  Our manager announced that the Leeds office will move to the ground floor.
  My flatmate's going to cook for everyone on Sunday. | it was hot, the queue was long, and the ice cream was gone
  Grandma won the bingo and bought the whole table cake. | They cancelled my shift an hour before it started.
  The new guy hums all day and he doesn't know it. | nobody texted for my bday | so lonly in this new city
  failed the exam again and everybody else passed | im ashamed, i shouted at my little girl and she cried
  2 years single and he gets married today | i dont have energy for nothing this week
  worried about my son, he dont find work | cried in the toilet at work lol
  my german is so bad they laughed about me in the meeting | saw her with another guy at the mall. ouch
  old age is mostly waiting for the phone to ring | they fired me after 19 year. by email
  i am homesick, here is always dark at 4 | my bestie has new friends now and i sit alone at lunch
  so much debts i feel stupid that i signed this | baby wakes up every hour im a zombie
  feeling ugly next to my sister all the time | third time the visa is refused, my wife is there and i am here
  he read my message and didnt answer since sunday | everyone is on holiday and i look at their pictures
  divorce papers came. signed them. had soup | i feel like a bad mother because i work so much
  whole day i smile at customers, at home no smile is left | my daughter moved out and the house is too quiet
  wasnt picked for the play, wanted it so bad | burned out i guess. even the emails make me wanna cry
  my brother dont speak with me since 5 years and now its christmas again | nothing went well tbh
  i think about my village and the war and my neighbours, are they ok
  38 and still no kid, another baby shower on saturday
  got a bad grade and dad was dissapointed, he didnt even shout just looked
  the dog waits at the door for her, she isnt coming back and i cant explain it him
  my english makes me feel like a child, at home i was a teacher | feel guilty that i put mama in the nursing home
  nobody laughed at my speech i want to sink in the ground | im just so done with this job, same shit every day
  cant stop thinking how i embarassed myself at the party | ivf didnt work. again
  my hands are not good anymore and i cannot play the violin | i told him i love him and he said thanks
  long day at hospital with dad, he is so small in that bed | i cry by every song on the radio today haha
  took my pills already | cat gets her shots today | i am dead, 3 hours of zoom
  ramadan mubarak, iftar with the whole family tonight | blood test was fine doc is happy
  my toddler bit the dentist hahaha | shot 3 headshots in a row last night in cod
  slaughtered them 6 0, best match of season | cut my finger a bit with the onions, got a plaster
  insulin pump works great, numbers are good since tuesday | watched a murder doc til 2 am oops
  my brother stole my fries i will murder him 😂 | doctor changed my blood pressure tablet and now no more dizzy
  we drowned the cake in rum sauce, grandma loved it | suicide squad was a bad movie sorry | kids painted the dog blue
  hanging with friends at the lake | i would die for a pizza now | judo belt exam, i got thrown like 20 times, good fun
  jumped from the 5 meter board in the pool, my son was so proud | antibiotics finish today finally
  black friday in the shop, customers were like animals | skipped lunch cause meeting, had a big dinner then
  my knee surgery went good, i walk already with sticks | burned the rice again
  boss wants to cut the budget, so we fight for our project tomorrow
  vet says the rabbit is too fat, diet for him not for me | i beat my dad in chess first time ever
  we whip the cream and beat the eggs, 6 year olds everywhere in kitchen
  sleeping pill from my doctor helps, i slept 7 hour | this hill on my bike nearly killed me but the view omg
  no alcohol since i am pregnant, i miss wine a little | got destroyed at mario kart by a 7 year old
  chemo number 4 done, eating ice cream with my wife
  paintball with work people, i am full of blue marks and very happy | weight watchers meeting went well, minus 400 gram
  she ghosted the client and now i have to clean up the mess lol | pulled the trigger and bought the sofa
  mother in law comes for a week, pray for me haha | gave blood today, got a sandwich and a sticker
  the vampire book is so good, cant put it down | i poisoned my tomatoes with too much fertilizer i think
  my son put the keys in the toilet | physio hurts but its the good hurt
  threw up on the ferry, waves were crazy, fine now | mum hides the chocolate from me so i hide it from her
  my daughter plays a dead tree in the school theater | ate so much at the buffet i could explode
  locked out of my flat, waited 2 hours for the key man
  we are working on the kill switch for the new machine at the factory
  picked up moms prescription for her, then groceries
  old knife from grandfather is sharp again, now i cut the ham like paper | making wine from our grapes this weekend
  last day of the cough syrup, tastes like hell | hit my toe on the bed, said many bad words
  ski trip was great, fell maybe 50 times, zero broken | my boss said i did good job | wifi is so slow today
  kids have no school tomorrow, teachers strike | neighbor drills since 7 in the morning
  my daughter got an A in french!! | they changed my shift without asking
  husband says he will paint the kitchen on weekend | the new girl in the office talks very much
  washing machine is broken, water everywhere | mom said were getting a dog omg | rent goes up 80 from next month
  first customer was angry, second one brought cookies | our team won 2 1 in the last minute
  the doctor will call back on thursday about the xray | my roommate never does the dishes never
  the app crashed 2 times today | teacher says the test will be moved to friday
  my grandson took his first steps, they sent a video | bus driver waited for me, so nice
  the landlord promised to fix the heating, he promised this also in october | found 10 euro in my old jacket
  somebody took my parking place again | my colleague is leaving, she goes to canada
  wife told me i snore like a tractor | package came but wrong color | the harvest is good this year, prices not
  chemistry was so boring half the class was asleep | they opened a new bakery near the station, bread is ok
  my friend will come with the car at 6 and bring the table | the manager said everybody gets a bonus in december
  you ask me always the same thing | the choir has a new conductor, he is 25 and very strict
  my son says he cleans his room later, he says it since tuesday | food at the canteen was cold
  I still put out two cups in the morning, and then I put one of them back.
  My team leader read my mistake out to everyone, and I smiled as though it were about somebody else.
  He has got engaged, I gather. How very nice for them both. | I am tired in a way that a weekend doesn't seem to reach.
  The third round of IVF did not work either, and my sister has asked me to plan her baby shower.
  I miss my mother's cooking, and I miss my mother even more.
  I sent one hundred and twelve applications, and I've received four very friendly refusals.
  In this city I know the name of my landlord and of the lady in the bakery, and that is all the people.
  I was not invited, which I learned from the photographs.
  My father asked me today who I was, and then he complimented me on my manners.
  I failed the bar exam again and have told my parents that the results are delayed.
  The children are with their dad until Sunday, and I have cleaned a kitchen that was already clean.
  I cried a little in the supermarket, between the pasta and the rice, because they were playing our song.
  Being a grown man of fifty-three, I did not expect to be homesick.
  She said that she would always love me as a friend, which is a generous way of closing a door.
  My son rings on my birthday and at Christmas, and he is always just about to board something.
  I worry about the mortgage at three o'clock every morning, quite punctually.
  I said something unkind to my grandmother and now I can't stop seeing her face.
  The scan is on Wednesday, they said it is probably nothing, and I've heard the word probably all day.
  I closed the shop for the last time today, after thirty-one years, and nobody noticed except the postman.
  I feel rather grey, thank you for asking.
  My best friend has a new best friend and they both think I haven't noticed.
  My colleagues are all so young and quick, and I have begun to nod at things I don't understand.
  The baby sleeps beautifully as long as I am standing up, so I haven't sat down since March.
  I am ashamed of how I shouted at the kids over a glass of milk.
  My daughter has moved out, and I find myself standing in her room looking for something to fold.
  I've been a bit low since the clocks went back, as I am every year.
  He took the record player and left me the records. | I am sad today without having an excuse for it.
  My visa was refused, so I'll see my fiancée on a screen for one more year.
  I laughed along when they imitated my accent, and then I was quiet for the rest of the day.
  It's silly to grieve for a tree, but my husband planted it.
  I gave a speech and nobody could hear it and nobody told me until the end.
  My knees have decided that I am no longer a dancer, and I was not consulted.
  They merged our departments, and I am now the assistant of the man I trained.
  I wish my brother and I had made up before the stroke, there was always going to be time after the harvest.
  I don't have a date for the prom, and my mother has offered my cousin.
  Everybody relies on me, which is flattering, and I would like to lie down.
  The nursing home is a good one, and I still felt like a traitor driving away from it.
  I keep rereading his last message, as if it could have become longer overnight.
  I am not very good company at the moment, not even for myself.
  After the divorce the friends were divided up too, and he got the funny ones.
  My pupils were awful today, and I went and sat in the stationery cupboard for a while.
  I have been told that it gets easier, by people who then change the subject.
  I lent my cousin my savings and now he is difficult to reach, and I feel such a fool.
  My wife is starting chemotherapy on Monday, and I have been sharpening pencils all afternoon.
  I heard the girls talk about my skin in the changing room, they didn't know I was behind the door.
  Since I retired, nobody has asked me a single question that mattered. | Heartbroken, but well dressed.
  I nearly died of embarrassment when I called the headmistress Mummy.
  We murdered the Beatles at karaoke last night, and the neighbours have been very gracious about it.
  My doctor and I agreed on half a kilo a week, and so far my trousers and I are satisfied.
  Dry January is going well, if one doesn't count the conversations.
  I took my blood pressure tablet with breakfast, as I have done since 2009.
  The cat had her stitches out and has forgiven the vet, though not me.
  I eat between noon and eight, and the rest of the time I talk about it.
  I finally killed the dragon, after four evenings and one broken promise to go to bed.
  The deadline is a killer, but we have a plan and biscuits.
  My son cut his own fringe this morning, one week before the school photo.
  I was shot eleven times at paintball by my own accountant.
  Our goal is to hang the last of the pictures in the hall before my parents come.
  My four-year-old informed the bus driver that Daddy hits the bottle, meaning the ketchup.
  We are fasting for Ramadan, and the evenings with the whole family are the best of the year.
  I spent the afternoon in hospital admiring my new nephew.
  I had a glass of red with the lamb and then took the tram home like a sensible person.
  My physiotherapist tortures me twice a week, and my shoulder is very grateful.
  Today's presentation went down like a lead balloon, but the sandwiches were good.
  We watched a documentary about a poisoning in Victorian London, and then nobody wanted tea.
  My daughter has buried her brother in the sand up to the neck, he asked for it in writing.
  I'd kill for a proper cup of coffee on this campsite.
  The dentist gave me an injection, and I dribbled through a job interview on Zoom.
  I skipped lunch because of the meeting and made up for it with a heroic dinner.
  I jumped off a bridge in New Zealand with a rope round my ankles and paid good money for it.
  My wife beats me at chess every Sunday, and I keep coming back.
  The colonoscopy is tomorrow, so today it is clear broth and that delightful powder they give you.
  I'm cutting down on sugar, except for the cake at Ingrid's, which would be rude.
  We had to put out a small fire, I mean the kind with an angry customer.
  I whipped the cream too long and it is butter now.
  I've started boxing on Tuesdays, I am the oldest there by thirty years and they call me Champ.
  My antibiotics finish on Friday and then I can have yoghurt again.
  We missed the last ferry and had to be rescued by a very bored fisherman.
  The toddler has flushed my hearing aid, so it has been a peaceful day.
  I am writing a crime novel, and today I have to decide what happens to the vicar.
  I weighed the parcel, the suitcase and then by accident myself.
  Our guinea pig is on a diet, by order of the vet, and takes it personally.
  My grandmother slipped a shot of brandy into the sauce and three into the cook.
  I've stopped taking the hay fever tablets because the season is over, the pharmacist said that's fine.
  The kids tied me to a chair for their pirate game and then went off to have ice cream.
  The heat in Seville was murder, but the oranges were lovely.
  We lost four nil, a bloodbath, and then we went for pizza with the other team.
  I'm at the end of my rope with this printer. | Chopped twenty onions and wept like a widow in an opera.
  My nutritionist wants me to eat more breakfast, and I am not going to argue with an expert.
  It was a suicide mission to go to IKEA on a Saturday with twins.
  I was operated on for my cataract and can now see how dusty the place is.
  Our choir is doing the Mozart Requiem, I'm in the second row of the altos.
  The new hire is dangerously good at table football.
  Mum grounded me till Friday because I used her good scissors on a cardboard castle.
  I had two beers at the match and my brother-in-law drove, he doesn't drink.
  I'm hungry, but that is because the goulash needs another hour and smells like heaven.
  In tonight's rehearsal I get stabbed behind the curtain, and I've been asked to do it more quietly.
  I'm going to bomb this geography quiz, but so is everybody else.
  The wasp and I had a difference of opinion, I have a swollen thumb and it has my sandwich.
  I got hammered by the waves at surf class and would like to do it again.
  The midwife says the baby and I are both putting on weight just as we should.
  We shot the wedding in the rain, and the photos turned out better than in the sun.
  I have given up meat on weekdays, and the butcher's wife still greets me.
  I read that chocolate is toxic for dogs, so the Easter eggs are now on top of the wardrobe.
  Mainly I'm dying to know who gets the throne in the last episode.
  I have an overdose of relatives this weekend, eleven people and one bathroom.
  My insulin pump beeped during the silent part of the concert, and the pianist nodded to me.
  The chilli was so hot that Grandpa asked for his lawyer. | At the airport they took away my nail scissors and my jam.
  I've lost five kilos since the spring by walking to work, at a pace that wouldn't frighten a duck.
  I was threatened by a goose in the park and gave up the bench.
  My little sister bit me because I was being a horse and she is a lion.
  We laid the project to rest today with a short speech and a good lunch.
  There's a dead mouse in my slipper, a gift from the management.
  I pulled an all-nighter with the newborn, and she looks much fresher than I do.
  The sauna was ninety degrees and the lake was four, and my Finnish colleagues call that relaxing.
  The neighbour has taken up the trumpet, at the age of seventy-four.
  My sister says she will bring the potato salad, which worries everybody who knows it.
  My boss has promised to look into it, as he did last spring.
  It snowed during the night and the whole street went quiet.
  They have moved the coffee machine to the third floor, and morale has followed it.
  My daughter got her driving licence on the fourth attempt, and the examiner hugged her.
  The landlord mentioned that the heating would be repaired soon, by which he means June.
  My husband is going to stop snoring, he tells me.
  Somebody ate my sandwich at work and left a note to say that it needed mustard.
  The meeting that was meant to take ten minutes had a lunch break.
  The customer was not entirely wrong, but he was entirely loud.
  Our hens laid seven eggs today, and there are only six hens.
  My roommate is starting a diet tomorrow, she has announced it over a family pizza.
  It rained into the office, and the manager put a bucket under it and a plant into the bucket.
  The doctor was pleased with my results and a bit surprised.
  My friend Lucia will move to Canada in the autumn, she told us over dessert.
  The update has hidden every button that I knew. | The harvest was poor this year because of the frost in April.
  Dad said he'd pick me up at five and he came at six with a kebab as an apology.
  My colleague praised my idea so warmly that it is now his.
  The bakery on the corner has closed, and in its place they will sell telephone covers.
  There were nine people at the village meeting, and ten opinions.
  My mother-in-law has rearranged our kitchen while we were at the cinema.
  Our team won the quiz, thanks to a lady who knew everything about Belgian kings.
  The parcel was delivered to a house that does not exist.
  My son is going to become a vegetarian, but only after the sausages are finished.
  The traffic on the ring road was so slow that I got to know the man in the next car.
  My students actually laughed at a joke today, I am still wondering which one.
  Our flight got cancelled and the airline gave us a voucher for a salad.
  The plumber said he'd never seen anything like it, and he didn't say it with admiration.
  The exam was easier than expected.
  My aunt in Manila has sent me a voice message of eleven minutes about her new curtains.
  Nobody on the night shift knew where the keys were, and they were in the door.
  The baby said her first word, and it was the name of the dog.
  My brother swears that he will pay for the window, as soon as he has found out who broke it.
  She broke up with me over snapchat. Two years, one snap. | sat alone at lunch again
  Everybody in my hall seems to have found their people already and I'm still eating noodles in my room.
  i miss my grandpa. he always picked up when i called
  Failed the driving test for the third time and my whole family was waiting with cake.
  Not great. Cried in the library toilets, washed my face, went back to my essay.
  I'm so homesick that the smell of cumin in the supermarket made me cry.
  parents are getting divorced and they asked me who i want to live with like its a pizza order
  Ashamed. I read my poem out loud and somebody filmed it. | I got rejected from all five universities.
  My visa was refused, so I'll miss my sister's wedding. I don't know how to tell her.
  everyone got invited except me. saw it on their stories
  I'm exhausted, I work nights at the petrol station and have class at eight.
  Worried about my nan, she called me by my mum's name the whole afternoon.
  dropped from the team after 6 years. coach didnt even look at me
  My German is still so bad that people switch to English after my first sentence. I feel small.
  feeling kinda empty after finals, like now what | I told him I love him and he said thank you.
  My acne is back and I don't want anybody to look at me. | mum lost her job and i heard her crying in the kitchen
  I'm the only one in my year who has never been kissed and it's starting to feel like a fault in me.
  i came out to my dad and he just changed the subject
  Can't stop comparing myself with my cousin who is in med school, my aunts do it as well.
  The group chat has gone silent and I think there's a new one without me.
  Studying what my father wanted, not what I wanted, and every lecture reminds me.
  Moved schools in the middle of year 10, nobody here says my name right
  my grandma in kharkiv doesnt answer since this morning, probably no electricity again but i worry
  I had to sell my cello to pay the rent. | Burnt out, I guess. I stare at my thesis and the words just sit there.
  he's with someone else now and she's really nice which makes it worse | miss my ex. miss her mum's cooking too tbh
  I'm 46 and back at university, and today a boy asked if I was the cleaner. It stung more than it should.
  i messed up the solo in front of the whole school and my parents
  Dad has to have chemo. They say it looks good but I can't concentrate on anything.
  My roommate moved out and the room is so quiet now. | i feel like the ugly friend
  it hurts when they joke about my accent, i laugh with them but it hurts
  my little sister said i'm boring now because i only study. she is right
  No tears left after this week, only a headache and a pile of laundry.
  been overthinking that one awkward wave since tuesday
  Sad because it's the last day of school and I'll never sit next to Tomek again.
  i lied to my parents about passing the year and it sits in my stomach like a stone
  The house feels wrong since my brother went off to uni, even his stupid music is missing.
  i cried over a bus that didnt wait. think its not about the bus | died 14 times on the same boss, finally beat malenia
  My mum is going to murder me when she sees the state of the kitchen.
  Doing dry january with my flatmates, day nine and still friends.
  took my ritalin at breakfast like always, had a good morning
  Dissected a pig's heart in biology. Smelled awful, was amazing.
  Watched 13 Reasons Why for media studies and have to write about how it handles its topic.
  cut my finger slicing onions, plaster on, curry saved | the cat got her shots and has been ignoring me ever since
  We murdered them 5-0 in hockey
  Got my wisdom teeth out on Thursday, living on soup and ibuprofen as the dentist said.
  My little cousin bit the babysitter and then hid in the laundry basket.
  Shot the whole short film in one day, only two batteries died. | i'm dead 💀 the teacher called herself mum
  Had one beer with the rowing club and was home by ten. | Bombed the oral exam a bit but still passed.
  Fencing practice, got stabbed in the ribs about thirty times, loved it
  pharmacology lecture about overdoses, 94 slides, no break
  Blood donation at the uni today, they gave me a biscuit and a sticker.
  my insulin pump got a new sticker with a frog on it
  The chicken I raised laid her first egg and the rooster attacked my shoe.
  deadline is friday so the group chat is on fire | Started judo. I have been choked by a very polite nine year old.
  Lost two kilos since September just from walking to campus instead of taking the bus
  I hit the wall at kilometre 32 but finished my first marathon.
  mum locked herself out and climbed through my window, neighbours called it a burglary
  Broke my arm on the trampoline, everyone signed the cast, even the head teacher.
  Paintball for Luca's 16th, got bruises everywhere and zero regrets
  vet says bruno ate a sock. bruno is fine. sock is not
  My allergy pills make me a bit sleepy so I take them at night, doctor's idea.
  Pulled the trigger and bought the concert tickets
  I'm writing my thesis about domestic violence laws in Chile and it's heavy but I like my topic.
  Grounded for two days because I gave my brother a haircut.
  My nutritionist gave me a plan with three meals and two snacks and I actually like it
  made rum balls without rum for the school fair
  Visited my aunt in hospital, she has a baby now and he looks like a potato.
  Hanging out with the boys at the skatepark later | I drowned in emails after the holidays, 312 unread.
  parents hid my switch till my grades go up, fair enough tbh
  Playing Among Us with my class, I was the impostor and nobody suspected sweet little me.
  Got my HPV vaccine, arm feels like somebody punched it.
  that rollercoaster in Rust nearly made me puke, went on it twice
  Our debate topic is assisted dying and I got the contra side. | The dumplings I made exploded in the pot
  ate a whole pizza after swim practice and then a second one. growing i guess
  My driving instructor screams more than I do. | first aid course today, i bandaged a teddy
  Sleepover, pillow fight, one lamp did not survive. | Switched from energy drinks to tea, less shaky in the mornings
  the wifi died in the middle of my zoom exam and i aged ten years
  My wrestling coach wants everyone to stay in their normal weight class and eat properly, which is nice of him.
  Grandma's cake has so much brandy in it that I only got a thin slice.
  roommate snores so loud i could strangle him with his own headphones lmao
  We go to Mexico for Day of the Dead and I'm learning to paint skulls.
  Sprained my ankle at basketball, physio says two weeks and no drama | I ghosted my gym and now it sends me sad emails
  new antibiotics twice a day with food, throat already better
  Skipped breakfast because I overslept, had a giant sandwich at ten. | his jokes are so bad its a crime
  Two toddlers, one permanent marker, and a white sofa. That was my babysitting shift.
  The knife skills class at cookery school is the best bit of my week.
  Blood test came back fine, only a bit low on iron, so more lentils.
  I have a crush on somebody and it's torture, the fun kind | The maths test was moved to Thursday.
  my sister ate my yoghurt AGAIN | Our professor told us that half of the course will fail.
  It rained during the whole school trip. | mia says shes going to dye her hair green on friday
  Got a B in geography, highest so far. | The canteen raised the prices and the portions got smaller.
  There was a fire drill at eight in the morning and everybody stood outside in pyjamas.
  My flatmate promised to wash up and went to Berlin instead. | We won the relay!
  the teacher lost our essays and acts like its nothing | My tutor wants to send me her notes later.
  the wifi in this dorm is a joke | Grandma called and told me the whole story about the goat one more time.
  they cancelled the exchange year in canada bc not enough ppl | The seminar was more interesting than I expected.
  My brother is going to run a half marathon, he says, and he gets out of breath on the stairs.
  he asked me to the dance!! | It was a long day with six hours of school and three of band rehearsal.
  mr kowalski will give us the marks back on monday he said
  In my country the school starts in March, here everything is opposite.
  The library closes at six now because of the renovation. | my crush liked my story from 2 weeks ago
  Half the class was ill, so we watched a film about volcanoes.
  Nobody did their part of the group project except Aylin and me.
  My landlady has turned the heating down to seventeen degrees.
  finally understood derivatives, it just clicked on the toilet
  Mum thinks I spend too much time on my phone, says the woman with four hours of candy crush.
  The interview lasted ten minutes and they asked me which animal I'd be. | prof answered my mail with one word. "no"
  Our physics teacher is having a baby and a substitute takes over after Easter.
  I slept through two alarms and a thunderstorm. | sold my old textbooks for 35 euros
  The printer ate my essay five minutes before the deadline. | I miss having someone to tell about my day
  Got passed over again. Twelve years in that company. | lonely tonight
  She moved her things out on Saturday and the flat echoes now
  I shouted at my daughter over a spilled yoghurt and I feel like the worst mother in town
  Torn ACL, season over. I cried in the car. | so so tired, the baby was up every hour
  I don't know how we'll pay for the heating in february
  my best friend from uni got married and i found out on instagram
  I am in this country since two years and still eat lunch alone
  Turned 40, divorced, living in my old bedroom at my parents' house. Great.
  The house is so quiet in the weeks when the kids are with their father. | Third round of IVF didn't work
  Mum didn't recognise me today. She was very polite to me, that was the worst.
  I finished last in my age group after training all winter and I'm embarrassed to go back to the club
  He texted that he needs space. After six years. A text.
  Everything feels heavy and grey this week, I guess it's November | Got laid off by video call, it took four minutes
  I'm ashamed how much I earn less than my little brother
  I gave a presentation and forgot everything, my face was burning
  burnt out i think. even the mails with good news make me want to cry | I keep scrolling through our old holiday photos
  Feeling guilty. I was answering emails during my daughter's school play and she saw it. | Still not over her tbh
  I wanted to be a pro. I'm 31 and I sell printers.
  No one sat next to me at the team dinner and I pretended to be on the phone
  My little boy said he prefers living at daddy's
  Working from home sounded nice but some days I only talk to the parcel guy
  Can't sleep because of the mortgage, same sums in my head every night
  My marriage is more like a flat share now, very friendly and very sad.
  i cried in the toilet at work again, nobody noticed luckily | All my friends have kids and I have a sourdough
  Feel old and fat and invisible today, that's all | Homesick. Today I smelled cardamom in the tram and had to get off.
  My boss made fun of my accent in front of the client, I laughed too and now I'm angry with myself
  we had a stupid fight about the dishwasher and went to bed without saying good night
  Exhausted from caring for dad, and then I feel bad for being exhausted
  My son has been diagnosed with the same illness my mum had, I'm trying to take it in
  the christmas table has one chair too many this year | I regret leaving my old job every single monday
  Nothing I do at home gets noticed unless I don't do it | Broke up. Ate ice cream. Watched the wrong film.
  Why am I always the one who writes first | i'm just empty after this week, no words left
  Dry January day 12, the alcohol free beer is not bad at all | Took my antidepressant with breakfast like every day
  Finally shot the boss after forty tries, then went to bed
  We buried the hamster's toy in the garden because my son thinks it grows
  He hit me right in the face at boxing, great round, I owe him one | I'm going to strangle the printer
  Bloody hands all evening, beetroot for twelve people | My boss will kill me if the slides have that typo again :D
  down 2 kilos since new year with more veg and less takeaway, the doctor is happy
  Cut myself shaving before the interview, had a dot of tissue on my chin the whole time
  Jumped off the bridge today!! Bungee, birthday present from my wife, best day ever
  My toddler bit the postman. We sent him a card. | Bruises all over my shins, indoor hockey season is back
  The cat got her sedative for the trip and snored through the whole of Belgium | Pulled the trigger on the new sofa
  Watched a documentary about a poisoner and then my husband brought me tea, we laughed a lot
  Insulin pump works like a charm, even at the 10k | We're executing the plan on Monday, marketing is on board
  Not allowed to leave the house until the plumber has been
  threw up after the last interval, classic first track session of the year, fine again after a banana
  My daughter tied her brother to a chair because he is the pirate, he asked for it
  Two glasses of wine with the girls and took the tram home
  Colonoscopy tomorrow so it's laxatives and clear broth tonight, doctor's orders, wish me luck
  Dead tired but happy, first 100 miles on the bike | The new anaesthetist on our ward is a riot
  had to put a knife to the pumpkin, the kids did the face
  If I hear Baby Shark one more time I'll jump out of the window, ground floor, into the paddling pool
  Sleeping pill from my doctor for the long flight, slept from Tokyo to Frankfurt | Hanging in there, friday is near
  Our sales guy absolutely slaughtered the competition this quarter | I overdosed on gingerbread
  Ramadan started, the first days without coffee are the hardest and the evenings are lovely
  Suicide squad was better than i expected
  He locked me in! Escape room with the department, we got out with 3 seconds left
  We lost by ten goals, a massacre, and then pizza | My wife doesn't let me near the barbecue since the eyebrow thing
  Half a kilo a week is my dietitian's pace, and this week was half a kilo
  I have the ibuprofen from the pharmacy for my ankle, one in the morning one in the evening as it says
  That curry nearly finished me off, would order again
  Vet said the dog ate the chocolate but not enough to be poisoned, phew
  Spent the whole day burning dead wood with dad | My trainer tortured us with burpees
  The kids hid in the wardrobe and I got a heart attack, well almost | Gave blood at lunch and got a biscuit
  Cut off my ex-colleagues from the group chat, it was 400 messages a day
  I'd rather die than do karaoke with the board | We're trying no sugar on weekdays in our house
  my son asked the lady on the bus if she is dead soon. i wanted the ground to swallow me
  Took a bullet for the team and did the minutes
  Switched to half the blood pressure dose, my GP suggested it after I got fitter
  Crashed and burned at the pitch, but they want to see us again
  The assassin in my book club novel is also a baker, love it
  Playing dead is the only game where I can lie down, so I play it with the twins a lot
  Last supper before the marathon: an obscene amount of spaghetti | I've got a gun to fix the tiles, the glue sort
  Fire at work! One of the drills, we stood in the rain for half an hour
  Threatened my teenagers with a family hike and suddenly the dishes were done
  Lost 70 kilos this week. Sold the old piano. | He whipped me in tennis, 6-1 6-0
  There was a skeleton in my office chair this morning, october is taken seriously here
  Methadone is the name of my cousin's band, they played last night, awful
  Got drunk on my own cooking smell, the glühwein simmered for hours and I had tea
  I can't breathe in this dress but it looks amazing | Ended it all with the phone company, three months notice
  Hit the wall at km 32, walked a bit, still finished | The meeting ran an hour over and nobody decided anything
  My daughter says she'll become a vet | Boss wants everybody back in the office from May
  My husband is going to cook tonight, he announced it like a state visit | The new software crashes every time I save
  My trainer said my form is better than last year | Traffic was terrible this morning
  Carla will take over the project when Jens retires | Somebody ate my yoghurt from the office fridge again
  I ran my fastest 5k since I was thirty | The teacher told us he's doing much better in maths
  They moved the deadline to Friday | The neighbours are going to build a pool, the drilling started today
  Our customer complained about the colour, which he had chosen himself | dinner with the team was nicer than i thought
  My brother promised he'd pay me back next week | The doctor says my cholesterol is fine
  No one answered my mail, it is three days now | Lunch was good, they had dumplings
  Kid has chickenpox, the other one is getting jealous
  My colleague announced that she'll quit smoking on Monday, for the fifth time | you keep asking me the same things
  The heating in our office is broken and everyone sits there in coats | Got the contract signed! | My wife says I snore
  the baby smiled at me today | HR is going to send out the new rules tomorrow | The gym put the price up again
  My mother-in-law arrived a day early with four suitcases | I was in back to back calls from eight to four
  In my country the shops are closed today, it's a holiday | The parcel came, wrong size
  It was a normal day, nothing special happened | i laid the table for two again
  Mum didn't recognise me this morning. She called me "that nice lady".
  tired. just so tired of everything being about his illness
  I'm ashamed that I was relieved when the care home rang to say they had a place | nobody rang on my birthday
  Retired since three months and I do not know who I am without my work
  scan results come thursday and i cant concentrate on anything | The house is too quiet since the children went back.
  feel like a rubbish daughter, i was short with her all morning
  He left me for a woman from his choir, after 31 years. I feel so stupid
  my hair started falling out in the shower and i cried till the water went cold
  Lonely, if I'm honest. The radio isn't the same as company.
  everybody in my class has weekends and i have my brother and his wheelchair. i love him but still
  My son hasn't spoken to me since the wedding and I don't even know what I said
  Found his reading glasses in my coat pocket today and it knocked me sideways.
  worried sick about money, the new wheelchair costs more than our car did
  I feel old. That's all, just old and in the way at the office.
  she was my little sister. it should of been me first, thats the proper order
  My hands are so stiff that I had to ask my neighbour to open the jam. Embarrassing.
  wet myself at the bus stop. i could have sunk into the ground
  Grandchildren visited and all they did was look at their phones. I'd baked for two days
  another flare up, another cancelled holiday, another "we understand" from friends who dont
  I'm grieving for somebody who still sits across from me at breakfast. | heart broken at 63, who'd have thought
  The doctor said the word Parkinson's, and after that I heard nothing more
  Sad today. It's the rain and it's his chair. | crying over a tea towel lol. it was hers
  I was passed over for a man half my age, whom I trained myself
  very down today, my country is at war and I see it on television only | Fed up with being brave for everybody
  worn out. up four times with him and then the washing machine broke
  Feeling blue. My eyes are getting worse and I couldn't thread the needle for my granddaughter's costume
  Ive got no one to tell the small things to | We sold the farm this morning. Four generations.
  My wife's gone into the hospice and I don't know what to do with my evenings | i miss being hugged. silly isnt it
  Everyone asks how she is. Nobody asks how I am. | Honestly quite low, the chemo makes even tea taste of metal
  I snapped at the nurse and I feel awful about it, she was only doing her job
  jealous of couples in the supermarket. how pathetic | The chair at the bridge club next to me stays empty now
  I'm scared of forgetting his voice. | at 58 i'm the oldest one in the job centre and it shows on their faces
  Today I feel very alone, my sons are far away in Canada and the call was short
  hurt. my sister told everybody about my diagnosis before I could
  Didn't get up until noon, didn't see the point of rushing on a Sunday without her roast
  nothing went well today and i look terrible and the cake sank | My knees are killing me after all that weeding
  took my morning pills with porridge, like a good boy | I'd kill for a decent cup of coffee in this hospital
  Cut my finger slicing onions, plaster on, stew saved!
  Dry January is going well, though my golf friends are laughing at me
  lost 2 kg since october, the diabetes nurse was pleased
  The grandkids tied me to a chair and were pirates all afternoon
  the vet gave the cat an injection and she hasnt forgiven me
  Watched a murder mystery with mum. She guessed the killer before I did
  my daughter shot me at laser tag five times. i'm 66!! | Insulin done, sugar is 6.2, all good
  I died laughing when dad told the priest his joke about the nun
  Had my colonoscopy prep yesterday. Not a lot of sleep, but the result was clear
  beat my neighbour at chess, absolutely slaughtered him
  We are planning a trip on the Danube and I'm reading about the bridges of Budapest
  The doctor halved my blood pressure tablets because I'm doing so well | That meeting was suicide by powerpoint
  My grandson swallowed a button. Doctor says wait and it will come out by itself, he's proud of it
  ramadan starts tomorrow, doctor says i must not fast because of my kidneys so i cook for the others instead
  Bruise the size of a plate from the blood test, the nurse apologised three times
  I could strangle whoever designed these pill boxes haha
  The physio tortures me every Tuesday and I bring her biscuits | Finally deadheaded all the roses
  mum threw her slipper at the telly because of the referee
  My new diet: more beans and less sausage. The wife is opening the windows.
  burnt the lasagne, smoke alarm went off, deaf uncle slept through it | Today we put the old boiler out of its misery
  shooting pain in my heel is nearly gone since i got the insoles
  I drank too much at my brother's 70th, took a taxi home and now I'm hugging the toast
  The boxing class for Parkinson's is brilliant, I hit the bag for forty minutes
  grandad keeps hiding his teeth and then says they've been stolen
  Listening to a podcast about Jack the Ripper while I iron | bit the bullet and bought the stairlift
  He beat me again! Scrabble, 312 to 280. | Sleeping tablet worked, the one the doctor prescribed, seven hours straight
  My wife says I am not allowed in the kitchen anymore after the thing with the blender
  the deadline for the care allowance form is friday and its 40 pages
  Picked mushrooms with an expert from our club and threw out everything we weren't sure of
  Played the dead king in our amateur theatre. I lie on the floor for twenty minutes, best role I ever had
  The dog had an operation and looks very offended with his cone
  We visited the battlefield at Verdun, very impressive and very cold
  chemo number 4 of 6 done, ate two pancakes after! | Gave blood for the fiftieth time and got a pin
  changed from butter to olive oil, cholesterol is down
  My grandson is hooked on a zombie game and has taught me how to survive the first night
  she smashed it!!! my niece passed her nursing exam | I've got a frog in my throat and choir is tonight
  took dad for a spin and he criticised every gear change
  Threw up on the ferry to Mull, as I have every year since 1988
  switched to alcohol free beer, cant taste the difference tbh
  In our yoga for seniors the last exercise is the corpse pose. I am very talented at it
  pharmacist checked all of mums tablets with me, two of them she doesnt need anymore
  My son is training as a policeman and had his first day at the shooting range
  Went on an escape room with the family, locked in for an hour and my wife found every key
  killing time in the waiting room, candy crush level 812
  The knife sharpener came round the village today, everything cuts like butter now
  bloody slugs ate all my lettuce, war has been declared | Weighed myself: same as last month, and that's fine by me
  my rheumatism says it will rain and the weather man says no. we'll see who dies on that hill
  Hip operation went to plan, they had me on my feet the same evening
  Mum's asking for gin in the care home. The nurse says a small one is allowed on Sundays.
  grandchild painted herself blue and looked like a drowned smurf
  Rum cake for the church bazaar, the vicar had three slices
  told my boss he can shove the night shifts, politely of course, im 61
  Made a will at the notary with my husband, we've put it off for ten years. Then we had ice cream
  The last episode finished me, I can't believe they killed off the inspector
  Blood everywhere!!! Only a nosebleed, but the white sofa will never be the same
  The doctor says the new hip is healing nicely | my son is coming on saturday with the kids
  They've cancelled my appointment for the third time. | dad slept through the night!!!
  My neighbour told me she'll drive me to the clinic next week
  the physio said i should be walking without crutches by may | Nobody at the council picks up the phone
  mum ate a whole bowl of soup today and asked for more | My daughter wants to move back in with us
  the new carer talks to my wife as if she was a baby | I slept badly because of the wind.
  They will decide about my pension in June
  bus driver didnt wait, he saw me running with the rollator, he looked right at me
  My sugar was a bit high this morning | The choir sang better than it ever has.
  my teacher said i can have extra time because of mum
  My brother says that he will pay half of the home, but he says many things
  the cat brought in a live mouse during my zoom call with the rheumatologist
  Blood results are back and everything's normal | She smiled at me, for the first time in weeks.
  your questions are always the same | The pharmacy had only the generic ones, and they are bigger
  kids upstairs were jumping till midnight again | My husband's going to ask for shorter shifts, starting in autumn
  It took us forty minutes to get his shoes on | hearing aid is whistling
  they gave my desk to the trainee while i was on sick leave
  A young man helped me carry the shopping up to the third floor, and he wouldn't take a penny
  My granddaughter got the apprenticeship! | knee clicked all the way to the shop and back
  Three people from my old firm came to the funeral
  The specialist will see me again in six months, he says it's stable
  I had visitors today, and my sister in law talked for two hours about her kitchen | nobody texted on my birthday
  i dont have any friends in my class | worried about money again | im a bad mother, i shouted at them all morning
  my daughter hasn't called for three weeks | the baby doesnt sleep and neither do i
  I am ashamed that I can not read well | heartbroken but i'll be fine | too tired to cook, too tired to talk
  I miss my country, here nobody says hello | everyone else is getting married and im still in my old room
  My boss laughed at my idea in front of everybody | exhausted, third night shift in a row | feel ugly today
  I sold the farm. Sixty years, and now it's just a field of somebody else's. | our cat is missing since tuesday
  sick of being the one who always calls first | I still set two cups out in the morning.
  my team mates didnt pass me the ball once | worried about my son, he starts at the new school
  been crying over an old song, silly me | nothing went well really, just one of those days
  3 years together and he didnt even say goodbye | no energy at all
  Everybody at the table laughed and I didn't understand the language | gutted we lost the flat
  the kids are at their dads this weekend and i hate it | im just really down about the breakup still
  it hurts to see her with him | scared of the operation on thursday, its only my knee i know
  I said something nasty to my sister and can't take it back
  Found his old jumper in the cupboard and had to sit down for a while.
  its christmas and im working alone in the petrol station | overwhelmed. kids, laundry, emails, all of it
  took my pills, had breakfast | im starving, whats for lunch | shot some great photos at the lake
  finally beat the last boss, died like 30 times | Visited my brother in hospital, he is coming home tomorrow
  ramadan so no food till sunset, feeling good | my toddler bit the cat | deadline on friday is killing us all
  blood test this morning so no breakfast | I have to kill two hours at the airport
  the kids painted the sofa. i will strangle them one day :) | insulin, porridge, walk. the usual
  my cholesterol is down, doctor is happy | got smashed at badminton by a 70 year old
  Went to a whisky tasting by bus, learned a lot | lost 500 grams since last week, yay
  my boss will kill me if i'm late again | the wasps have to go, getting a man in on monday
  ibuprofen for my headache and its better now | bleeding nose at practice but all good
  shooting range with my dad, got 8 out of 10 | the printer is dead again
  we hide from the kids in the kitchen to eat the good biscuits | im dead after that leg day
  grandson fell off his bike, two plasters and an ice cream | 0.0 beer tastes ok actually
  Flight was hell but the beach is lovely | my sister kicked me under the table because i nearly told about the surprise
  whipped the cream too long, now its butter | sparring at judo, got thrown about ten times, loved it
  my son wants to be a vampire for halloween, blood everywhere | played among us, i was the killer twice
  the antibiotics are finished today, ear is fine | soup diet lasted till 4pm hahaha
  we put our old cat on diet food and she hates me | broke up the fight between my hens
  Kidney check was good, see them in six months | had a nightmare about zombies, too much cheese
  traffic today omg kill me now | got locked out, the neighbour had a key luckily | wisdom tooth out, only yoghurt today
  vitamin d and a banana, thats my breakfast | my boss was in a good mood | She said she will call me on monday
  kids were good today | the meeting went well | internet is down since this morning | my sister is having a baby!
  got a B in history | neighbours are so loud | The plumber didn't come. | sold two paintings
  my son will cook tonight he says | they changed the shifts again without asking | slept ok, woke up once
  Finally the parcel from my brother arrived | teacher said my essay was the best one | the new guy is nice
  my wife wants to paint the hall green | you ask the same thing every day | we won!! | the app logged me out twice
  mum says i'm on my phone too much | First snow this morning, very pretty.
  the customer was rude but my colleague helped me | tom is going to bring the drill back on saturday
  the doctor said its only a cold | train was full, stood the whole way
  Our landlord will fix the heating next week, he promised | They will close the post office in our village
  my roommate ate my yoghurt | not much, it was a normal day | the lady in the shop said my english is good
  i have been told to lose two kilos before the operation, with a plan from the hospital
  lost one kilo this month, walking every evening | my trousers are loose, thats three kilos since spring
  the scale says 71, same as last week | the dietician gave me more to eat, not less
  i put on two kilos on the cruise, worth it | fasting from eight to noon suits me
  the fast is over at sunset and mum makes lentil soup
  no breakfast today because of the blood test, then a big roll afterwards
  nothing to eat from midnight, the operation is at seven | the soup diet ended at lunch, my colleague had cake
  lent: no chocolate, day twelve | i had 300 calories of cake and regret nothing | the bike says i burned 400 calories
  i ate so much i cant move | i skipped pudding because the soup was so good
  we only had crisps for dinner, the move took all day | lunch was an apple and a sandwich, on the train
  i was too busy to eat until two, then i had two plates | the baby threw up on my new shirt
  my son was sick in the car, all over the seats | we all had a stomach bug, the toilet was very popular
  something in the prawns was off, spent the night in the bathroom
  morning sickness, week nine, and biscuits by the bed | the cat throws up behind the sofa, always behind the sofa
  my doctor changed my heart tablets and i feel better
  the new blood pressure pills make me cough, ringing the surgery about it
  the doctor is taking me off the antidepressants, slowly, over three months
  my cardiologist says i may stop the thinners in june | stopped the antibiotics today because the course is finished
  the nurse set up my new insulin pen | my sugar was 6 this morning, the nurse is happy
  the pharmacy gave me the wrong pills and noticed it straight away
  i have a box for my tablets now, with the days on it
  my mother has eleven pills a day, i sort them for her on sundays | picked up the prescription, the queue was endless
  two paracetamol and the headache is gone | the dentist gave me something for the pain and i talked nonsense
  one sleeping pill on the flight, as the doctor said, and woke up in tokyo
  i gave my son his adhd tablet and he did his homework | my daughters epilepsy is under control, no fit for a year
  the dog has to take heart tablets, he only does it with cheese | the vet gave us morphine for the horse
  the chemist explained which of my tablets dont go together | my husband had his last chemo today and rang the bell
  dialysis day, i read half a novel there | a beer in the sun with my brother
  two glasses of wine at the book club, my wife drove
  we tasted nine whiskies and spat most of them out, then the bus home | i was the driver, so lemonade all night
  champagne, because sara passed | hungover, never again, pass me the crisps
  a bit tipsy after one sherry, my sister laughed at me | three weeks without a drink and i sleep like a baby
  i am eight years sober today and there is cake | my sponsor and i had coffee | the clinic says my liver is fine again
  a year clean on saturday, my son is proud | went to my group tonight, it was a good one
  i was stopped by the police, only because of the light at the back | drove the kids to school and sang all the way
  the car smells of wine because a bottle broke in the boot | drove home after the night shift, slept till two
  my father gave up his driving licence, all by himself | long sleeves today, the office is freezing
  my daughter only wears long sleeves since she saw that film star | new foundation, it even covers my freckles
  the concealer cant do anything about these night shifts | a scarf for the wind and sunglasses for the style
  i covered the scratch on the table with a plant | the stain on my sleeve is curry
  walked into a lamp post while texting, the bump is impressive
  a black eye from the cupboard door, my colleagues tell me the wildest theories
  fell off the ladder picking cherries, only my pride is bruised | the kitten scratched my arms, i look like a map
  burned my wrist on the oven, the bread is good though
  bruises from moving the piano, a good story for the grandchildren
  my wife has all the passports in her bag, the plane goes at nine | he is checking my phone because it doesnt charge
  my boyfriend reads my texts to me while i drive | my wife wont let me have the last piece, fair enough
  my husband says i am not allowed to touch the barbecue | he gives me money for the tickets tomorrow
  my dad is strict about bedtime, even when he is the one who falls asleep first
  mum took my phone until the homework is done | i have to ask my parents before i go to the concert
  my parents are coming, so i hide the mess in the wardrobe | dad shouted because we lost again, at the television
  my mother hides the presents in the cellar | the kids hide under the table and think i dont see them
  a massage for my back, i fell asleep on the table | the coach was pleased with us and bought ice cream
  our secret is that the cake came from the shop | dont tell my wife, i booked paris for her birthday
  my uncle taught me to drive in a field | the photographer wants more pictures of us, in the park
  i sent my aunt photos of the baby, now she wants one each day
  my cousin marries in july and the whole village is invited
  the wedding is in my grandmothers village, three days of food
  im getting married in summer and my father cries already | my parents like my fiance more than me
  my sister found a husband at the bakery | we fly to my country in the holidays and i cant wait for the beach
  the boss locked up late and we got pizza | my contract was renewed for two years
  i owe my brother fifty euros and a dinner | the agency still has my papers, i start on the first
  we work the whole night before the opening and then we party
  my manager asked me for dinner with the team at the hotel | the carer made me laugh today with her songs
  my son took my bank card to the shop and came back with flowers | the nurse woke me at six to ask how i slept
  my granddaughter manages my money, she is better than the bank | the lady who helps me wash has warm hands, thank god
  my grandson is rough with his toys and gentle with me
  the baby cried for three hours and then smiled as if nothing was | i rocked the baby until my arms fell off
  my twins scream in stereo | i shouted at the kids and then we all had hot chocolate
  i put the little one down in her cot and closed the door for five minutes, then it was better
  my son fell off the sofa, cried, and did it again | i said sorry to my daughter for being so loud
  i was short with mum today, she asked the same thing nine times | my boy wants to be a soldier, a pirate and a nurse
  i could wring the printers neck | if he whistles once more i move my desk
  my sister wants to kill me because i wore her jumper | we are waiting for him behind the pub with a cake and a guitar
  i have his address and a bag of plums from our garden | the whole team is on the list for the party
  everyone will know my name on monday, its my first day as a teacher | we break his record on saturday
  revenge is ours, we won the return match | someone rang the bell and ran away, the neighbours kids
  a man followed me out of the shop with the umbrella i had forgotten | my ex was at the party, we talked about the dog
  i found a camera in my grandfathers things, it still works | the new neighbour is always at the window, she waves
  a car stood outside all night, it was the electrician sleeping | i gave my records to my nephew, he has a player now
  cancelled the gym, i run in the park instead | found a home for all five kittens
  cleared out the attic, now somebody else can enjoy the trains
  ended the lease, we move in with my parents until the house is done | i put all the passwords in one place, finally
  we went to the notary and then for lunch
  my wife knows now where the insurance papers are, i know where the scissors are
  the last day of the holidays, tomorrow school again | last time in the old office, i took the plant home
  i leave on wednesday, three weeks of portugal | i wont be here on thursday, its my day off
  no thursday meeting this week, hooray | i wont need the alarm tomorrow
  im off the grid for the weekend, in a hut without internet | i said goodbye to my class, they sang
  i wrote a letter to each of my grandchildren for christmas | wrote to my daughter, she is in peru for a year
  the note on the table says that the soup is in the fridge | recorded a video for my sisters fortieth
  told my friends that i love them, i was a bit drunk on happiness
  i watch the trains with my grandson, he knows them all | from the bridge you can see the whole valley
  my new way to work goes along the river | the view from the car park roof is the best in town
  swam far out today, the water was like silk | a long drive by myself with loud music did me good
  the ice on the lake holds, we skated until dark | i know the timetable by heart, the bus is never on time
  the rope for the boat is too short | the beam in the barn has worms, the carpenter comes
  the gas man checked the boiler, all good | i sharpened all the knives, now i am afraid of tomatoes
  the razor cut me on the chin, as on every monday | it is so quiet without the children, i read a whole book
  i feel so calm since i have decided to change jobs | i have decided, it will be the blue kitchen
  the date is set, we marry on the fourteenth | everything is planned down to the flowers
  i feel light since i told my boss | finally at peace with my neighbour
  the sleeping bag is called "mummy" and i slept like one | i slept so deep that i didnt hear the alarm
  i could have slept for ever in that hotel bed | i want to lie down in the snow and make an angel
  nobody found me, i won at hide and seek | disappeared into the bathtub for an hour
  my character died in episode four and i have the week off
  i play the body in the village theatre, i only have to lie still | the murderer was the gardener again
  we read about hunger in the war, the class was very quiet | my essay is about suicide in greek plays, two pages to go
  i am a nurse on the ward for eating disorders, today was a good day
  training for the lifeboat crew, i was the one who drowned | first aid course, i broke the dummys ribs
  the fire brigade visited the nursery and i got to wear the helmet
  i work in a pharmacy, today we counted four thousand pills
  as a butcher i cut meat all day, at home i cook vegetables | im a midwife, two boys and a girl last night
  the boys tied me to the tree and forgot me when the ice cream came
  my niece shot me with her water pistol, a clear hit | i was thrown by my judo partner and by the bill afterwards
  the horse bit me, because i had the carrot in the wrong pocket
  my brother pushed me into the lake in my clothes, it was 35 degrees | we wrestled for the remote control
  the meeting ran so long that i have grown a beard | this spreadsheet is my enemy | my head explodes, numbers all day
  i melt, its 38 degrees | dead phone, dead bulb, dead battery, what a day | i suffocate in wrapping paper
  lol my mum found my secret snack drawer | ngl that test ended me, but i passed | dead 💀 he sent it to the teacher
  the new album has me crying in the club | my crush said hi, i have left this world
  i ate a whole jar of pickles, send help | brb dying of cringe, my dad dances
  i took the last pill of the pack, holiday from the pill now | my inhaler is empty, getting a new one after work
  forgot my iron tablet today, take it tomorrow | i asked the doctor if i can take less, she said lets see in may
  my back is better, i need fewer painkillers now | weighed in for the boxing club, 64 as always
  ran 25 km and had two burgers | i stopped counting calories and i feel free
  my new gym has a trainer who tells me to eat more | her coat still hangs in the hall
  i keep her voice on the answering machine | i was unkind to my father and now i cant say sorry any more
  the bed is too big since he is in the home | my wife does not know me any more, but she smiled
  the cemetery was full of snow and i was the only one there | they talked about me in the changing room
  i was the only one without an invitation | she sits with the others now
  my best friend moved away and writes less each month | i eat my lunch in the library, alone
  i failed again and have not told my parents | i spilled coffee over the boss and want to sink into the floor
  i gave the wrong answer in front of everybody | i got the lowest mark of the whole class
  i feel like the stupid one at work | the doctor says i cannot dance any more
  my hands hurt so i had to give up the piano | my eyes are getting worse and i miss reading
  i am not what i was, the stairs told me | waiting for the results, i have cleaned the whole flat
  the lump is probably nothing, i cant stop touching it | he moved out and took the cat
  he has somebody new, she is younger | we sleep in separate rooms now | i signed the papers and then i did the shopping
  i saw him with her in our cafe | my daughter doesnt ring | my son didnt come for christmas
  i stood in his old room and folded a shirt | the grandchildren live in australia and grow up on a screen
  my brother and i dont speak, because of the house | another month and not pregnant
  her little bed is still in the cellar | everybody around me is pregnant | the doctor said it wont happen for us
  im so lonely here, i talk to the radio | nobody has said my name since friday
  i dont understand the jokes in this country | i miss home, the smell of it | on sundays i ride the bus to see people
  moved for the job, and now i have a job and nobody | i lost my job and still get up at six
  thirty years, and then a letter | i sold the shop, it was my fathers | i cant pay the heating and feel ashamed
  borrowed money from my son, that hurt | the farm has to go, the cows were picked up today
  i cried in the toilet at work and then did the meeting | i cant stop crying and dont know why
  i feel grey and slow, like the weather | i am empty after the exams | no energy, no ideas, only tea
  it is one of those days where everything is heavy | i dont like myself today
  im tired to the bone, the baby doesnt sleep | worn out from caring for mum, i need a weekend off
  i am at the end of my strength with the twins, my sister comes tomorrow | i carry everybody and nobody asks how i am
  i feel guilty that i was glad to be alone | my boss tore my report apart in front of the team
  the customers shout at me all day | i worked the whole weekend and he didnt even say thanks
  they gave my project to the new guy | i am the oldest in the office and nobody asks me any more
  they forgot me when they ordered lunch | afraid that i will lose the flat | i lie awake because of the money
  im worried about my sister, her husband lost his job | im nervous about monday, my stomach is in knots
  i hate my nose | i feel fat in that dress and stayed at home | my skin is awful again, i didnt go to the party
  i compare myself with everybody | i feel ugly next to my friends | i dont want a party, i am thirty and alone
  nobody swiped right, nobody | he didnt text back after the date | she said i was nice, only nice
  he forgot my birthday | i was stood up and the waiter was so kind that i cried | the cat hasnt come home for a week
  i gave up on my novel | the band split up | my dream job went to somebody else | rejected, again, with a nice letter
  i had hoped for more from this year | everything i start falls apart halfway
  I've finally written my will, and my wife and I celebrated with fish and chips
  The notary explained to us who gets the house one day, and my son asked whether he could have the dog
  I gave my piano to the school, it had been standing there for years and now children play on it
  My neighbour has my cat until Sunday because I'm in Rome
  I asked for a room on the top floor because of the view, and we saw the fireworks from the balcony
  I take the scenic route over the gorge, the leaves are red and gold now
  I stood on the bridge for an hour to photograph a kingfisher, and then a child scared it away
  I've counted the tablets in the first aid box, because at work somebody has to do it once a year
  Everyone says I look so relaxed, it's the new mattress
  I won't be here next week, my colleague will take over, and I'll be lying by a pool
  I picked the hymns for our wedding, three of them, and my father wants to sing one alone
  We said goodbye to the old boiler with a minute's silence
  Since I retired I do not set an alarm any more, and the mornings belong to me
  I jumped out of a plane with a man called Steve on my back, and I'd do it again tomorrow
  A rope round the waist, a helmet, and down the waterfall we went, my knees are still shaking
  I came second to last in the race, and the last one was a man dressed as a banana
  My husband hid my phone so that I'd finally finish the puzzle with him
  My son hid in the cupboard, and we searched for half an hour until he sneezed
  My manager took us all to a hotel by the lake, and we built a raft that sank
  My mother-in-law says that I'm allowed to help in the kitchen now, after eleven years
  My husband chose my dress for the ball, and to my surprise it fits
  He rings me every hour, because his football team is in the final and I have the television
  My brother swears that the dent was there before, and the dent says otherwise
  The police came because of the noise, and then they stayed for a sausage
  A policeman stopped me and asked for directions
  The plumber has been in my bathroom since eight, and I've begun to cook for him
  My sister bit into my burger and I will never forget it
  My horse trod on my foot, and I've got a toe in all the colours of autumn
  My daughter used me for her first aid course, so I'm wrapped up like a pharaoh
  I was stabbed, shot and poisoned tonight, the amateur dramatics club had a good first night
  In the play I'm the widow who did it, with arsenic, and I get a lot of applause
  I hit my thumb with the hammer, the picture hangs crooked, and the cat is impressed
  I got a needle in the arm and a biscuit afterwards, flu season has begun
  I've pricked every finger on those roses, but the hedge has a shape again
  The physio pressed on a spot in my back until I saw stars, and now it's gone
  They opened up my knee, cleaned it, closed it again, and I'm already on the bike
  The surgeon drew an arrow on my leg so that he wouldn't forget which one
  The osteopath cracked my neck, and my husband in the waiting room went pale
  I chopped so many chillies that I shouldn't have touched my eye | I burned the sauce, the pan and my reputation
  I've killed every plant that I was ever given, and now my aunt gives me a cactus
  My tomatoes died last night, the frost came a month early
  I cut down the dead cherry tree, and there's suddenly so much light in the kitchen
  The mice in the attic have won, we're calling somebody
  I've poisoned nobody with my mushroom soup yet, I only pick the ones my grandfather showed me
  My nephew told the whole restaurant that I had drunk the dog's water
  My four year old told the nurse that mummy drinks, and she meant tea
  My little one says she'll marry the postman and put me in the shed
  My daughter wrote that I'm the meanest mother in the world, because of the broccoli
  The teacher laughed because my son wrote "my dad goes to the pub for work", he delivers the beer
  The baby threw her spoon at grandpa, a perfect hit, and he asked for more
  I have not slept since Tuesday, or so it feels, the puppy wants to go out every two hours
  The choir tour was mad, we sang in a prison and in a brewery
  We had a power cut, so it was candles, cold beans and ghost stories
  My team was slaughtered, five nil, and our goalkeeper asked for a cuddle
  Our quiz team is called "dead last", and today we lived up to it
  We've lost the match, the ball and the goalkeeper's glasses
  I won a pig at the raffle, and my wife isn't speaking to me or the pig
  My liver deserves a holiday after that wedding, I'm on tea for a week
  I had a beer with my dad, and he told me how he met mum
  We drank the good wine that we were saving for a special day, and it was a Tuesday
  A small brandy after the goose, and grandpa slept through the presents
  I didn't drink at the party, I danced on the table anyway | There's rum in the cake, so the children got the other one
  Twelve weeks sober, my skin looks as if I had been on holiday | The pub quiz, two shandies, and home on the last tram
  I've swapped my evening beer for a walk, and the dog is delighted
  I ate half a kilo of cherries, and now I'd rather not move | Four helpings of dumplings, my belt has surrendered
  I have put away six pancakes and I'm not ashamed | We've eaten so much cheese in France that I dream of cows
  I haven't eaten since breakfast because the wedding lunch was at four, and then there were seven courses
  I'm so hungry that I looked at the dog's bowl with interest, dinner's at seven
  I had soup for three days after the wisdom teeth, and today I bit into a roll like a wolf
  The doctor says my cholesterol is better, so I celebrated with an egg
  My weight is the same as ten years ago, it just lives somewhere else
  I've gained three kilos since the baby came, and my mother says it suits me
  My doctor is pleased, the four kilos I'd lost through the flu are back on
  The scales at the vet's say that my dog weighs more than my niece
  I carried forty kilos of cement up the stairs, and I'm not twenty any more
  I lifted a hundred kilos today, and the entire gym pretended not to look | I'm 92 kilos, and the horse sighed
  I cycled to my mother's and back, 60 kilometres, and there was apple cake at both ends
  Ramadan has begun, and my non-Muslim colleague eats his sandwich under the desk out of politeness
  Yom Kippur is over, and I've never enjoyed a bagel so much
  I do the noon to eight thing with the eating, my doctor knows, and my sugar has got better
  The doctor halved my blood pressure tablets because I've been walking so much
  I was allowed to stop the cortisone today, we had reduced it week by week
  The pharmacist noticed that two of my medicines don't go together and rang my doctor
  I dropped my tablets down the sink by accident, the pharmacy gave me new ones within the hour
  I forgot my thyroid tablet this morning and had it with the second coffee
  My mum gave me a paracetamol and a hot water bottle, and the cramps went away
  My daughter had her first insulin pump fitted, and she has put stickers on it
  My father takes nine tablets with one gulp, he is proud of it, the doctor has prescribed them all
  The anaesthetist asked me to count to ten, I got to four
  Our cat gets Prozac from the vet and has stopped hating the sofa
  The whole ward sang for a patient who's going home after three months
  I work nights in a hospice, and today a lady taught me to play rummy
  I am a social worker, we found a good place for two children today
  I train guide dogs, and today one led me to the butcher's
  I'm reading about the witch trials for my thesis, it's grim, but the librarian brings me biscuits
  The new season starts with a body in the lake, and I've already got a suspect
  We visited the catacombs, six million skulls, and then had crêpes
  At the museum there was a guillotine, and my boy wanted to know if it still works
  I've got a tattoo of a swallow on my wrist, it stung a bit and my mother cried
  I pierced my ears again at fifty, one bled a little, and I feel nineteen
  My hairdresser cut off twenty centimetres, and my husband noticed after two days
  I wear sleeves and a hat, because I burn after five minutes in the sun
  The make-up lady gave me a wound on the forehead for the film, so the man at the petrol station wanted to call an ambulance
  I fell into the canal with my bicycle, and a student pulled out first me, then the bicycle
  I slipped on the ice in front of the whole school, and they gave me points
  We got stuck in the lift with a man who had a whole salmon with him
  Someone has been following me for days, it's the neighbour's goose
  I get a letter from the same man every week, he's ninety and we play chess by post
  Someone left flowers at my door, and they were for the lady upstairs
  An unknown number rang eleven times, it was my mother from her new phone
  My ex brought back my drill, we had a coffee, and it was all right
  My daughter's boyfriend is twenty-one like her, cooks for us and is afraid of our dog
  My coach gave me a lift home with the others, and we sang the entire way
  Our priest has danced at my wedding, until two in the morning
  My uncle showed me how to shave, I've got five plasters on my chin | he smashed me at table tennis
  the exam murdered me but i think i passed | my brother stole my hoodie so i stole his life, in the game
  took the tram, took my pills, took a nap | ate nothing fancy, just noodles | didnt drink a thing, didnt miss it
  lost weight, found my old jeans | no sugar for a week and my wife has hidden the honey
  I keep my father's watch wound, and it is the only thing in the house that still ticks
  I rang my mother's number by mistake, and a young man answered
  My wife's glasses are still on the windowsill, and I clean them on Sundays
  I gave a talk and half of the room was looking at their phones
  I wish that I'd said yes when he asked me to come fishing | My sister got the house and I got the advice
  My son has unfollowed me, and I only noticed because my neighbour showed me his pictures
  I've been left off the list again, and they said it was an oversight
  I smiled all day, and it was the most exhausting thing I've done this week
  My husband talks to the television more than to me | My friends have all got children now, and I've got a plant
  I'm the reason that we lost the client, and everybody is being very kind about it
  The bank said no, so the bakery will stay a dream | I had to sell my grandmother's ring, and the man put it on a scale
  The doctor was kind, which is how I knew that it wasn't good news
  My hands shake a little since the diagnosis, and I can't do my buttons
  I had to hand in my driving licence, and now the village has become very small
  The nursery is painted yellow, and we keep the door closed
  My daughter wants to live with her father, and I said that I understood
  My mother told me that my sister would have done it better | She has kept the ring and sent back my books
  I saw that he's bought the sofa we always wanted, with her | It's been a year since he left, and I still cook too much
  I don't feel at home in my own kitchen since my mother-in-law moved in
  I was the last one to be picked up again, and the teacher had to wait with me
  The others went for a drink after work, I saw it on the photos
  I can't follow when they speak fast, so I laugh when they laugh | I come from a place that isn't on the map any more
  I'm too old for the job and too young for the pension | My pupils don't listen to me, and today I didn't listen either
  I didn't like the person I was at dinner | I told a secret that wasn't mine, and she won't talk to me now
  I forgot my best friend's birthday, and she said it was fine in that voice
  I feel like a spare part at my own family's parties
  I am worried that I've picked the wrong profession, after nine years of studying
  The rain came through the roof, onto the only picture I have of my grandfather
  Nothing bad happened, I'm just sad like a wet coat
  I sat in the car outside the house for ten minutes, because I didn't want to go in and be cheerful
  my grandad is in a home now and asked me when hes going home | mum cried at the sink and i didnt know what to do
  my team got picked without me | he likes my best friend | my voice broke in the middle of the solo | i just feel meh
  nobody saved me a seat | i miss how it was before | everyones moving on except me
  feel like a failure, third time i failed the theory test | i cant do anything right this week
  need an excuse for being late again | need a costume and a good story for carnival | need a scarf, its minus ten
  found a concealer that survives my shift | the bruise on my shin is from the coffee table, my oldest enemy
  split my lip on a baguette | told work i have the flu because i have the flu | was home before the rain
  was back before he noticed, and the cake was a surprise | the shopping took twenty minutes, a record
  his shirts are ironed, mine look like paper bags | the kids were quiet, which is never a good sign
  dad fell asleep in front of the match | mum and dad danced in the kitchen
  slept in the kids room, there was a monster | i locked my door because my sister steals my socks
  found a tree that we want to plant | bought rope for the swing
  got the ladder from the garage and picked the last apples | wrote the last card, forty christmas cards
  i finished the goodbye video for our teacher | my debts are paid, we had pizza | last day of the month, pay day
  last supper in the old flat, on boxes | last walk of the day with the dog, full moon
  we wont need the winter tyres, its 20 degrees | new blades for my ice skates
  bought antiseptic and plasters for the camping trip | the broken glass is swept up, nobody is barefoot now
  the hot plate works again | cut only the fringe, i said, and now look at me | we got even with them in the second half
  showed her how to fix the chain on her bike | put something in his coffee, it was cinnamon
  waited at his car with balloons | the shed burned down years ago, we built a new one
  my daughter taught me a lesson in maths | our dog learned to sit, for cheese
  drove into the crowd of cows on the road, very slowly, they did not care | sent him the pictures from the holiday
  the video of my fall has 300 views | met a guy from my game group at the fair, we were eleven people
  the landlord was nice and gave us tomatoes | worked off the pudding in the garden
  the driver came at ten and the wardrobe is in | my mother picked a man for me, he is the new gardener
  hid my passport so well that i cant find it | the carer did my hair | i rang the bell at night and she brought me tea
  my son shouted from the ladder that he needs the other hammer | signed the papers for the new kitchen
  my nephew wants my old radio | the nurse was quick and i felt nothing | the night nurse and i watch the same series
  dont leave me alone with the biscuits | i dont trust myself with the credit card in that shop
  please take the chocolate out of my kitchen | im afraid ill eat it all | i want out of these shoes
  i want my money back for that film | return to sender, the parcel was for number nine
  i unsubscribed from forty newsletters | i would like to be a cat on a warm stone
  insurance covers the dent, i checked | an accident on the a3, we stood for two hours
  took the corner too fast and lost the ice cream | the gas bill is lower
  cooked with all windows open because of the fish | the boat didnt sink, i did, up to the hips
  let myself sink into the sofa | dads 45th, we gave him a kite | my friend went first and then i dared to jump in too
  twins turned three, double cake | the scar on my knee itches when it rains
  they let me out of the clinic with a new hip | my sister found me at the airport, i had the wrong terminal
  he cracked a joke and i spilled my tea | he threw me a kiss from the tractor
  he ripped his trousers in front of the bride | he sat in the dark waiting for me with a birthday cake
  he squeezed my hand under the table when they said our name | she broke the record with the bat
  my wife tells the kids to hide from me, its a game | she locked me on the balcony by accident and went to the shop
  my teenage son is stronger than me, he carried the washing machine | my daughter steals my jumpers
  hes outside in his car, were going to the sea
  he climbed over the balcony with flowers, like in a film, and broke the flowerpot | my new number ends in 007
  somebody is in the house, its my son with his washing | the house smells of cinnamon
  my dad is lying on the floor and plays trains with my son | my mum wont wake up before ten on sundays
  my baby went red and then the nappy was full | im ten weeks pregnant and live on crackers
  im fifteen and got my moped today | im eleven tomorrow
  we were passed around at the wedding, every aunt wanted a dance | i keep washing and the stain stays
  the doctor did an examination of my ear and found a bead
  the taxi driver locked the doors because of the monkeys, we were on safari
  highlight of the day: dad came home with a puppy | best moment: when the baby fell asleep
  what did i learn today? a new knot, the bowline | who supports me? my knee brace | energy zero, but the sofa is free
  how am i? still here, the train isnt | i thank the lord for today and for the plums
  dont eat the yellow snow, i told the kids | dont eat at that place, the chips were cold
  ate nothing spicy today, my stomach says thanks | not a single biscuit left, the kids have friends over
  zero sugar, zero taste | only tea for breakfast because we were late
  only tomatoes this week, the garden is exploding | half an apple for me, half for the horse
  skipped the gym and went to the pool | skipped school assembly because of the dentist
  one rice cake and the baby has eaten the rest | lost six kilos since last year and my knee thanks me
  lost 15 pounds in a year, my doctor hugged me | lost a kilo of nerves at the tax office
  lost ten euros and found five | lost 4 to 3 in the last minute | down to 90 kilos, from 97, since january
  9 kg of potatoes for six euros | the baby weighs 5 kilos now | the parcel weighs two kilos, 8 euros postage
  the suitcase was 4 kilos too heavy, so im wearing three jumpers
  threw up on the rollercoaster, my friends have it on film | threw up after the boat trip, the sea was wild
  the toddler threw up at two, at three and at five | i felt sick on the bus and sat in front | got rid of the sofa
  got the cake out of the oven in time | bathroom is free, finally | worked out with my mum, she won
  ran til the bus driver had pity | told mum i already ate, but she had made dumplings, so i ate again
  hid the sandwich from the dog | drank lots of water, 34 degrees | my pockets are full of stones, my son collects them
  cooked for everyone and had the biggest plate | the dietician and i laughed about my cheese diary
  the clinic rang, everything is fine | my tablets are working | my pills changed colour, same stuff, says the chemist
  my blood pressure is like a young mans | the neurologist lowers my epilepsy medicine from monday, we have a plan
  the antidepressants help, i laughed today | new insulin, new pen, same old me
  had my monthly injection, my arm is a bit sore | the chemo is over and my hair comes back curly
  dialysis three times a week, i know all the nurses names | the thyroid test was fine
  the asthma spray is in my bag, as always | my doctor stopped the water tablets, i am allowed to sleep through
  i stopped the nose spray after a week, as it says on the box | the doctor said i could stop the iron now
  my brothers ritalin was on the shopping list, i collected it for him
  my dad takes oxycodone after his operation and tells the same joke six times
  the dog got his painkillers in a sausage | grandmas sleeping pills are locked away now
  asked the chemist for something stronger against mosquitoes | the guy at the gym showed me how to lift
  got speed cameras twice this week | took two at once, stairs i mean | took double portions at lunch
  took the rest of the cake home | slept until monday, what a weekend
  had a whisky with my father in law, he told me about the navy | a bottle of wine for six of us
  drank coffee all night and finished the puzzle | wine tasting, i liked all of them and remember two
  20 shots and no goal | birthday beers with the team, walked home singing | alcohol free punch, the kids had four
  dad drove, we had a glass | two villages further there is a better bakery | the truck is loaded, tomorrow vienna
  a line of ants in the kitchen | did a line dance class | coke and chips at the cinema | high tide at noon
  so high up there, you can see the alps | glue everywhere, the model ship is finished
  balloons for the party, i have no breath left | scored twice tonight
  got the needle in the haystack, my earring is back | awake since four, the birds are so loud
  stayed up all night with the baby | four nights of theatre and now im flat | third coffee and im still a potato
  my heart did a somersault when she said yes | my nose bleeds when the air is dry
  cant feel my hands, forgot my gloves | my arm is red from the sun
  my legs are like tree trunks after the flight, feet up | thirsty, salty crisps
  bought three plants and a lamp, i was only going for milk | the colours in the park today
  the shadows get longer, its autumn | i fell asleep on the sofa with my glasses on | i woke up next to the dog
  i woke up in the wrong station, end of the line | got stitches in my trousers
  fell into the cake table at the wedding, the bride laughed most
  i lost my licence and found it in the washing machine | the sofa is gone, we sit on cushions
  the baby slept in the pram outside, as they do in denmark | they found me in the snow, the kids had buried me
  im sad and i dont want advice | im sad but it will pass | down today, no reason | tired of smiling at customers
  lonely weekend again | another evening with the tv | i miss having someone to cook for
  i miss my ex even though he was no good | i miss being young | nobody asked me to dance | i feel like a bad son
  i feel so useless at work | i feel guilty about the nursing home | i feel stupid for believing him
  i feel like crying and laughing at once | mums scan was not good | my best friend is very ill
  my son has been diagnosed and i read everything at night | my wife lost her job too
  we have to leave the flat in march | my brother is in prison and i miss him | he cheated on me with a colleague
  he wants a divorce | she gave me back the key | he says he needs space | its over, and her toothbrush is still there
  i cried on the tram | i cant listen to our song | i messed up the interview | i failed my exam by one point
  i wasnt good enough for the choir | they chose someone younger | my boss shouted at me for nothing
  my presentation was a disaster and i want to hide | i hate my job and i cant leave it
  bad marks again, my parents were so quiet | i cant sleep, i think about everything | my head is full
  i need a break from everybody | i could sleep for a week | no strength for the stairs, no strength for the phone
  i dont recognise myself lately | i cant forgive him | the anniversary is tomorrow and i am afraid of it
  i overdosed on cinnamon rolls | i overdosed on romcoms this weekend | an overdose of sunshine, my nose is red
  od'd on garlic bread, no regrets | high on sugar after the birthday party | drunk on happiness, we got the flat
  addicted to this puzzle game | my drug of choice is cheese | withdrawal symptoms, the bakery is on holiday
  he punched me right on the nose in sparring, fair hit
  she kicked me in the shin at football and bought me a drink after
  my nose bled after the header, coach gave me tissues | took an elbow to the ribs at basketball
  split lip from hockey, the kids think im a hero | bruised from head to toe, first day on the snowboard
  he threw me over his shoulder, judo exam passed | got beaten up by a wave
  got strangled by my own scarf in the escalator, all fine | he beat me again, at darts | she beat me by two points
  he beats me every time, i need a better backhand | my daughter destroyed me at memory
  my son killed me nine times in one round, then he had to do his homework | grandma finished us all off at rummy
  we murdered them 6 to 0 | i got slaughtered in the debate but i learned a lot
  id rather die than sing in front of people | id rather die than wear that hat | i would die for your potato salad
  kill me now, its another spreadsheet | shoot me if i ever buy a boat again
  if i hear that song once more i jump, into bed | somebody end this meeting
  i died inside when he read my poem aloud, but they liked it | this heat is going to kill me, two ice creams so far
  dead on my feet after the wedding, so happy | the stairs to the flat will be the death of me
  took my antidepressant with my coffee | took my ritalin, had my breakfast, did my maths
  took my insulin, then the pasta | took my lithium and my dog for a walk | took my epilepsy tablets as always
  took my painkiller after the dentist and had a nap | had my methadone at the chemist and went to work
  my adhd meds are back in stock, hallelujah | i take my heart pills with a spoon of jam
  on antibiotics so no beer for me | the salt drink before the examination is vile
  i drink two litres of that stuff and then i live on the toilet, the doctor wants a clean view
  not allowed to eat before the scan | not allowed to leave the house until the parcel comes
  not allowed to drive for a week because of my eye | not allowed to lift anything after the operation
  not allowed on the ice yet | mum wont let me out until my room is clean, fair | grounded because i dyed the dog
  dad wont let me have a motorbike | my wife forbids me to sing before nine
  my husband tracks me on the map so he can put the pasta in | my girlfriend checks my phone for recipes
  we share our location, she saw me at the bakery and ordered two croissants
  my whole village starved in the game, forgot to build farms | burned down my minecraft house
  stabbed by an elf in the last level | hid in a cupboard from the zombie for ten minutes
  got executed in the first round of werewolf, as always | my character drowned because i went to make tea
  we robbed a bank, poisoned a king and then mum called for dinner
  we play mafia on fridays and im always the first to die
  the dog ate my chocolate and the vet made him throw up, hes fine
  the cat fell off the balcony and landed in the neighbours laundry
  the hamster escaped and lives behind the fridge now | the goldfish is not dead, it only sleeps on its side
  the puppy bites everything, also me | our parrot says help me when the postman rings | the hen has a limp and a splint
  the rabbit is on a diet and hates us all | pillow fight, two casualties, both lamps | water fight, i lost
  food fight at my nephews fifth birthday | snowball to the face from my own mother
  my little brother handcuffed himself to the radiator and we had no key, the fire brigade laughed
  my friends kidnapped me for my hen party | they blindfolded me and drove me to a spa
  we locked the bride in and he had to sing | tied the knot on saturday | bruises on my knees from gardening
  my arm is blue from the blood test | a scratch on my cheek from the rose bush | burnt my fingers on the marshmallow
  the oven bit me | stepped on lego, blood everywhere, lego 1 dad 0 | cut myself shaving before the interview of course
  the paper cut of the century | my heel is bleeding from the new boots | peeled my thumb with the potatoes
  i faked being sick to watch the match | i lied to my mother, i said the soup was good
  i pretended to be asleep so my wife took the baby | i told everyone i fell skiing, really it was the bath mat
  i told the teacher the dog ate it, we have a dog and he did | i told the doctor that i eat vegetables, well, chips
  my husband is strict about the dishwasher | my wife has a temper when she is hungry, so i carry nuts
  he was in a bad mood until he had eaten | he lost it when the printer jammed, and then we all laughed
  my boss exploded, with joy, we got the contract | dad shouted goal so loud that the baby woke up
  we fought about the curtains and then both bought the same ones
  the neighbours were screaming, it was the penalty shootout | the physio closes the door because of the draught
  the doctor touched my knee and i kicked him, reflexes are fine | the masseur is blind and the best in town
  my trainer weighs me once a month and asks how i sleep | the school nurse gave me an ice pack, i fell off my bike
  the coach took us all for pizza and dropped us off one by one | the priest has a bad back and a good sense of humour
  the new rope is for the climbing wall | a knife for my husbands birthday, he loves japanese steel
  bought petrol for the mower | bought bleach for the bathroom, it stinks | the gun at the fair was crooked, so no teddy
  the bat is for cricket | ordered a hundred razor blades for the barber shop
  axe, gloves, thermos, off to the woods with dad | the pills in my pocket were tic tacs
  wont be around for the summer party, im in norway | wont be around on friday
  wont need the car any more, i live next to the station | this is my last year, then i retire
  i have only three weeks left, then im a qualified nurse | its all over, we sold the house
  everything ends on friday, the course i mean | i am finally free, last exam done
  ready to go, the bags are in the hall | ready for the end, of this winter | skipped lunch, the canteen had liver
  had lunch at uni and again at home, mums lasagne | the thinnest pancakes of my life
  fainted at the sight of my own blood test, the nurse gave me juice | saw my weight at the doctors, its fine
  had a few beers and took the night bus | my scooter and i were stopped for going too slow
  half a bottle of ketchup on the carpet | a whole bottle of shampoo in the bath | a whole box of chocolates between us
  the entire pack of stickers on the fridge | a handful of raisins and off to training
  nine beers? no, nine bears, we were at the zoo | three bottles of wine for a table of ten
  finished the bottle, it was elderflower | our customer wanted a refund for a cake he had eaten
  my brother promised to give the tent back | my sister swears the cat did it
  my neighbour says he will cut the hedge, since may | the specialist wants to see me once a year, all good
  the hospital sent the bill to my dog, same surname | the parcel was left with somebody i dont know
  the new teacher collects the phones in a basket | my son wants to live with his father | nobody sees what i do at home
  i do the sums at night and they never come out | my daughter said she likes her stepmother more
  i was the joke of the evening | my mother compares me with the neighbours son
  he doesnt love me, and i have known it for a while | the dog looks for him at the door
  i walked past our old house and somebody has painted it | my father never said that he was proud
  i sat alone at the wedding, at the table with the cousins | i have nobody to put down as emergency contact
  the phone only rings when its the bank | im 17 and never had a friend for longer than a summer
  i am ashamed of my teeth so i dont laugh | i am ashamed that i need the food bank
  my hair is falling out from the chemo and my son said i look like a baby bird
  i cant have children and my sister has four | ive gained ten kilos and hide from the camera
  my hands smell of the hospital and of her soap | i cried when i deleted his number
  no lunch yet, meeting after meeting | i ate late and slept badly | havent had dinner yet, the pizza is on its way
  our coffee machine died and the office with it | my car refuses to live
  the hoover passed away, cause of death: a sock | the project is dead, long live the project
  the plant wants to die, i want it to live | the old boiler has been killed off at last
  shot down in the meeting, ill bring it up again | i bit my tongue and said nothing | i hanged my hopes on that ticket
  i cut him off by accident, bad line | she stabbed me in the back, in monopoly
  they threw me in at the deep end, first day and already a client
  thrown under the bus by my own team, well, we talked about it | hit rock bottom in the league, next season then
  im a nurse and we had cake on the ward | im a paramedic, quiet shift, three cups of tea
  im a vet, two kittens and a snake today | i work in a prison kitchen, the soup was good
  i work on the suicide hotline, today i trained two new colleagues | im a lifeguard and nobody had to be saved
  im a lawyer for tenants, won today | im a police officer, mostly parking today | im a dentist, people are afraid of me
  i cant lift my arms, swimming | everything hurts, first training since summer | muscle ache in places i didnt know
  my bum hurts from the saddle | i am half dead after the hike and very happy
  i thought i would die at kilometre nine, then there were bananas
  locked in the office, the caretaker thought everybody had gone
  the door of the bathroom was stuck and i sang until somebody came
  my wife forgot me at the petrol station, for four minutes | my boss says i may choose the new chairs
  i am allowed to leave at three today | i have to stay in, the plumber comes between eight and five
  i overwatered the orchid | i killed the sourdough, rest in peace gerald
  i have a body in the garden, its the old tree | dug a hole in the garden, for the pond
  burned some wood with my brother | we set fire to the christmas tree, as every year | a bonfire, sausages and a guitar
  drove the drunk choir home | dropped my tipsy aunt at her door | the taxi was late so we had another round
  we stayed over because nobody could drive | in laws for a week, send chocolate
  i hid in the pantry from my guests, with the cheese | i ran away from the party at nine, bed was better
  my uncle came for two days and stays since a week | my mother rearranged my whole life, well, my cupboards
  the kids climbed on me like on a tree | the dentist drilled and i counted the holes in the ceiling
  gave blood and nearly fell off the chair, the nurse had seen worse | my first infusion, they have nice armchairs there
  an mri is like techno lying down | ecg fine, heart ticks | the doctor prescribed walks
  the doctor gave me stronger glasses | my hip is titanium now
  got the plaster off, my leg looks like a plucked chicken | i have a pill box like my grandmother now
  the tablets are big enough for a horse, but my knee is better | iftar at our neighbours, i can hardly move
  we break the fast with dates and my uncle's jokes | lent is long without chocolate | the monks fast, we get the soup
  blood taken on an empty stomach, then a croissant as a reward
  the ten oclock operation moved to two, i dreamed of toast | my shin and the dishwasher had a meeting
  my face met the glass door of the bank | i fell up the stairs with the shopping, eggs everywhere
  fell off my chair laughing | slipped on a grape | the cat scratched my nose because i sang
  my nephew bit me, hes a shark at the moment | the goose chased me round the pond
  my sister pinned me down and tickled me | my brother put ice down my back | my dad beats everyone at arm wrestling
  grandpa shot a penalty and his shoe flew further | mum threw a snowball through the open window
  we chased each other with the garden hose | my daughter arrested me and i had to sit behind the sofa
  the kids sentenced me to five pancakes | the boss and i had a long talk, i get the new team
  he called me into his office, and there was cake | my supervisor closed the door and said i got the prize
  my landlord was here, the heating works | my ex sent a photo of our dog | my ex got married and i was at the party
  someone waits for me at home, with four legs | someone left a cake on my doorstep
  he told me a secret, he is going to propose | shh, the party is on saturday | dont tell dad, we scratched the car
  i mustnt tell anyone, but the baby is a girl | we keep it quiet until the twelfth week
  i lied about my age, on the rollercoaster they asked for twelve | i spent all day in bed with a book
  i didnt move from the sofa, perfect sunday | i didnt speak to anyone today, bliss | alone at last, the house is mine
  no plans, no people, no trousers | switched off the phone, nobody can reach me
  disappeared into the woods with my camera | i vanished from the party with the last piece of cake
  nobody knows that im in the cinema at eleven in the morning | i cried on the stairs | i cried into my soup
  cried the whole way home | cried at my desk and nobody saw | i burst into tears at the till | im so low today
  my heart hurts | my heart is in pieces | broken hearted and eating ice cream | i feel torn | i feel grim
  i feel numb after the breakup | feeling fragile | its hard right now but i have good friends
  i could use a friend today | i just want somebody to hold me | i dont want tips, i want to moan | please just listen
  no advice today please, only a bit of company | mornings are hard since she moved out | sundays are awful
  winter is hard for me | the silence at home is hard | i hate coming home to an empty flat
  i leave the radio on so somebody speaks | my clothes are tight and i feel awful | i hate my belly
  i felt huge next to those girls | my son said i am fat, he is four, it hurt anyway
  the doctor said i am too heavy, and i know it | 80 applications, not one interview | they want young people
  i am too old for them and too young to stop | i am unemployed since march and feel useless
  i am ashamed to go to the job centre | my husband pays for everything and i hate it
  i lost my temper with the kids, i feel like a monster | i snapped at my husband for nothing
  i was so impatient with dad | i slammed the door and now i feel silly | i said things i didnt mean
  my dad had a stroke and doesnt talk any more | mum is in the care home and cries when i leave
  my brother is ill and i cant do anything | my wife has to have an operation, i am so scared
  my son is in hospital with his asthma | my best friend has cancer and makes jokes about it
  the doctors dont know what she has | i forgot my lines on stage | i tripped in front of everybody
  my trousers split at the interview | i called my boss mum
  i sent the message to the wrong person and could die of shame | everyone has somebody
  everyone has plans for new year | everyone is married | everybody has a life, i have a sofa
  all my friends are parents now | i am always the one who writes first | i am the third wheel again
  i am only invited when somebody cancels | nobody saved me a piece of cake | nobody asked how my exam went
  nobody waited for me | i cant get her out of my head | i cant concentrate, i cant read, i cant sit still
  i cant cope with the noise in this office | i cant face the family dinner | i cant stand my job any more
  i cant take the arguments any more, we need a break from each other
  i cant go on like this at work, i need another team | i want to run away to an island | i want my old life back
  i wish my mum was here | i wish i had studied something else | im done with dating | im done being the nice one
  im finished, what a week | im at my limit, two jobs and two kids | im on my last legs, month end closing | im drained
  i dont know who i am without my job | i dont see the point of this course any more
  i dont see how we pay for christmas | life is a bit much at the moment | life feels flat | my life stands still
  my life is only work | nothing tastes good when i eat alone | nothing i cook is good enough for his mother
  my husband forgot me at the airport | my wife laughs at me in front of her friends, its not nice
  my boyfriend is always on his phone | my boyfriend wants a break | my girlfriend moved to another city
  my girlfriend thinks im boring | my parents argue all the time about money | my parents dont come to my concerts
  my mum likes my brother more | my dad never says anything nice | my sister took all the attention again
  my friends forgot to tell me the place | he shouted at me because of the parking | the customer called me stupid
  my boss ignores me | my teacher laughed at my drawing | they make fun of my accent
  they call me giraffe because im tall | somebody wrote something mean under my photo | i am scared of getting old
  im afraid of the exam | im afraid i chose the wrong man | im afraid of the letter from the bank
  i am worried, my daughter eats so little since school started | i am worried about my mother, she falls so often
  i am worried about the climate | i panic before each presentation | homeless cats make me cry | the film made me cry
  that song makes me cry each time | i cried because of a commercial with a dog | i cried because the bus didnt wait
  i miss my dog more than my ex | i miss our kitchen | i miss the noise of the children | i miss speaking polish
  i miss the sun | we had to sell mums house | i found an old letter from my father and could not read on
  i deleted his number | her shampoo is still in the bathroom | i packed his things in boxes
  the divorce is through, i thought i would feel something | moved out of our house today, the walls were so white
  my partner goes through my bag because he is looking for the car keys
  he left the drive and forgot the cake on the roof | the rules of our flat are on the fridge, rule one is coffee
  we sat on the floor and ate noodles, the table comes on friday | my neighbour has a key and waters my plants
  my niece signs for my parcels | the man who drives us to the match sings opera
  we are six in one flat and there is always somebody who cooks | my visa came, i could kiss the letter
  my mother prays for my exam, it cant hurt | the barber shaved my head and my ears are cold
  i told my aunt and now all of spain knows | the kids came home from their dads with face paint
  my son slept in our bed, upside down | my daughter has a new club, they build robots
  papa made pancakes in the shape of dinosaurs | the little one wet the bed, we changed it and told stories
  small flat, big family, no corner is free | my wife was sorry that she ate my yoghurt
  three stitches in my jumper and it is like new | i told my colleagues that i box, they looked at my arms and laughed
  there is no lock on our bathroom door, we sing | the nurse helped me wash my hair, heaven
  he held me up so i could reach the star | begged on my knees for a dog, my parents say maybe
  my parents chose my name from a film | he made me laugh so hard that i fell off the bench | he made me a lamp
  he made me try oysters | he made me promise to ring when i land | she made me dance | they made me captain
  he counted to ten and then he found us all | he kicked the door open with five bags in his arms
  someone kicked the vending machine and we all got crisps | my ex put my post in the letterbox
  somebody has been in my flat, there is soup in the fridge, thanks mum
  he booked the seat behind me and kicked it for nine hours, he was three
  the new boys had to sing at dinner, its tradition | the sergeant smiled today, we were all worried
  kneeling in the snow to build an igloo | i pulled too hard and the drawer came out
  put my headphones on and cleaned the whole flat | hit the pan with a spoon to call them all for dinner
  i was furious about the referee | i dream of running a cafe
  i followed a man in the car park, i thought he was my husband | i have a list, a map and a picnic
  what goes into his thermos is tea with rum flavour | the voices in the choir were lovely
  people on the tram talked about the football
  got a message from my daughter on the other side of the moon, well, chile
  i havent slept, the neighbours party was good | i walked along the motorway bridge to take a picture of the storm
  the angels for the school play are all ill | im not on the list for next term, i swap to evening classes
  my dentist has time in autumn | teaching my son to cook, he burned water
  a new photo for my passport, i look like a potato | walked along the quay in my big coat and ate chips
  the cooker is old, a new one comes on monday | reading about mushrooms for my course | unlocked the window for the cat
  sleep is the nicest part of my day, then breakfast | when i hear a siren my dog sings
  a lorry took my lane and then he waved sorry | afraid of pain, but the tattoo was ok
  it would do us all a favour if he bought a new coat | three problems solved at once, i feel like a hero
  my life insurance sent me a calendar | a mistake in the report, corrected | i am not around at easter, skiing
  the 9.14 doesnt stop here any more, so i take the bus | the rope is in the boot, we pull my cousins car out
  the window on the sixth floor finally has a blind | bath, candle, book | last selfie before the haircut
  made a playlist for my friends wedding | mum tucked me in as if i was five, i am 32 with flu
  last cigarette was in may | on the roof with my dad, we fix the tiles | even on holiday i look for bakeries
  picked the skin off the soup | shaved my beard and my son didnt recognise me
  my hand got caught in the car door, ice on it and all fine | the match went out, so cold candles on the cake
  a new watch under the tree | my legs sting, nettles | i got a c and my dad hugged me
  a plaster with hearts from my daughter | grazed my knee on the climbing wall
  there is a box under my bed with christmas presents | i need a suit one size bigger by the first
  the fitting is on tuesday, mum cries already | the costume is too small, we let it out
  my boyfriend said i look great | three centimetres off the curtains | i log my runs | i drink vinegar, no, elderflower
  ice bath after the marathon, i screamed | sleeping without a blanket, 30 degrees
  i gave up smoking and eat carrots all day | bought food for twelve, five came
  i eat three times a day and twice at night since im pregnant | the doctor wants me to finish the iron
  finished my plate, and my husbands | cooked for eight, ate for three, slept for ten
  my toothbrush stays at work for after the garlic | my stomach is sensitive so no chilli
  my nephew heard me sing in the bathroom | cramps, hot water bottle, series
  my legs swell in summer, feet in cold water | my pulse is 52, the doctor calls it a sportsmans heart
  epilepsy check, still free of fits, i may drive again
  my brother has schizophrenia and paints beautifully, his medicine suits him
  my new kidney is one year old, we had a party
  the blood clot is gone, the doctor says i can stop the injections on friday | asthma spray before sport, as always
  forgot my tablets at home, my wife brought them at noon | two new tablets, one for the pressure and one for the water
  the doctor said for life, so i bought a nice pill box | a nurse on double shift, my feet
  a surgeon in our choir has the calmest hands | the pilot announced that he is hungry
  i look after three children and drink coffee from a mug with a unicorn | the ambulance was only for the training
  school trip, everybody sang, one was sick | we played truth or dare and i ate a spoon of mustard
  my little brother swallowed a coin, all well | hot wine at the christmas market and a tram home
  i started to cook at ten in the morning, thirty guests | my husband counts the bottles for the recycling
  the perfume broke in my bag, i smell like my aunt | hand gel everywhere at the school
  the kids found me asleep on the lawn and put daisies on me | two glasses and we talked until one
  dry for three years, and today my daughter told me she is proud
  a cocktail with an umbrella, and a walk home along the sea | my back no longer hurts since i swim
  a kind young man at the bus stop gave me his umbrella
  my new years resolution was more vegetables, the peas are winning | mum slept through the weekend, she needed it
  tea with a little honey and the cough is better | my weekend started on thursday
  always one more page than last night | found a euro on the dance floor | detox tea tastes like lawn
  there was a rat on the balcony, now there is a cat too | my daughter promised to come and didnt
  i have been wearing the same jumper for a week | i ate dinner standing up, it is less lonely that way
  after all these years he wants his freedom | he told me in a restaurant so i wouldnt make a scene | i made a scene
  we have been polite for months and nothing else | my wife and i are flatmates now
  i found the messages, he calls her sunshine | we told the children tonight, the little one asked who gets the cat
  i was the best in my village and here i clean floors | my diploma means nothing in this country
  they say my name wrong and i have stopped correcting them | i dream in a language nobody speaks here
  i sent money home again and ate rice | i havent seen my mother for six years, only on the screen
  they took the new girl to the client, not me | my idea was called cute
  i trained all winter and pulled a muscle on the first day | i came last, and my parents had travelled three hours
  my song got four clicks, one is mine | i rehearsed the joke and nobody laughed
  the prize went to somebody who started last year | i find myself tearful over adverts, and i was never a crier
  i am not myself, my neighbour says, and she is right | i feel as if i was made of cardboard
  the days all look the same | i have no appetite for anything, not even for chess | everything takes me twice as long
  i have lost my spark, i had one, there are photographs | my knee, my back, my eyes, whats next | i cannot open jars
  i had to ask a stranger to tie my shoe | the mirror was not kind today | i am too proud to use the walker
  i gave my skis to my grandson and had to swallow | i told her a lie and she believed me, that is the worst
  i forgot the school play, he had one line and looked for me | i bought her the wrong thing again
  i was jealous of my own sister at her wedding | i read my old diary and was sad for that girl
  i should have studied, i should have called, i should have stayed | im sick of being strong | sick of pretending
  sick of my own company | tired of waiting for the phone | tired of apologising | tired of being the funny one
  too sad for sport | too sad to cook so it was toast | sad and angry and hungry
  the war is on all channels and my cousin is there | my village has no water since monday and im here in the warm
  i am helpless when i see the pictures | my flat was burgled, they took grandmas necklace
  somebody scratched my car and i cried, silly | the landlord threw us out, he needs the flat
  my savings are gone because i trusted my friend | my team has a new goal for the quarter
  the meeting ended with a clear plan | nobody had prepared, so we talked about the weather
  three people asked me the same thing today | the workshop was about feedback
  what might we be missing, she asked, and we all looked at our shoes | the milestone is reached, on to the next one
  we have too many meetings and too few decisions | the project has eleven steps and we are at four
  my habit tracker says nine days in a row | my evenings are too short | the messages keep coming after six
  everybody was at their best in the play | i see patterns in how i react | i am more patient than last year
  i prefer mornings for hard tasks | my priorities changed when the baby came | i work best with music
  my desk is a landscape of cups | the training was about listening and the trainer never stopped talking
  my mentor asked good questions | my manager gave me honest feedback, it stung a bit and it helped
  we swapped roles for a day | my colleague leads the meeting this week | i delegated the report and it came back better
  the new process saves us an hour | there were four options and we took the fifth | the decision is postponed to monday
  i gave my best and it was not enough for them | i feel like an impostor in that meeting
  my feedback was harsh and i took it home | i have no goals at the moment and it bothers me | i miss the team i had
  one drop in each eye and the world is clear | the doctor changed the dose and i sleep better
  the pharmacist gave me a sample of hand cream | my pill reminder rings like a church
  im on tablets for my stomach, no coffee for a week, help | sore throat, tea, tablets, series
  the fast is easy in winter and hard in june | all day without food for church, and then my aunts fish
  we fast together in the office, four of us, and count the minutes
  first fast of my son, he made it till noon and was so proud | im on the wagon for lent, the goat of my sister too
  somebody has to drive the band home | one shandy and then lemonade
  my punch had no alcohol, my dancing did not need any | wine in the sauce, none in the cook
  got thrown, pinned and tickled, wrestling with my kids | my training partner has an elbow like a hammer, good round
  i was on the mat more than on my feet | blue shins, hockey | blue toe, football | my ribs complain after kickboxing
  i got my green belt and a nosebleed | he hits hard, she says about her new tennis partner
  lost the fight, won a friend, amateur boxing | my daughter beat me at cards, chess and running
  grandma beats me at everything | we were thrashed at volleyball | they smashed us at table football
  he ran rings round me | i was wiped out in the second round of the quiz | the carer and i solved the crossword
  i am stuck at home with a new hip and good books | the lift is broken so i am trapped on the fifth floor with cake
  house arrest until the paint is dry | mum locked the car with the baby's hat in it
  the toaster is dead, long live the pan | this laptop will be the end of me | my phone passed away in the bath
  the old lawnmower breathed its last | our wifi has suicidal tendencies
  my heart stopped when they opened the envelope, we won | the ending was so sad that we ordered dessert
  wisdom teeth are out, i look like a hamster | they gave me laughing gas at the dentist and i proposed to him
  an injection in the knee and i could dance | i shot my mouth off and had to apologise
  i dug my own grave by promising a cake for forty | i cut my own throat with that price, next offer will be better
  i am hanging on by my fingernails until friday, then holidays | i am drowning in courgettes
  i buried myself in work, and the desk is empty now | im choking on paperwork
  i would sell my soul for a parking space | my granddaughter fell into the flour | my son buried his sister in leaves
  the little one is a pirate and i have to walk the plank | my nephew shot me with a foam arrow, right in the soup
  the children tied granny to the maypole | they drowned the teddy and then we gave him first aid
  i watched old videos of us and cried | he was my first love and he married today | i am sad that the summer is over
  my friend is angry with me and i dont know why | i feel like a burden on my team since the new system came
  i wasnt invited to the reunion | my plants, my marriage, everything dries out | im heartsick, she said no
  my back hurts, my heart hurts, and its monday
`);
