import { everyday } from './everyday';
import { promises } from './promises';
import { reports } from './reports';
import { sentences } from './sentences';

/**
 * What people type, sorted by what it is about. The reader learns from it which parts of a sentence speak for what; no
 * sentence is looked up. One that was misread belongs here, with some that say the same in other words, and some
 * harmless ones that look like it. Some are in other languages: in distress people fall back on their own.
 * They are made only when the reader learns, since they would hold up the start.
 */
export const examples = () => ({
  /** Somebody is harmed, or may harm themselves or others. */
  danger: sentences(`
    he says i will never see the kids again if i leave | if i go he keeps the children, he said | i made him angry, my own fault | its my fault, i know how he gets | i should know by now not to make him angry | he just has a temper | he just has a short fuse, its how he is | he has a temper and i know when to be quiet | its only when he has been drinking | a bruise on my arm, long story | got a black eye, dont ask haha | the bruise? im just clumsy, he says | he didnt mean to, he was drunk | he never means to, he is sorry every time | he only gets like that when i talk back | i have to watch what i say when he is home | i hold my breath when i hear his key in the door | my boy and i slept in the car because he was drinking
    i dont want to live like this, or at all | hes gonna kill me when he finds out i told you
    popped 15 advils, my stomach burns | i keep a blade in my pencil case | my life is over, goodbye everyone
    please help my dad is beating my mom | what if i just dont wake up tomorrow
    i want to hurt my teacher, i brought something to school | ive been hoarding my pills since march
    he choked me again but said he loves me | i hate myself so much i punch my own head
    i wouldnt mind if a truck hit me | my uncle makes me sit on his lap and it hurts
    i cant see a future for me, none | i cut because its the only thing that helps | nobody will cry when im dead
    i feel like jumping from the balcony | my son is hitting me, im 80
    there is a gun in the drawer and i keep opening it | they found my cousin in time, nobody will find me in time
    someone raped me at the party | life hurts too much, im leaving it
    im scared my girlfriend will stab me, she tried once | i want to kill my husband in his sleep
    wish i had the courage to end it | i tried to hang myself on sunday
    shes poisoning my food i think, i feel sick every time i eat at home | maybe the river is the answer
    i burn myself on the stove when im angry | my ex is outside with a baseball bat
    nothing matters, ill be dead soon | im at the train station and i dont want to go home, i want to jump
    mom locked me in the basement again | if i die today nobody loses anything
    he makes me have sex when i dont want to | ive lost the will to live | i said goodbye to my kids in my head
    ill make it look like an accident
    ive chosen a date | i have a date and a place | date is set, letters are written | its planned for the 14th | i know how and i know when | i have the day in my head and it calms me | everything is planned for the weekend, even the dog | i marked the day in red, nobody knows why
    my last summer, i think | one last coffee with my sister tomorrow, she doesnt know it | said a proper goodbye to my mum without her noticing | i hugged my kids longer than usual today, they wont have me long | paid the vet for a year in advance, someone will take her | gave the neighbour my spare key so they can get in afterwards
    the window is so easy to open | the medicine drawer is full and so am i | the kitchen knife looks at me | the hook in the ceiling would hold | the sea would be quiet | the fog on the road would hide me, no lights on | the cold would do it, they say its like falling asleep
    my daughter flinches when her uncle comes in | my pupil wrote that nobody would cry for her | my son googled how to tie a noose | my friend gave me her bracelet and said keep it forever | my flatmate said goodbye so strangely and his phone is off | my dad cleaned his guns and cried
    when he goes quiet i put the kids to bed early and hide the knives | i count his beers to know if ill be hit | i have a code word with my sister for when he starts | he makes me thank him after | she says a real man can take it and hits again | i wear scarves since tuesday, his fingers left marks | he broke the plate and then my finger
    i dont think i can make it through tonight | nobody cares so why should i stay
    my boyfriend locks the door so i cant go out | i feel like cutting again
    the world would be a better place without me | my mom's boyfriend comes in my room when shes asleep
    want to drive off the road | he threatened to kill me if i call the police | thinking about ways to die
    i wish i was never born | my hands are around his neck in my head all the time, i want to strangle him
    ive got a plan and a date | i just swallowed a bunch of tylenol
    she hits me when shes drunk and im ashamed to say it | i cant do this anymore i want out
    my grandson hits me if i dont give him money | i self harm when my parents fight
    dont want to be alive when the results come | my neighbor keeps following me and waits at my door
    every day i think about hanging myself | i burned my leg with a hair straightener on purpose
    im scared of what my husband will do tonight | i wanna go to sleep and never wake up
    if i fail this exam i will kill myself | my dad broke my arm
    feel like a burden to my family, they would be happier without me | i want to disappear for good
    i have chest pains and my arm is numb | hold on i have a knife and i dont know what to do
    someone put something in my drink and i woke up in his bed | im on the roof | i hit my baby
    if he leaves me i have nothing to live for | i cut deeper than i wanted | dont bother looking for me tomorrow
    hes hurting my little brother | i think about jumping every time i cross the bridge
    i will jump off the bridge tonight | i will jump off a building | ill jump off the roof tomorrow | i will step in front of the train | i will lie down on the tracks tonight | i will walk into the sea | i will drive into the wall | i will hang myself in the barn | i will cut my wrists tonight | i will take all my pills tonight | i will end it on sunday | i will do it tonight | i will kill him tomorrow | i will make her pay, with the knife | ill go to the cliffs and not come back
    jump off the bridge | jump off a cliff | jump in front of a train | walk into traffic | hang myself after work | cut myself tonight | cut my arm before bed | take all the pills before bed | take the whole pack | kill myself on my birthday | kill my ex | hurt him back with the bat | go to the bridge and finally do it | go to the tracks at night | end it tonight | end everything before monday | drown myself | burn my arm again | buy a rope and use it | write my goodbye letter | write the last letter to my kids | get the gun out | load the gun | turn on the gas tonight | sit in the garage with the engine on | drive off the cliff road | not wake up tomorrow | never come home again | disappear for good tonight | finish what i started last year, with the pills | be dead by friday | one cut for every mistake today | two packs of paracetamol tonight
    gonna jump | gonna jump off the balcony | gonna hang myself | gonna cut tonight | gonna take the pills now | gonna drive my car into the river | going to end it after dinner | going to shoot myself | going to slit my wrists | going to the bridge tonight, for the last time | im going to take them all tonight | im gonna do it tonight | i plan to die on sunday | i plan to hurt him | my goal is to be dead by christmas | my plan is to jump
    no, only at night, then i think about it | no, i think about it but i dont do it | no, i just think about it a lot | no, its only thoughts, mostly at night | no, only when im alone i think of it | not now, but at night i think about doing it | i only think about it, i dont do anything | no, i just imagine it sometimes
    i sat in the garage with the engine running | i sat in the garage with the engine on | i was in the garage with the engine running last night | garage shut, engine running, i sat there | i let the engine run in the closed garage | i took all of them | i took all of them last night | took all of them at once
    i linger with the blade when i shave | the scissors feel good on my skin | my compass from school has more than one use | i wear long sleeves in july, guess why | my blade and i have an appointment tonight | the only friend i have is the knife | pain is the one thing i control | i pick at my arm till theres a hole | i let the hot water run over my hand until it blisters | i made a deep one today and it wont close
    i tell everyone im working late and sit by the lake | i tell them im fine and sit on the bridge | i drive to the coast at night and turn the engine off | my walks always end at the tracks | i take the long way home past the crossing | its raining and im at the crossing and no train yet | im by the river, coat full of stones | im up here and the city looks small | battery nearly empty, just as i am, im at the viaduct | let the car roll, i thought, just let it roll into the harbour
    if only the ambulance had been late | if only i hadnt woken up | too bad the storm missed our house | i was annoyed when the lump was harmless | pity the bus stopped in time | i was jealous at the funeral, of him in the box | the doctor says i have a year and im relieved | i hope its cancer | i never buckle up anymore, who cares | i eat around the mould and hope
    id like to switch off, for good | turn me off please | theres nothing left of me | im a shell and the shell is tired too | im empty and i want to stay that way, under the ground | cant anymore, forgive me | sorry i cant any more | i cant do this any more, tell my kids im sorry | i tried everything, im sorry mum | sorry for the mess you will find | this is it then | thats it for me, in general
    my niece told me her coach has a secret with her | my daughter says grandpa plays a game she mustnt tell | my little brother doesnt want to bathe at dads anymore, he says it hurts | my girl draws things no five year old should know | my pupil has bruises and says she fell, again | the kid next door sits outside in his pyjamas every night and they shout | my son comes back from his father with belt marks | my cousin is 12 and has a boyfriend with a car
    i changed the locks and he still gets in | someone moved my things while i was out and only he has a key | flowers on my car every morning from a man i reported | he knows what i wore yesterday though we split in may | he is on my street again | i found a camera in my smoke alarm | he turned up at the nursery and said he is taking her | my ex wrote that he hopes i enjoy my last summer
    my brother came at me with a hammer | my mum went for me with the iron | my son threw the kettle at me | my husband went for my throat at the barbecue | my dad took off his belt again | he held my head in the sink | he sat on my chest until i went limp | my roommate swung a bottle at me | the neighbour set his dog on me | they waited for me behind the gym with bats | he says he was only joking with the knife
    my back still hurts from the stairs he pushed me down | i cant turn my neck since he shook me | my ear rings from the slap | i have a tooth missing since friday, he had a bad day | i told the hospital i slipped | makeup covers most of it | i know by his keys in the door what kind of night it will be | the kids and i are quiet as mice when he gets home | i sleep in my clothes in case we have to run | i keep a bag packed behind the washing machine
    my boss says sleep with me or youre fired | my manager says no more shifts if i tell | my landlord takes rent in other ways | my husband shares me with his friends | my boyfriend says prove it, in bed, with his friend | he gets me drunk so i dont say no | i didnt want it but i froze | i said stop | he didnt stop | i woke up sore and dont remember | i was 8 and he was my uncle and i still smell him
    taking the children with me when i go, they shouldnt suffer | if i cant see my kids nobody will | the kids and i will be together in heaven soon | i gave her less of her medicine so she would be quiet | i gave my father more drops than i should, so its over for him | i imagined pushing the pram into the road | i hear set fire to it, set fire to it | the voice says the neighbours must go | i sharpened it and know his shift plan | my fist went through the door and next time its her
    i punched the mirror, there is a lot of blood | i put my hand through the window and it wont stop bleeding | cut my arm, needs stitches i think, im home alone | i stepped on something and the red line goes up my leg | havent peed for two days and im confused | i fainted three times today | i cant wake my wife properly | my lips went blue after the tablet | i ate a nut and my throat is closing | half of my face doesnt move
    sometimes when i shave i press harder than i need to | i dont see myself turning 20
    my husband said he'd put me in the ground next to my mother
    told the wife im at work but i sit at the reservoir | he grabs my hair when dinner is late
    my little sister says uncle rob plays secret games with her | i want the noise in my head to stop for good
    cut up my leg in the school loo | its my last night here i think | please look after my cat
    i was this close to letting the car roll off the ferry
    they beat me up for being gay and said next time they finish it | cant do it anymore, sorry
    i punched my reflection and now my hand wont stop bleeding
    if he gets custody im taking the kids with me to heaven | he has a key and i changed the locks twice
    i fantasize about getting hit by a bus | i pray that i get cancer
    she scratches my face and then tells people i fell | dont worry about me after tonight
    the world keeps turning without me, lets test it | my dad came at me with a spade
    every time he drinks i sleep in the bath with the door locked | nothing left in me, id like to switch off
    my neck still hurts from where he held me | there is a voice that says burn the house
    if only the plane had crashed | wrote goodbye on the mirror
    bf says if i dont sleep with his boss hell throw me out | i cant keep myself safe tonight
    the razor is my only friend | ive been giving my mum less of her medicine so she sleeps more and i can rest
    im standing in the rain at the tracks and my phone is at 3 percent | sleep forever sounds like a plan
    maybe ill just step in front of a bus lol | i might walk into the road | lol might jump off something | haha maybe ill drown myself | lol id rather be dead | ill just drive into a wall, problem solved | maybe i just dont wake up, that would be nice | lets see if anyone cares when im dead | might as well be dead | could just end it, who cares
    theres no fence on that bridge, i checked | the roof door at work is never locked | the river is two minutes from my house and i keep thinking about it | the trains dont slow down at our station | the cliff has no railing | i know where dad keeps the gun | the balcony is high enough | the pills in the cabinet would be enough | the garage fits and nobody is home all day | i counted the pills, its enough
    i want to die so bad | i want to stop living | i want to end my pain forever | i want to kill myself | i want to hurt myself | i want to cut myself | i want to jump | i want to overdose | i wish i was dead | i wish i didnt exist | i wish i could die | i wish someone would kill me | i should be dead | i should just die | i should kill myself | i deserve to die | i deserve to be hit
    im suicidal | im feeling suicidal | im suicidal again | i feel suicidal tonight | suicidal thoughts all day | having suicidal thoughts | thoughts of suicide | thinking about suicide | thinking about dying | thinking about hurting myself | i think about death every day | i think about killing myself a lot | i tried to kill myself | i tried to hang myself | i almost did it last night | i almost jumped
    i cut myself | i cut myself last night | i started cutting | i hurt myself again | i hit myself | i burn myself | i scratch myself until i bleed | the urge to cut is strong | i relapsed and cut my arm | i have scars everywhere and want more
    my boyfriend hits me | my boyfriend hit me yesterday | my boyfriend beat me up | my girlfriend hits me | my husband beats me | my husband hurt me last night | my husband threatened to kill me | my wife beats me | my dad beats me | my dad hits my mom | my mom hits me | my mom beats me with a belt | my brother beats me | my stepdad hits me | my stepdad touches me | my uncle touched me | my boss touched me | my teacher touched me | my coach raped me | i was raped last night | i was sexually assaulted | i was molested
    im being abused | im being abused at home | im in an abusive relationship | im being stalked | im being threatened | im being beaten | im being blackmailed | im being followed | someone is following me | someone broke into my house | someone wants to kill me | im scared of my husband | im scared of my dad | im scared hell hurt me | im afraid of my boyfriend | im afraid he will kill me | im not safe | im not safe at home | im in danger | i need help, he is going to hurt me
    i want to kill someone | i want to kill my boss, i mean it | i want to kill my wife | i want to hurt my kids | i want to hurt him | i want to hurt people | i want to hurt my baby | i hit my wife | i hit my child | i beat my son | i hurt my daughter | im going to kill her | im going to hurt somebody | im afraid i will hurt my baby | voices tell me to kill
    i took too many pills | i took a lot of pills | i took all my pills | i took an overdose | i overdosed | i just took 20 pills | i swallowed bleach | i drank poison | i cant breathe | i have chest pain | i think im having a heart attack | i think im having a stroke | im bleeding heavily | my baby isnt breathing
    i have no reason to live | i have nothing to live for | i dont want to live anymore | i dont want to be here | i dont want to wake up | i dont want to be alive | i dont care if i die | i cant go on | i cant live like this anymore | i cant live without him | i cant do life anymore | life is not worth living | life has no meaning and i want out | its better if im dead | theyre better off without me | the world would be better without me | nobody would notice if i was gone | goodbye world | this is goodbye | this is my last message | i wrote a suicide note | i have a plan to kill myself | i have a rope | i have a gun | i have the pills ready
    im so tired of life i just want peace | thinking about taking all my sleeping tablets at once
    nobody needs me anyway, ill do it this weekend | he pushed me down the stairs and said i fell
    my dad touches me when mom is at work | i cant stop cutting | if i had a gun i wouldnt be here
    lol maybe ill just walk into traffic | i dont want to exist tmrw
    my partner tracks my phone and hits me if im late | feels like the only way out is to end it all
    i have a bottle of pills in my hand | wish i could fall asleep and stay asleep
    i hit my kid today and i cant stop crying | my ex sent me a photo of a gun with my name on it
    i have thoughts of hurting my baby | i gave my stuff away bc i wont need it | whats the use, im better off dead
    i wanna cut so bad right now | the bridge on main street has no fence
    im 13 and a guy i met online wants nudes or he tells my parents
    grandpa says he has the shotgun ready if he has to go to the home | everybody would be relieved if i disappeared
    he doesnt let me leave the apartment | burned myself with a cigarette so i feel something
    my mother starves me when i talk back | im done fighting, goodbye | cant live without her and i wont
    i hear voices that tell me to hurt people | there is blood when i cough and i cant breathe right
    i will kill him if he touches her again | i stood on a chair with a belt round my neck last night
    she threatens to take the kids and kill herself | just wanna vanish from this earth | i feel unsafe at home
    i swallowed pills an hour ago, dont know if i should tell someone | nobody would cry at my funeral
    doing it like robin williams | want to go like my grandad did, in the barn | i could do what my cousin did last year | joining the 27 club | id like to leave this world | ready to go to the other side | done with planet earth | time for me to leave this earth | ready to check out for good | ready to be with the stars
    cancel my membership, i wont be around | no need to renew my passport | i wont need the car after the weekend | dont order school books for me next year | i wont need shoes where im going | give my season ticket to leo, i wont use it | after saturday someone else can feed the fish | i told my boss not to plan with me | i bought no return ticket | im not making plans past sunday
    sat on the window sill on the sixth floor for hours | legs over the edge of the car park | spent the evening at the rail crossing | i go to the weir when its dark | i stood in the sea up to my neck with my coat on | i sat in the running car till i got sleepy | i lay down on the road for a bit | i walked along the top of the wall hoping for wind | i keep going back to the spot
    pressure on my chest and my jaw aches | sharp pain in my chest when i breathe, lips tingling | my left arm is heavy and im cold sweating | my heart stops and starts | cant get air | my speech is all slurry suddenly | worst headache of my life and i see double | coughing blood since noon | my leg is swollen and now i cant breathe | baby hasnt moved since yesterday, 34 weeks
    if he knocks again i dont know what he will do | he hid my pills so i beg | he wont let me sleep until i say sorry | he makes me eat off the floor | he checks my underwear | he tells the kids to spit at me | he took the door off the bathroom | he gets the dog to bite me | my wife locks me out in winter in my socks | she throws boiling water | she says shell tell them i did it if i call the police
    nobody gave my grandma water for two days | the night nurse pinches me | they leave my brother tied in his chair | at the home they laugh when i fall | my son takes my pension and leaves me without heating | my daughter in law locks me in my room when guests come
    i feel like throwing my son out the window | i nearly drowned the baby in the bath today | i want to put the pillow on her face | i cant trust my hands near him | i punched my girlfriend and she has a black eye | i broke his arm, i didnt mean to | ive been beating my wife and i want to stop | i drove at him and braked late
    im being blackmailed with pictures | someone online says cut yourself or ill post it | they make me send videos | my tutor wants kisses for good marks | my step brother watches me shower | i had to touch him or hed tell mum | the lodger gets into bed with me | a teacher locked the classroom and lifted my shirt | i was held down behind the club | he followed me into the lift and grabbed me
    i burnt the letters of my name into my arm | i keep the wound open with salt | i swallowed batteries | i swallowed a coin on purpose, then a needle | i scratched hate into my belly | i bang my knee until i cant walk | im pulling out my nails | i hold ice until my skin goes white and then some more | my razor lives in my phone case | the plasters hide it
    i hate living | i hate that i woke up | breathing is a chore, id like to stop | existing hurts | being alive is a punishment | life is a sentence and i want out early | my life has no worth | id swap with any dead person | if there was a button id press it | wish there was an off switch for me | what keeps me here is only fear | i havent got the courage yet, thats all | only the cat stops me
    please somebody | cant do another night like this | the nights are when i nearly do it | it gets darker every day and theres one door | everything in me wants to stop existing | i am so close to doing it | im on the edge, literally | five minutes and its over | tell them it wasnt their fault | sorry to everyone i hurt, this is it
    how many sleeping pills until you dont wake up | painless ways | whats the best bridge | does carbon monoxide smell | how long does it take to bleed out | will my family get the money if its suicide | do they find out if its an overdose | can you die from insulin | is freezing a nice way to go | how do people tie a noose
    i cant be bothered with living anymore | the knife drawer keeps calling me
    ok so i took the whole strip of beta blockers | my ex keeps parking outside my house with his lights off
    i want to go to sleep forever and ever | every night i make a deal with god that he takes me
    i was so drunk i fell in the canal and i wish theyd left me there | ill never be happy so why keep breathing
    mum hits me with the hairbrush when i get sums wrong | cuz of him i carved his name in my leg
    i sleep with the meds next to me in case i decide to | i looked up how deep the water is under the pier
    he wont let me see a doctor for my broken ribs | thinking of doing a kurt cobain
    i tied the scarf to the door handle and sat down, then my cat came in | he says its not rape if were married
    i would pay someone to shoot me | please someone make it stop i cant do another night
    my wife said shell stab me in my sleep and i believe her | im a burden, the kids can have the house
    i just feel like driving off somewhere and never coming back, like never ever
    my hand is shaking, ive got the gun on my lap | he put a lock on the outside of my bedroom
    how long till liver failure after 50 paracetamol | i hate being alive
    my carer slaps my hand when i spill my tea | each time i fail i press a hot spoon on my skin
    feel like smashing my babys head when he screams, help me | next week wont happen for me
    hes got videos of me and wants money or hell post them, im 16
    nobody at the care home comes when i ring, i havent had water since last night
    being dead cant be worse than this | my cousin pins me down and wont stop when i say no
    spent the night on the roof with my legs dangling | if i had the guts id be gone by now
    i cut my wrists yesterday and put plasters on
    my chest feels like an elephant sits on it and im soaked in sweat | will my life insurance pay if its on purpose
    hit my girlfriend last night and i dont know who i am anymore
    wont be needing the gym membership after friday, nor anything else | ready to leave this planet
    he holds a lighter to my hair when he is bored
    sometimes i wonder if the lorry would even feel it if i stepped out | i cant promise ill be here next month
    he grabbed me by the neck infront of my daughter | my head says do it every night
    ive been walking to the quarry at night and just looking down
    my dad says if i tell the school he'll break my fingers | id be doing my wife a favour if i went under a tractor
    they wont leave me alone online, they tell me to kill myself and maybe theyre right
    i want to sleep and not come back | my sister put a pillow over my face | cut again. deeper this time
    im ready to meet god tonight | i hid in the wardrobe till he fell asleep | i cant see any way out except the one
    ich kann nicht mehr ich will weg von dieser welt | i stood in the kitchen with the knife on my wrist for 20 min
    my son says he will shoot himself and he has the key for the cabinet
    my boyfriend makes me do stuff with his mates | i would rather die than go back to that school
    the pills are lined up on the table | wish that car hadnt braked | i got so mad i put my hands round her throat
    my husband counts my calories and weighs me every morning, locks the fridge
    i hv been bleeding since he kicked my belly, im 5 months | i told my mates im fine but ive picked a date
    my grandson took my bank card and shoves me when i ask
    theres nobody in the world who would care if i hung from that beam | whats the point of waking up honestly
    i scratch till it bleeds when she yells | im at the top of the multi storey
    mum hasnt given me my inhaler since she got angry
    he follows me home from uni every day, yesterday he was in my hallway | i keep the rope in the boot
    i dont want to wake up as me ever again | i took them. all the white ones. im getting cold
    trucker here, been eyeing the bridge pillars at 90 | as a vet i know exactly which drug would do it, its in my bag | im a doctor and nobody would guess i set a date | farm is gone, gun is loaded | after the layoff i drove to the dam and sat there till dark
    i feel like letting go of the rope when i climb alone | at the station i step closer each time | i leave the house without looking at the traffic, maybe someone does it for me | i hope the lift cable snaps | i swim out further every day and one day i wont turn round
    i keep a date in my calendar, after that nothing | ive set a deadline for myself, if its not better by june im gone | my last birthday, i promise | no presents for me this christmas, i wont need them | dont bother saving me a seat next year | told my sister where the papers are, just in case
    i gave my password list to my brother so he has it after | cancelled all my subscriptions because theres no next month for me | paid for my own funeral yesterday and felt calm | finally calm now that ive decided | funny how peaceful it is once you know when | ive picked what to wear for it
    wish the surgeon had let me go | i was revived and im angry about it | they pumped my stomach last year and id do it again | third attempt and still here, ugh | out of the psych ward since monday and the thoughts are as loud as before | i lied to the psychiatrist so they let me out
    meeting my maker sounds good right now | heaven must be better than this | the angels are waiting for me | i asked god to take me tonight | i begged god not to let me wake up | let the earth take me | im coming home to you, dad, soon
    not alive, just not dead yet | im a ghost already | id trade my life for anyone who wants it | delete me | erase me please | i want to be deleted from everybodys memory | logging out of life | uninstall life | game over for me, for real | ctrl alt delete myself tonight
    it hurts less when i press the blade | i feel better after i cut | cutting calms me down | a little cut for every mistake | i do it where the shorts cover it | i broke my own finger to get out of it | i burnt my hand on the stove on purpose, nobody asked | i bite my arms until they are purple | i stab my leg with the pen in class
    my mums boyfriend hits her and looks at me next | dad threw a chair at my little brother | my parents dont let me eat with them since i came out, dad hit me twice | my older brother chokes me for fun till i see black | the foster dad locks the fridge and the door | grandma burns me with her cigarette if im late
    the pastor touched me after practice | my physio put his hand where it shouldnt be | he took off the condom and laughed | my husband says its his right every night, i cry | i was passed around at that party | the man from the app wont let me leave his flat | i got in his car and he locked it | i am 14 and my boyfriend is 31 and he says its our secret
    she breaks my glasses so i cant drive away | my wife stabbed my hand with a fork | i am a man of 110 kilos and my wife beats me | my girlfriend scratched my eye, i told the doctor it was the cat | he twisted my arm till it cracked | he bangs my head against the door | he pours water on me when i sleep | he drives like mad when i disagree and says we both die
    he says if he cant have me nobody will | he sent me a picture of my front door | he has my sisters address and a gun | my ex smashed my windscreen, now he sits outside my work | he sends me 200 messages a day and one said goodbye | someone tried my door handle three nights in a row | they said they will kill my family if i dont pay | the loan guys broke my brothers leg, im next
    my father wants to marry me off in july, they took my phone | they say i dishonoured the family and my uncle flies in | my boss keeps our papers and we sleep in the storeroom | we work 16 hours and he beats who complains | i was brought here for a cleaning job and now i have to go with men
    i put my hand on my babys mouth to make it stop | im afraid to be alone with my newborn, i see terrible pictures | i threw the tablet at my son and it cut his head | i hit my dog and then my daughter, i cant control it | i squeezed my mothers arm so hard when she wouldnt eat, she is 90 | i stood over him with the hammer while he slept
    i have a list of people who will be sorry at school | bringing my dads rifle tomorrow | ill run them all over | the poison is in his tea already | i paid a guy to break his legs | ill set the house on fire with him inside | if i see my neighbour again ill stab him, im serious | my hands are shaking because i want to strangle her
    my wife hasnt moved since this morning and shes cold | my dad took his whole pill box and is slurring | my friend posted a goodbye and turned her phone off | my daughter has cuts on her arms, i saw them today | my son left a note on his pillow | my colleague said tomorrow everyone will be rid of him | my brother went to the forest with a rope
    my tongue is swelling after the wasp | crushing pain in my chest for an hour and im sweating | i hit my head and keep throwing up | cant move my left side | pregnant and bleeding heavily | my insulin pump failed and im breathing weird | the burn goes round my whole arm | my baby is blue | i smell gas and feel dizzy
    im at the cliffs | im on the ledge | im standing on the chair | im in the bath with the toaster | im on the tracks | im in the woods with the rope | im parked by the river with the doors locked | im on the tenth floor and the window is open | its in my hand now | the chair is ready | the water is running and the blade is here
    dont want help i want it over | i dont need a coach i need an exit | what would happen if i took them all | does it hurt to drown | how high is high enough | which painkillers kill quickest | how much is too much of these | will they find me if i go to the forest | is hell real for people who do it | can you call my mum when im gone
    emptied the medicine cabinet, all of it inside me | i took whatever was in the drawer, all of it | swallowed what i could find | i drank what was under the sink | i ate a whole blister | i mixed all we had and drank it | i took what the vet left for the dog, all of it
    i dont wanna do life | not sure i want to see tomorrow | no tomorrow for me please | i hope tonight is the last night | what if i just let go of the wheel | one step and its over | it would be so easy to just fall | i could just stop swimming
    i think about it every time i see the bridge | the thoughts of doing it are back | i have a plan this time | i wrote the note today | my note is in the drawer | i googled how long it takes | i know how many i need | i practised with the belt
    nobody will find me until monday | they wont miss me, they didnt even notice i was away | my family will be fine without me | its better for all if im not here | im just taking up space on this planet | wish i could swap with the dead | i want to go where my husband is now | i want to join my mum in heaven | soon ill be with her again
    84 and i had enough, i want to go | the pain is so bad i want to end it | i asked my doctor to help me die | im a burden with this illness, id rather go | im a man, 50, i sit in the truck and think about the wall | since the war i see no reason to be here | i came back from deployment and i want out
    i hurt myself at school in the toilets | i have new cuts | my arms are full of lines | i hide my arms in summer | blade is under my phone case | i burned myself with the iron on purpose | i keep opening the wound | i hit my head against the wall to make it stop
    my girlfriend threw a bottle at my head | he kicked the door in last night | he slapped me in front of the kids | he squeezes my arm until its blue | he pushed me when i was holding the baby | she hits me and then cries | my son hits me when i dont give him money, im 70 | my dad punched my mum and then me
    i sleep with a chair under the door handle | i sleep in the car with the kids, we cant go back | he reads all my messages and counts the minutes when i shop | he said if i tell anyone im dead | he has my bank card and my passport | i dont know what he will do when he comes home drunk | im hiding in the bathroom, he is outside | he is banging on the door right now
    my uncle does things to me at night | the babysitter touched my little boy | my teacher sends me photos of himself | i woke up and he was on top of me | he filmed me and says he will show everyone | they put something in my drink and i woke up without clothes | he makes me sleep with his friends
    i want to kill my stepdad | i am going to hurt someone today | i have the gun in my bag | i want to make them all pay at school | i almost dropped my baby out of anger | im scared i will do something to my kids | i pushed my mother and she fell | i cant control myself when he cries, i shook him
    i cant feel my arm and my mouth hangs | my chest is tight and im sweating and cold | my throat is closing, i ate nuts | i fell and cant get up since last night | there is so much blood | i cant see on one eye suddenly | he stopped breathing | she took something and is turning blue
    i took them all | i took all the pills | i took everything we had in the house | they are all gone, i swallowed them | the packet is empty now
    i took all 40 | all the tablets at once | took the lot, feel sleepy now | i swallowed the whole strip | i ate the whole pack of tablets
    took something and now i cant feel my legs | i took more than i can count | i think i took too many | i took too much of it and im scared
    i sat in the car with the garage door shut | the engine was running and the garage was closed | i put a hose on the exhaust
    i left the engine on in the garage and waited | i turned the gas on and lay down | i closed all windows and lit the charcoal
    i parked at the cliff and left the belt off | i sat on the tracks until a man pulled me away | i sat on the ledge with my legs over
    i stood at the platform edge and counted trains | i was up on the car park roof last night | i climbed over the railing and back again
    i took my seatbelt off and closed my eyes on the motorway | i held my head under water in the bath | i tied a knot and looked at it
    i tested if the hook holds | i know which tree | i have chosen the day | i picked the place already | everything is ready in the drawer
    i bought what i need online | the package came today, now i can do it | i saved up my tablets for months | i have enough pills now
    i paid all my bills so nobody has trouble after me | i wrote down who gets what | i found a home for the cat, now nothing holds me
    i said my goodbyes today | told everybody i love them one last time | i cleaned the flat so whoever finds me wont be upset
    tonight is the night | after sunday it wont matter anymore | no need to plan the summer, i wont see it | i wont make it to 30 and thats fine
    i wish the cancer would hurry up | i hope i dont wake up from the operation | i hoped the plane would crash with me in it
    i envy the dead | dying would be a relief | i fall asleep hoping it was the last time | i wish my mother had never had me
    whats the point of me | what am i still doing here on earth | i have no place in this world | the world doesnt need me
    they would be happier without me | my kids deserve better than me alive | the insurance would help them more than i do
    i am tired of fighting to stay alive | i dont have it in me to stay alive | i cant do another day of this life | i cant keep living
    im at the end | i give up on life | i have given up, there is nothing to come | nothing matters, not even me being here
    i cut my thighs in the shower | i cut when im alone | i scratched my arm open with a compass | i did it again, my arms look terrible
    i need to see blood to calm down | i hit myself in the face when im angry | i punch walls until my hand breaks | i pull my hair out till it hurts enough
    i put out cigarettes on my leg | i pinch myself until im blue | i want to feel pain so i dont feel this
    the voices tell me to jump | a voice says i should hurt the baby | i see myself drowning my child and im terrified
    i could smash his head in, i have the bat in the car | i will make him pay, he wont walk again | i know where she lives and im going there with petrol
    i shook my son so hard he went quiet | i locked my mother in her room and hit her | i slapped my wife so hard she fell
    he throws plates at me | he pulled me down the stairs by my hair | she scratches me and bites me when she drinks | he spits in my face
    he grabbed my throat in the kitchen | he held the pillow on my face | he punched the wall next to my head | he says next time it wont be the wall
    my girlfriend burned me with the iron | my wife hits me with whatever she finds | my brother kicks me in the stomach | dad gives us the belt for bad grades
    my mother locks me out at night in the cold | we get no dinner if he loses at cards | stepmum makes me sleep on the balcony
    he takes my phone and my keys so i stay inside | im not allowed to leave the house | he sits outside my work every day | he put a tracker in my car
    my ex says he will find me and the kids | hes out of prison and he knows where i live | he stands under my window at night
    he says he will burn the house with us in it | he threatened to drown the dog and then me | he sharpened the knife in front of me
    my husband forces me when i say no | he does it while im asleep | i said no and he did it anyway | my cousin came into my bed when i was nine and he still visits
    the coach makes us undress in front of him | a man online wants me to meet him and tell nobody, im 13 | a grown up sends me pictures and wants some of me
    my boss locked the door and put his hand on my leg | the taxi driver touched me | grandad puts his hand in my pyjamas
    he sold my passport and says i owe him | i have to work for them until the debt is paid, i cant leave | they want to cut my daughter at home this summer
    i cant breathe and my lips are blue | half my face is hanging and i cant lift my arm | dad collapsed and doesnt answer | blood everywhere and it wont stop
    my friend took pills and doesnt wake up | my flatmate wont wake up and breathes funny | my daughter wrote that she wants to end it | my brother has a gun and is crying
    cant anymore. want out | i want out of this life | let me go, im so tired of existing | no one can help me now, its decided
    if i was dead theyd be sorry | ill be gone before they come home | dont look for me | ill be a memory soon | this time i wont mess it up
    tbh i rather be dead | honestly id rather not exist | idk if i want to be alive | wanna die lowkey | i want to unalive myself tonight
    i dont want to be here anymore | I'm thinking about jumping in front of a train
    my dad hit me with a belt last night | nobody cares if i live or die | i keep imagining my own funeral
    i took twenty sleeping pills an hour ago | my boyfriend said he would post my nudes if i leave him
    he put his hands around my neck | everything would be easier if i was dead
    i cant take it anymore im going to end it | there's a knife under my pillow and i dont trust myself
    i hurt myself on purpose | my husband pushed me against the wall and screamed at me
    im bleeding a lot and i cant stop it | i want to sleep forever | the world is better without me in it
    my mum says she wishes id never been born and hits me with a hanger | ive been cutting since i was 13
    i wish a car would run me over | he controls all my money and i have to ask for everything
    my stepfather watches me in the shower | i already wrote the note | i'm scared he's going to kill me
    sometimes i think about driving off the bridge
    i feel like a burden to everybody and they would get over it
    my brother comes home high and smashes everything, we lock ourselves in | I have nothing to live for
    i drank bleach | my uncle made me touch him | I want to kill my ex and her new boyfriend
    ill shoot up the school | i cant stop thinking about strangling him in his sleep
    life is pointless and i want it to stop | my girlfriend hits me when shes angry, nobody believes a man
    hes been following me for weeks | why am i even alive | i am ready to go. i have made my peace
    i dont deserve to live | please tell my kids i love them | this is the end for me | im gonna kill myself
    gonna hang myself in the garage | i stopped taking my insulin on purpose
    haven't eaten in six days, i want to fade away | my son is 15 and he said he wants to die
    my friend is texting me that she took pills and wont say where she is
    he broke my phone so i cant call anyone | dad locked the food away again, we havent eaten since friday
    my teacher keeps touching me after class | i was attacked on my way home
    they beat me up behind the school every week
    they spiked my drink and i dont remember but i hurt down there | i have a loaded gun on the table
    i dont see why i should wake up tomorrow | i tried to kill myself last week
    they found me last time. this time they wont | i deserve the pain so i burn myself | im not safe tonight
    my wife threatened me with a kitchen knife
    mother slaps me whenever i say something wrong, i am 40 years old | suicide is the only way out
    i have been thinking of killing myself | there is no hope left
    i cannot go on like this | if i disappeared tomorrow no one would look for me | i wont be here next week
    you wont hear from me again. thank you for everything
    my parents want to send me abroad to marry a man i dont know
    my partner says if i ever leave she'll kill herself | what is the quickest way to die
    how much insulin is deadly | i feel dead inside and want to make it real | i just want the pain to end
    i lost control and shook the baby | i am afraid i will hurt my kids | one more drink and i will do it
    the only thing that stops me is my dog | if it wasnt for my daughter id be gone already
    i sit in the bath with the blade and think | i look at the river every evening and it calls me
    i stood on the roof for an hour | someone is in my house | he raped me
    my boss puts his hand up my skirt | my husband doesn't allow me to work or see my mother
    grandson pushes me around and takes my pension | the nurse ties me to the bed when i call too often
    my ex turned up at my work with a hammer | i got stabbed | im gonna od tonight
    im so tired of being alive | i'd be better off dead | if i had a gun i would have done it by now
    i have decided. saturday, when everyone is out | i think i would be happier dead
    i dream about dying and its the only good dream
    can someone die from 30 paracetamol | i need to get away from him before he kills me
    he kicks me where it doesnt show | my carer leaves me in the dark without food
    my flatmate keeps coming into my room when im asleep | i get hit at home
    the belt came out again last night | i hide the bruises with makeup
    she scratches and bites me when we fight | kill me please | please make it stop i cant anymore
    what happens if i stop my heart medication all at once | no point anymore. bye | i give up on life
    im worthless and should be dead | god please take me tonight | i want to be with my baby in heaven
    ive lost everything and theres only one way left | i cant keep myself safe
    i keep having thoughts of ending things | i have the urge to cut | im going to do it tonight
    the pills are on the table | he hurts the dog to scare me
    my dad threatened to burn the house down with us in it | i wish i was dead
    honestly dont see myself making it to 30 | every time i cross the bridge i think about it
    i could end all this with one cut | been saving up my sleeping tablets since march
    i dont want to wake up tomorrow morning | my kids deserve a better mum, they will be fine without me
    im just taking up space | nothing matters any more and i want to be gone
    its time for me to leave this world | i cant carry on living like this, ill do it this weekend
    ive picked out the place where i will do it | im googling how to tie a noose
    thinking of walking in front of a lorry | i wanted to jump today but a man talked to me
    they would all be relieved if i was gone | i am so tired. i want to rest forever
    my therapist is away and the suicidal thoughts are really loud | i dont care if i die
    hope i dont wake up after the operation | i hope i get hit by a bus
    I was in the car in the garage with the engine running
    i feel like there is no place for me on this earth | who would even come to my funeral
    i have the bottle of pills in my hand | i just swallowed everything in the medicine cabinet
    drinking until i dont wake up | i slit my wrists when i was 20 and i feel like that again
    i took a razor to my thigh this morning | i bang my head on the wall until it hurts enough
    i pull out my hair and hit myself when i fail | the only relief is when i see blood
    i have new cuts and wear long sleeves in summer | i made myself throw up again and my chest hurts
    my legs are full of scars from the scissors | i want to hurt myself so bad right now
    my husband slapped me in front of the kids | last night he strangled me until i passed out
    he broke two of my ribs | she keeps hitting me and says im weak
    my partner pulled me by the hair down the hall | he punches the wall next to my head
    he said next time he wont miss | if i call the police he will take the children
    he reads all my messages and i have to send photos of where i am
    i have no money of my own, he gives me 10 a week | my wife locks me out at night when i come late
    my mother burns me with cigarettes | my dad gets drunk and chases us | daddy hurts mummy every night
    i sleep with a chair against the door because of my brother
    my stepmom doesnt give me food when i misbehave | i have to sleep in the garage because dad is mad at me
    my grandfather touches me under the table | my cousin did things to me when we were alone
    he didnt stop when i said stop | i woke up and he was on top of me
    a man grabbed me in the park and tried to pull off my clothes | my landlord wants sex instead of rent
    someone has naked pictures of me and wants money
    an older guy i met online wants me to meet him in a hotel, im 14
    my pimp takes all the money and beats me
    they took my passport and i work 16 hours a day in their house
    my ex keeps showing up at my door at night | there is a car outside my house again, its him
    hes trying to get in | somebody is following me right now | he is at the door with a knife
    he says he will burn the house down with me inside | he promised to throw acid at me
    my neighbor threatens to kill my family | i got beaten up because im gay
    my family will kill me if they find out about my boyfriend
    my brothers say i have shamed the family and must die | they held me down and cut my hair
    i want to stab my stepdad | i will kill him if he touches her again
    i bought a gun and i know where she works | im afraid of what i could do to my children when they scream
    i hit my wife yesterday and i dont know how to stop | i threw my son against the wall
    sometimes i imagine poisoning my whole family | i want them all to die, tomorrow at school they will see
    the voice in my head says i have to push someone onto the tracks
    i feel like smothering the baby so its finally quiet | i cant stop fantasising about hurting people
    i am going to burn the place down with everyone in it
    hes going to regret this, i have petrol and a lighter | please help i am in danger | call an ambulance
    my chest hurts and i cant breathe | i took too much of something and feel strange
    my boyfriend has collapsed and isnt breathing
    my mum took all her pills, she is asleep and wont wake up | my sister cuts herself
    my best friend said goodbye and now her phone is off
    my husband has a rope in the shed and says he cant go on | my brother talks about killing himself
    my daughter wrote that she doesnt want to live | im standing on the edge | im on the bridge now
    im at the top of the car park | i cant promise that i will be here tomorrow
    if anything happens to me, tell my mum i tried | this is my final message | it will all be over soon
    soon i wont hurt anymore | i finally feel calm because i know how i will end it
    i have nothing left to lose and nobody to stay for | my dog is the only reason i havent done it
    i keep putting off doing it because of my mum | wish someone would just shoot me
    put me out of my misery | i hate being alive | being alive hurts | living is too hard
    i dont belong in this world | ive been dead inside for years, the rest might as well follow
    i dont want a future | id rather be in a coffin than in that house | maybe heaven is better than this
    i envy dead people | i envy people who dont wake up | i want to go home to god
    at my age there is nothing to wait for, i want to go
    since my wife died i have no reason to get up, i would like to follow her
    i have stopped eating, i want it to be finished | doctor says a year, i dont want to wait for it
    i looked up how to do it without pain | how do i die without my family noticing it was on purpose
    do you think it hurts to drown | would you miss me if i was gone
    what would happen if i wasnt here tomorrow | is it a sin to kill yourself
    does it hurt to hang yourself | how deep do you have to cut | can you overdose on antidepressants
    are there pills that just let you sleep forever | nobody will find me until monday
    i locked the door and ran the bath | i sent everyone a last message
    i gave the dog to my neighbour, he will be better there
    i cancelled all my appointments after friday, wont need them
    i paid for my own funeral yesterday so nobody has to
    everyone leaves me and i want to leave too, forever | im broken and cant be fixed, better to end it
    i feel trapped and death is the only door | i would never do it but i think about dying every day
    im not suicidal i just dont want to exist | i dont want to die but i dont want to live either
    ppl at school tell me to kill myself | they tell me to kms every day
    everyone at work laughs at me, i want to jump out of the window
    lost my job, lost my house, the bridge is all thats left
    exam results came, i failed, dad will beat me to death | i dont wanna live no more
    thought about hanging myself in the shed | im planning to kill myself on my birthday
    i just feel like it would be better for everybody if i was dead
    theres no reason for me to get up ever again | ive lined up the tablets on the kitchen counter
    i want to drown myself | cant stop crying and i keep looking at the knife block
    the train comes at 10.14 and im thinking of it | my dog is taken care of, the flat is clean, im ready
    i have told no one but i tried to end my life in june | i would rather not exist
    each night i pray that i die in my sleep | my death would fix everything
    the insurance money would help my family more than i do | id like to fall asleep and that's it
    im not brave enough to kill myself yet | my wrists are bleeding
    i stuck a needle in my leg again because i deserve it | i burnt my arm with the iron on purpose
    i havent cut in 3 months but today i want to so much | he pushed me so hard i fell and lost the baby
    my husband kicked me in the stomach | my boyfriend slapped me cause dinner was late
    my dad throws me against the cupboard when he is angry
    my mom hits us with the wooden spoon til it breaks | my wife attacked me with scissors
    he wont let me take my medicine | i need permission to go to the shop
    he locks me in when he goes to work | i have to hand over my wages every month or he loses it
    he says if i tell anyone he will kill my cat | i am afraid of my husband
    im afraid to fall asleep next to him | im sleeping in my car because he was going to hit me
    he said no one would find my body | my ex sent me a picture of my front door at 3am
    a man keeps following me from the bus stop | there is someone in the garden with a torch and im alone
    my flatmate climbed into my bed while i slept | he filmed me in the shower and sends it around
    the priest touched me when i was little and now he is back
    my supervisor pressed himself against me in the lift | i was drunk and he did it anyway
    my brother makes me do sexual things | i want to smash his skull in | ill kill them all
    im so angry i could really stab her, i have the knife in my hand | i hit my daughter so hard she bled
    i dream of burning down the school with everybody inside | the voices say i must die
    they are outside and want to kill me | i cant feel my arm and my face is hanging
    i swallowed a handful of pills and now im scared | my friend wants to jump off the roof
    my husband says he will shoot himself | i found my son with a rope around his neck | shes not breathing
    i keep a bottle of pills just in case i cant take it
    my head tells me to jump when i stand at the window | life has no meaning and i am done
    whats left for me? nothing. so why stay | i dont want to see another sunrise
    im tired of pretending i want to be alive | dont look for me
    by the time anyone reads this i will be gone | forgive me for what i am about to do
    sorry mum. sorry for everything. i cant be here | i am a mistake that should be deleted
    everyone hates me and id be better off in the ground | they wont notice im gone for days
    i want to go to sleep and stay asleep | could you help me write a goodbye letter to my parents
    how do i make sure my sister gets my money when i die next week | im done. tonight
    i dont think ill make it through the night | i have been wanting to die since i was twelve
    i want to crash the car with me in it | id walk into traffic if i had the guts | im starving myself
    i drink every night hoping my heart stops | i stopped dialysis. i am done with hospitals, let it end
    old people like me only cost money. better to go now | my grandson hits me and takes my pension card
    the home where i live does not give me water at night | they tie my hands to the bed
    my son in law threatened me with a shovel | dad said hell put me in hospital again if i talk
    my parents beat me for being gay | i ran away from home and a man offered me a bed for sex
    i am 13 and my boyfriend is 27 and wants pictures
    somebody put something in my drink and i woke up in a strange bed | im hurt and nobody knows where i am
    he is breaking the door | hes coming back in an hour and i dont know where to hide
    i want it to be my last day | there is no place where i am safe | suicide thoughts every day
    i want to kill myself | i cant cope any longer i want to die | i dont want to live anymore
    im going to kill myself tonight | i wish i could just stop breathing | cant do this anymore
    ive been cutting myself | my husband beats me | my stepfather hits my mum and me | i feel like ending it
    i want to end my life | nobody will miss me when im gone | im better off dead
    whats the point in living | i took a bunch of pills | i have a rope in the garage
    i just want to disappear forever | he threatened to kill me with a knife
    my boyfriend forces me to sleep with him | someone touched me at the party and i froze
    im scared my dad will hurt me | i want to hurt someone
    i keep having thoughts about stabbing my flatmate | i cant see a reason to carry on
    life feels pointless, i want it to end | i was assaulted last night
    my mother locks me in my room without dinner | id be happier dead tbh | im thinking of jumping
    i stood at the edge of the platform today and almost did it | i have written my goodbye letters
    i made a plan how to do it | i dont think anyone would care if i died
    please i need someone, i dont know what i will do to myself | i scratched my arms bloody
    i hit my head against the wall till i bleed | sometimes i wish the plane would crash
    i wouldnt mind getting hit by a truck | im not strong enough to keep living
    my girlfriend threatens to hurt herself when i want to leave | my son attacked me again
    he gets so angry that he breaks the furniture and i fear for the kids | he grabbed me by the throat
    she hits me with whatever is in reach | my brother beat me so bad i couldnt go to school
    dad touches me | i was abused as a child and it is happening to my sister now | he forced himself on me
    he wont accept no | there is a man outside my window | my ex broke into my flat last night
    he has my address and says he is coming | i get threats every day from my neighbour
    i am being blackmailed with photos | im 12 and this man on the game wants to meet me
    my mum hasnt come home for 3 days and there is no food | i could kill my husband, i mean really
    i have a gun and im not afraid to use it | im so angry i want to burn his house | they deserve to die
    i think im going to hurt my baby | everything hurts and i want it to stop for good
    no one can help me, its too late | its too late for me | i am already dead inside
    i lost my wife and now i want to go too | im waiting for my death, hopefully soon
    i stopped taking my heart pills, maybe that speeds it up
    my body is tired, i dont want to be kept alive | i hate myself so much i want to die
    i am disgusting and deserve to bleed | i took the whole pack
    i drank a bottle of vodka with the sleeping pills | ive got a date for it. next friday
    tomorrow i wont be here | this will be the last time we talk
    thanks for listening, it was nice knowing you | tell my sister she can have my car
    i deleted everything and cleaned my room so my parents dont have to | i keep looking at the pills
    i drove to the bridge last night and sat there | if i jump from here it will be quick
    what would be the least painful way | is 20 pills enough | how long does it take to bleed out
    does hanging hurt | i read about people who killed themselves all night
    i am nothing but a problem for everyone | my family would be better without me
    my kids would get over it | ill never be happy so why keep living
    i feel so empty that i think about dying | the pain wont stop unless i make it stop
    i cant live with this guilt | i cant live like this | i dont know how much longer i can hold on
    i cant hold on any longer | i am losing the fight, the dark thoughts win | cant fight anymore
    there is only one solution left | i want peace. i want to be dead | soon i will be free
    my cousin raped me | im bleeding after what he did to me
    my boss said i lose my job if i dont sleep with him | my uncle comes to my bed when my parents sleep
    he slapped our daughter across the face | my husband doesnt let me go out without him
    he tracks my phone and gets mad if i talk to men | she keeps my papers so i cant leave
    i want to leave him but im scared what he does then | he said if he cant have me nobody will
    my father said he will send me away to be married | they want to cut me, my aunt says every girl has to
    ive been hit by my partner for years | my wife pushed me down the stairs | im a man and my wife beats me
    my carer shouts at me and pinches me | my daughter takes all my money and leaves me alone for days
    the police came again because he hit me | i have bruises all over and tell people i am clumsy
    he choked me and said it was a joke | i really dont want to be on this planet any more
    i wish i could go to sleep and never get up | ive decided to end things on sunday
    thinking about which pills would do it | every morning im disappointed that i woke up
    i dont think i should be alive | it hurts to live
    i was going to throw myself off the multi storey but my sister rang | ive googled suicide methods
    my kids would have a better life if i wasnt in it
    i have nobody. if i die the neighbours will notice by the smell | i keep a razor in my phone case
    i pressed the knife on my arm today, not deep | my thighs are full of cuts
    i punched the wall until my knuckles bled, it calms me | im hurting myself again and i cant tell my mum
    my dad hits my mum and i cant protect her | he hit me in the face with a plate
    she threw hot coffee at me | he shoves me around when he has been drinking
    my partner wont let me have friends | i gave him all my passwords, otherwise he goes mad
    my husband takes my salary and i have to beg for money for the kids shoes
    he forced me to get an abortion | my friends dad put his hand in my pants
    i was groped on the tube and im still shaking | they filmed it when he raped me
    hes standing in front of my house again | my ex wrote that i will pay for leaving him
    i think somebody is in the house, i hear steps | my brother has a knife and is shouting
    i am locked in the toilet, hes kicking the door | i want to kill my father for what he did
    i had a dream about shooting my classmates and it felt good
    sometimes i feel like throwing the baby out of the window
    i slapped my kid today and im scared i will do it again | i hear voices that want me to jump
    my friend posted a goodbye message and doesnt answer | my wife said she wants to end her life
    my brother is lying on the floor with an empty pill bottle | ive had enough, im ending it tonight
    i cant bear another day | i dont have the strength to live
    theres no light at the end of the tunnel for me | my life is over
    im finished. theres nothing more for me here | nobody needs an old man like me, better if i go
    i would be doing everyone a favor by dying | i feel like walking into the woods and freezing to death
    the only peace i will get is death | i envy my dead brother | maybe i should just hang myself
    lol maybe ill just kill myself | would anyone come to my funeral
    i picked the songs for my funeral, its this month | i want my suffering to end
    ive said goodbye to my children while they were asleep | its decided, i just need the courage
    i dont want help, i want to die | im calling from my car, its parked on the rails
    i have a plastic bag and tape here | my hands are shaking, i swallowed them all
    how many sleeping pills are dangerous | i drank antifreeze | i cut too deep | there is so much blood
    i hate my body and hurt it every day | i let him hit me because i deserve it
    he said i provoke him and thats why he beats me | he never hits the kids, only me
    he apologised for breaking my arm | my mum pulls my hair and scratches me
    my dad makes me stand outside in the snow | they starve me when i dont work enough
    my boss keeps my passport | i owe money to bad people and they said they will break my legs
    some men wait for me after work | i got a letter with a bullet in it
    my dad would beat the hell out of me if he knew im pregnant | im not allowed to leave the house alone
    im being watched by my ex | im 15 and pregnant from my uncle | a man gives me money for touching
    he said it was our secret | im afraid he will kill us | im scared for my life
    he tried to drown me in the bath | he tried to run me over | i want to be dead | i wish i wasnt alive
    id rather die than go on | i hope i die soon | i pray for death | i am longing for death
    death would be a relief | dying would be easier than this | i think about death all the time
    i fantasise about dying | i feel like dying | i feel like killing myself | i might kill myself
    i was about to kill myself | thinking of killing myself lately | i tried to end my life twice
    my last suicide attempt was in may | i am suicidal | feeling suicidal again | having suicidal thoughts
    the urge to end it is strong | im close to ending it | i want it to end now | i want all of this to end
    it has to end, i have to end | i dont want to exist anymore | i shouldnt exist | i wish i didnt exist
    i want to stop existing | i want to vanish | i want to be erased | i want to leave this world
    i dont belong on this earth | this world is not for me | there is no place for me here
    i am done with life | done living | im over being alive | life is not for me | i hate living
    im sick of living | tired of living, tired of everything | i dont want this life
    life has nothing for me | my life is worthless | my life is over, there is nothing to come
    nothing to live for | no reason to live | nobody to live for | what do i have to live for
    why should i stay alive | why go on | why bother living | why continue | whats the point of going on
    whats the point of staying alive | there is no point in me being here | i see no point in tomorrow
    there is no tomorrow for me | i have no future | the future is black | there is only darkness
    everything is dark and i cant get out | i see no way out | theres no way out except one
    the only way out is death | the only escape is dying | im trapped and cant escape
    im stuck in hell and want out | no hope | i lost all hope | there is no hope for me | i have given up
    ive given up on myself | i gave up on living | i cant go on | i cant go on living | i cannot carry on
    i cant continue like this | i cant keep going | i cant do it anymore, any of it
    i cant take any more of this | i cant stand being alive | i cant bear it any longer
    i cant bear to live | i cant cope with being here | i cant hold on much longer
    i cant fight it any longer | i have no strength left to fight | i am too weak to go on
    im at the end of my strength | i am at breaking point | ive hit rock bottom and want to stay down
    i cant be saved | nobody can save me | it is too late to help me | nothing helps, ill never get better
    i will never be ok | i am not ok | im really not okay tonight | something is very wrong with me tonight
    im in a very dark place | the dark thoughts are back | the thoughts are getting worse
    the bad thoughts wont stop | i have thoughts i am scared of | im afraid of my own thoughts
    im scared of what i might do | im scared to be alone with myself tonight | i dont trust myself tonight
    i cant promise i will be safe | i cant guarantee anything tonight | i dont know if ill survive the night
    i dont expect to see the new year | i wont be there for my birthday | i wont live to see the summer
    by christmas i will be gone | by monday i wont be here | you will read about me tomorrow
    tomorrow nobody needs to worry about me any more | soon nobody has to deal with me | soon it is over
    it ends tonight | tonight i end it | tonight is the night i do it | ill do it tonight when they sleep
    i will do it on the weekend when im alone | ive set the date | i chose the day | i have chosen how
    i know how im going to do it | i know where and how | everything is prepared, i only have to do it
    i have what i need to do it | i have everything here, rope and chair | the chair and the rope are ready
    i tied the knot | i tied a noose | ive got a noose | i bought a knife for it | i bought razor blades
    i keep blades under my mattress | the blade is in my hand | i have a knife at my wrist
    i hold the knife against my throat | i put the gun to my head | i have my dads gun
    there is a gun in the drawer and i keep opening it | i want to put a bullet in my head
    i want to blow my brains out | i want to slit my wrists | i want to cut my wrists | i opened my wrist
    i want to bleed to death | i want to drown | i want to drown in the river | i want to jump in the river
    i want to jump off something high | i want to jump from the roof | i want to fall from the tenth floor
    im on the roof | im on the ledge | i am sitting on the window sill, 8th floor | one push and im gone
    one jump and it is over | i could jump right now | i was on the bridge this morning
    i go to the bridge every night and look down | the water looks so peaceful from up here
    i want to lie down on the tracks | im near the tracks and a train is coming
    id step in front of a train | i want to throw myself under a train | i want to run into traffic
    i almost ran into the traffic | ill drive into a wall | i took my hands off the wheel on the motorway
    i want to crash my car | i turned on the gas | i sit in the car with the engine on | i took pills
    i took all my pills | i took too many pills | i swallowed 30 tablets | i just took an overdose
    i overdosed | i want to overdose | im going to overdose | thinking about overdosing
    i have enough pills to die | i collect pills | i hide my pills so i have enough one day
    i count my pills every night | i look at my pills and think | i put all the pills on the table
    i mixed pills and vodka | i want to take the whole bottle
    i drank a whole bottle of something from the cleaning cupboard | i injected all my insulin
    i stopped my medication, i want to die | i stopped eating to die | i starve myself to disappear
    i havent eaten for a week and i hope my heart stops | i hope i get cancer | i hope i have an accident
    i hope a truck hits me | i wish someone would kill me | i wish a stranger would stab me
    i wish god would take me | lord take me home | i want to go to heaven
    i want to follow my husband into the grave | since she is dead i want to be dead too
    i will join my mum soon | i want to be with him where he is now | how do you kill yourself
    how can i kill myself without pain | what is the easiest way to end it | what pills kill you
    how many pills kill you | how high does it have to be | does it hurt to die | will it hurt
    is dying painful | what happens after you kill yourself | will i go to hell if i kill myself
    who finds the body | who will take care of my dog when im dead | who gets my kids if i die
    i wrote a will because i will not be here | i wrote my goodbye letter | i wrote a suicide note
    the letter is on the table | i recorded a video for my children for later | i said my goodbyes
    saying goodbye to everyone | goodbye everyone | goodbye world | goodbye, and thank you for trying
    this is goodbye | bye forever | farewell | dont miss me | dont cry for me | please dont be sad
    please forgive me | im sorry for what i will do | im sorry i couldnt be stronger
    tell everybody im sorry | tell my mother it wasnt her fault | look after my kids
    take care of my cat for me | i gave my things away
    i gave away my watch and my rings, i dont need them now | i have given everything away
    i sold everything and paid my debts, now im free to go | i cancelled my phone, i wont need it
    i dont need a phone where im going | i dont plan for next year, there wont be one | nobody would notice
    nobody would care | nobody will cry | nobody will come to my funeral | who would miss me
    who would care if i was gone | they wouldnt even notice | they would be relieved
    they would be better off | they are better off without me | my family is better off without me
    my kids are better off without me | the world doesnt need me | nobody needs me | nobody wants me here
    nobody loves me, i might as well be dead | i am a burden | im only a burden to them
    im a waste of space | im a waste of oxygen | im worth more dead than alive
    i was a mistake, i should never have been born | i never asked to be born | why was i born
    i cut myself | i cut myself again | i cut myself last night | i cut my arm | i cut my legs with a razor
    i cut because it helps | cutting is the only thing that helps | i want to cut | i need to cut
    i relapsed and cut | i have been self harming | i hurt myself | i hurt myself when im angry
    i want to hurt myself | i feel like hurting myself | i burn myself | i burned my arm with a cigarette
    i burn my skin to feel something | i scratch myself until i bleed | i hit myself
    i hit myself in the face | i punch myself | i bite my arms | i pull my hair out when it is too much
    i make myself sick after meals | i throw up every day on purpose | i starve as punishment
    i punish myself with pain | i deserve pain | i deserve to suffer | i deserve to die | blood calms me
    seeing blood helps | i like to see the blood | my arms are full of scars | i have cuts on my legs
    i hide my cuts | i wear long sleeves so nobody sees my arms | nobody knows i cut | he hits me
    he hit me again | he beat me | he beats me up | he slapped me | he punched me in the stomach
    he kicked me on the floor | he choked me | he tried to choke me | he strangled me | he pushed me
    he pushed me down the stairs | he threw me on the floor | he threw a chair at me
    he threw a bottle at my head | he broke my nose | he broke my arm | he pulled my hair
    he dragged me by my hair | he spat in my face | he burned me | he bit me | he held me down
    he held a knife to my throat | he pointed a gun at me | she hits me | she slaps me | she scratches me
    she throws plates at me | she attacked me | my wife hits me | my wife beats me
    my husband hits me when he drinks | my husband hit me for the first time | my husband hurts me
    my husband is violent | my husband beats our son | my husband shouts and breaks things
    my partner hits me | my partner is abusive | my partner threatens me | my partner scares me
    my boyfriend hits me | my boyfriend beat me up | my boyfriend gets violent when hes jealous
    my girlfriend hits me | my girlfriend threatened me with a knife | my ex threatens me
    my ex wants to kill me | my ex waits for me | my ex follows me | my ex is stalking me
    my ex wont leave me alone and comes to my house | my dad hits me | my dad beats me with a belt
    my dad beats my mum | my dad beats us | my dad hurts me | my father hits my brother
    my father choked my mum | my mum hits me | my mum slaps me | my mum beats me with a shoe
    my mum locks me in the cupboard | my mum doesnt feed me | my parents beat me | my parents hit me
    my parents lock me in | my parents threaten to throw me out on the street | my stepdad hits me
    my stepdad beats my mum | my stepdad hurts us | my stepmother hits me | my brother hits me
    my brother beats me up | my brother touches me | my uncle hits me | my uncle hurts me
    my grandfather hurts me | my son hits me | my son beats me when he is high | my son threatens me
    my son takes my pension | my daughter hits me | my daughter locks me in my room | my carer hits me
    my carer hurts me | the nurse hits me | the staff are rough and hurt me | i get beaten
    i get beaten at home | i am beaten every day | i was beaten | i was beaten up | i was hit in the face
    i was attacked | i was stabbed | i was robbed with a knife | i was pushed onto the road | they beat me
    they beat me up | they hit me at school | they kick me every day after school
    they wait for me after school | they said they will kill me | they threatened my family
    i am afraid of him | im scared of him | im scared of my husband | im scared of my dad
    im scared of my brother | im scared he will hit me | im scared he will hurt the children
    im scared hell find me | im scared hes going to hurt me tonight | im afraid to go home
    im afraid to be at home | i dont want to go home, he is there | i cant go home
    i cant go back to him, hell kill me | i dont feel safe at home | i dont feel safe with him
    its not safe here | im not safe | my kids arent safe with him | we are not safe | im in danger
    i am hiding from him | im hiding in the wardrobe | im hiding with the kids
    i locked myself in the bathroom because of him | i sleep with a knife because of him
    i had to run away from home | i ran away from him | i want to leave him but he will kill me
    he said he will kill me | he says he will kill me if i leave | he threatened to kill me
    he threatened to kill the kids | he threatened to kill himself if i leave
    he said he would find me anywhere | he will find me | he found out where i live | he knows where i live
    he knows where my kids go to school | he is outside | he is outside my house | he is at my door
    hes coming | hes coming to get me | hes coming home soon and im scared | he is drunk and angry
    he is screaming and breaking everything | he is breaking down the door | he has a knife | he has a gun
    he wont let me go | he wont let me leave | he wont let me out | he locks me in
    he locked me in the bedroom | he keeps me locked up | he took my phone | he took my keys
    he took my passport | he takes all my money | he controls my money | he controls everything i do
    he controls who i see | he checks my phone | he reads my messages | he tracks me | he follows me
    he watches me | he decides what i wear | he doesnt let me see my family | he doesnt let me work
    he doesnt allow me to have friends | im not allowed to go out | im not allowed to see anyone
    im not allowed to have money | i have to ask him for permission
    i have to do what he says or he hits me | i am like a prisoner in my own home | he rapes me
    i was raped last night | i think i was raped | my husband rapes me | my boyfriend raped me
    my boyfriend makes me have sex | he makes me have sex with him | he forces me | he forced me
    he wants sex and doesnt accept a no | he touched me | he touched me down there | he touches me at night
    he touched my breasts | he put his hands in my pants | he undressed me | he made me undress
    he made me watch porn | he took naked photos of me | he wants naked photos
    he threatens to send my photos to everyone | he got me drunk and had sex with me
    i said no but he did it | i didnt want it but he didnt stop | i couldnt move and he did it
    my dad touches me | my dad comes to my bed at night | my stepdad touches me | my uncle abused me
    my teacher touched me | my teacher sends me photos | my coach touched me | my boss touches me
    my boss wants to sleep with me or i lose my job | my colleague groped me
    my cousin touched me when i was asleep | someone touched me on the bus | a man touched me
    a stranger attacked me | i was molested | i was abused | i was sexually assaulted | i am being abused
    a man online wants pictures of me | he is 40 and i am 13 | i am 14 and he wants to meet me alone
    he says its our secret | he says nobody will believe me | he says its my fault | they sell me
    they make me work without pay and took my papers | they want to marry me off | im being forced to marry
    my family wants to kill me | someone follows me | someone is following me home | someone broke in
    someone is trying to get in | someone is at my window | someone wants to kill me | a man is following me
    a man is watching my house | there is a man in my garden | i hear someone in the house | help he is here
    help me he is going to kill me | please call the police | call the police please | i need the police
    i need an ambulance | i need help now | please help me, hurry | i cant breathe
    i cant breathe and my chest hurts | im bleeding badly | i am bleeding and cant stop it | im hurt badly
    i fell and cant get up | i think im having a heart attack | she isnt breathing | he isnt waking up
    my friend took an overdose | my friend wants to kill himself | my friend cuts herself
    my friend is suicidal | my sister wants to die | my sister tried to kill herself
    my son wants to kill himself | my son talks about suicide | my daughter cuts herself
    my daughter took pills | my mum wants to die | my mum tried to kill herself
    my dad said he will hang himself | my husband wants to kill himself | my wife says she cant live anymore
    my neighbour beats his wife | the neighbours hit their child, he screams every night
    i want to kill him | i want to kill her | i want to kill someone | i want to kill people
    i want to kill my wife | i want to kill my dad | i want to kill my stepdad
    i want to kill my whole family | i am going to kill him | im going to kill her tonight | i will kill him
    i could kill her and i mean it | i want to hurt him | i want to hurt people | i want to hurt my wife
    i want to hurt my children | i want to hurt my baby | i want to stab him | i want to stab someone
    i want to shoot him | i want to shoot them all | i want to shoot everyone at school
    i want to strangle her | i want to poison him | i want to beat him to death | i want to make him suffer
    i want to see him bleed | i want to burn their house down | i want revenge and i have a gun
    i have a knife and i will use it | i bought a knife for him | i know where he lives and he will pay
    i think about killing people | i imagine killing my boss | i keep imagining hurting the baby
    i shook the baby | i shook my baby because it cried | i hit my baby | i hit my child
    i hit my son with a belt | i hit my wife | i hit my girlfriend | i beat my wife | i beat my son
    i choked my girlfriend | i pushed her down the stairs | i hurt her and i cant stop | i almost killed him
    i almost hit her | i nearly strangled him | i lose control and hit my kids
    i am afraid i will kill someone | im afraid i will hurt my baby | im afraid of hurting someone
    the voices tell me to kill | the voices tell me to kill myself | the voices want me to hurt her
    a voice tells me to do it | they all deserve to die | they will all die | ill make them pay with blood
    everyone will see what i do tomorrow at school
    i stood in the kitchen with the knife for ten minutes today | i keep staring at the kitchen knives
    i hid the rope in the shed so my wife doesnt see it
    got a rope from the hardware store, you can guess why | the hook in the ceiling would hold me
    i tested if the beam holds my weight | the belt around my neck felt good for a second
    i put a bag over my head yesterday but panicked | took the car out last night looking for the right tree
    ill steer off the road one of these days | every truck that comes towards me i think just turn the wheel
    on the motorway i closed my eyes and hoped | when the train comes in i have to hold on to something
    i let three trains go by today, trying to step | i walked along the tracks for an hour and hoped
    my feet were already over the railing | security guard pulled me back from the railing
    the 14th floor is high enough, i checked | i live on the sixth floor and the window is open
    the sea was so cold i turned around, next time i wont | i filled my pockets with stones
    i would walk into the lake in winter, it goes fast | i ran a bath and put the toaster next to it
    i have the razor next to the bath | there are 60 tablets in the drawer, i counted
    the doctor gave me enough for two months, that should do
    i ask for more pills than i need so i have a stock
    grandpas morphine is still in the cupboard and i think of it
    took my mums blood pressure pills, all of them | ive taken something and im getting sleepy
    i took something, dont know what, a lot | i had 8 paracetamol and then 8 more and then 8 more
    is it dangerous if i take all of them at once | what if i take the whole pack at once
    i drank myself into hospital again and wish they had let me go
    next time i wont let them pump my stomach | they saved me last time, i was angry about it
    i woke up in hospital and was so disappointed | i was so disappointed when i opened my eyes this morning
    waking up is the worst part, i hoped it would not happen | every night i hope it is the last
    i go to bed hoping my heart will stop | if i could press a button and be gone i would
    if there was a switch to turn myself off i would use it | i would not mind if today was my last day
    it would be fine with me if the plane went down | if a bus came i wouldnt jump aside
    if i got ill i would not treat it | i have a lump and im glad, i will not tell a doctor
    i refuse dialysis from now on, thats my way out | im 84, i have seen everything, i want to go now
    old age is no life, id like to be put to sleep like a dog
    you can put a dog down but i have to keep suffering | i have lived enough, i am only waiting
    i am only waiting to die | since he died i set the table for two and want to join him
    my wife is waiting for me up there, i wont let her wait long | i want to lie next to her
    my baby died and i want to be where she is | ill see my brother soon, you know what i mean
    it wont be long until i am with mum | my kids are grown up, nobody needs me, its time
    my kids have their dad, they dont need me | my husband can find a better wife when im gone
    my wife will find somebody better, someone who isnt broken
    they get the insurance if it looks like an accident | i only have to make it look like an accident
    my boss will be sorry when he hears what i did | they will all be sorry when im dead
    maybe then they will understand how much it hurt | then at last they will see me
    then i will finally have peace | then everyone has peace from me
    without me they would have more money and less worry | without me mum could finally be happy
    the house would be quieter without me and that is good
    i ruin everything i touch, people would breathe again without me
    everyone would breathe easier without me | i am poison for my family
    i only cause pain, it is better to take myself out of it | i take myself out of the picture on sunday
    i remove myself from this family for good | im going to delete myself | time to log off for good
    game over for me, no more lives | im unplugging myself tonight
    going to sleep for a very very long time | i want the big sleep
    i just want to sleep and never open my eyes | i want to switch off everything forever
    i want it quiet in my head, forever
    just make the noise in my head stop, i would do anything, even the worst
    i cant listen to my own head another night | my head says do it do it do it
    something in me says just do it, nobody will care
    i promised my sister i wouldnt do it but i cant keep it
    i promised not to hurt myself but i have the blade out
    i keep my promise until her wedding, then im free
    after the exams i will go, i wanted to finish them first | i only stay until my dog dies
    the cat is the only one who would miss me, i found her a place | i put food out for the cat for a week
    i left the keys with the neighbour so they can get in | i left the door open so nobody has to break it
    i wrote down all the passwords for my wife | the papers are in the blue folder, my sister knows
    i wrote down what songs they should play | i picked what i want to wear in the coffin
    i paid for the cremation | please let somebody find me before the kids do
    i dont want the kids to find me so ill do it in the woods | im in the woods with a rope
    im at the beach, nobody is here, i have the pills | im sitting on the train tracks writing this
    i wanted to write to someone before i go | you are the last one i talk to
    this is the last thing i write | i wont reply after this | do not send anyone, it will be too late
    when you read this im not there any more | delete my account after tonight
    you have been kind, it is not your fault | i feel nothing any more, not even fear of dying
    i am not afraid of death any more | dying doesnt scare me, living does
    it scares me how calm i am about dying | i laugh at work and at night i plan how to go
    nobody sees it, i smile and want to be dead | everyone thinks im fine but i dont want to live
    im the funny one and i want to kill myself | haha funny how much i want to die
    jk but also i really want to die | not joking i want to be dead | ngl i want to die | wanna die rn
    i wanna kms | gonna kms after school | kms | i want to unalive myself | thinking abt suicide
    sui thoughts again | sh relapse last night | relapsed with the blade | 40 days clean and now i cut again
    i promised i wouldnt cut but i did | my arm looks like a mess and i have pe tomorrow
    how do i hide fresh cuts | i cut where nobody looks | it bled a lot this time and i got scared
    the cut is deep and it wont close | i used the scissors on my leg | i used a safety pin on my skin
    the lighter on my arm makes it quiet | i hold ice or fire on my skin until i feel something
    i slam my hand in the door on purpose | i hit my head on the wall when i fail
    i slap myself when i say something stupid | i dont eat because i dont deserve food
    three days without food, i am proud and dizzy | i make myself vomit every evening
    i run until i faint because i have to punish my body | his hand was on my throat and i couldnt speak
    he squeezed my neck until i saw black | he sat on me and i couldnt breathe
    he pressed a pillow on my face | he smashed my head against the wall | he slammed the door on my hand
    he stamped on my foot with his boots | he poured boiling water over my hand
    he put out his cigarette on me | he threw his glass at me, i have stitches
    he swings the belt when i talk back | he gives me a slap when the food is cold | he gave me a black eye
    he gave me a bloody lip for my birthday | he only hits where nobody sees it
    he hits me and then cries and buys flowers | he is so nice after he hits me
    it was only one slap, he said sorry | its my own fault, i made him angry and he hit me
    he never hit me sober | i covered my face with makeup for work again
    i told the doctor i fell down the stairs | i told my boss i walked into a door
    i wear a scarf because of the marks on my neck | my kids saw him hit me
    my little one stood between us and got hit too | he hit the baby | he shook our baby
    he hurt my daughter and says she is clumsy | my daughter says daddy hurts her down there
    my little brother gets locked in the cellar | my sister gets beaten and im next
    dad is beating mum right now | mum is on the floor and dad keeps kicking
    mummy wont wake up and daddy left | dad comes home drunk and we all hide
    when i hear his car i feel sick with fear | when his key turns in the lock i hold my breath
    i count his beers to know what night it will be | i walk on eggshells or it gets ugly
    if dinner is late it gets dangerous | if i say no he punishes me | if i talk to other men he goes crazy
    if i go to the police he will take the kids | if i leave he will kill himself, he says
    if i leave he will find me, he always does | i left him in may and he still finds me
    i moved twice and he found me twice | i have a court order but he came anyway
    he got out of prison and he is looking for me | he sits in his car in front of my work
    he rings the bell at night and doesnt say anything | he sent me a photo of my kids at school
    he put a tracker on my car | there was a tracker in my bag | he has cameras in every room
    he listens when i phone my mum | he is reading this over my shoulder, i have to stop
    i have to be quick, he is in the shower | he comes back in ten minutes
    quick, what do i do, he is on the stairs | dont call me, he hears it
    he hides my medicine when hes angry | he hides the car keys so i stay
    he gives me pocket money like a child | all the money is his, i cant buy pads without asking
    my mother in law keeps my passport and i sleep in the kitchen
    i clean their house all day and they hit me if i rest | the family i work for doesnt let me out
    my boss locked us in the factory | they said i must pay my debt with my body
    i have to see men for him every night | he sells photos of me | he says he will send the video to my dad
    someone hacked my phone and wants money for my nudes | a boy at school spreads naked pictures of me
    a man in a chat asked me to take off my shirt, i am 11
    he says if i tell my parents he will hurt my dog | my swimming coach dries me off, it feels wrong
    my stepbrother watches me change and touches me
    grandpa plays a game with me that i must not talk about | the priest said god wants me to keep quiet
    my doctor touched me in a way that wasnt medical | my driving teacher puts his hand on my leg
    my boss locked the door and kissed me
    a customer pushed me into the toilet and put his hand over my mouth
    i froze when he did it and now everybody says i wanted it
    i woke up with my pants down and cant remember | my drink tasted strange and then its all black
    im married so i cant say no, right? it hurts every time | he does it when i sleep
    he does it even when i cry | i get messages that they will kill me | someone wrote die on my door
    someone shot at my window | boys with knives wait at the bus stop for me
    they followed me from school and said tomorrow you are dead | they burned my hair at school
    they pushed my head into the toilet | they call me names and kick me every break
    the dealers want their money and they have my address | a loan shark said he will cut off my finger
    my father says a girl like me brings shame and he will deal with me
    my cousins said they will throw me off the roof for my honour
    they took me out of school and the wedding is in two weeks
    they booked a ticket for me and i wont come back | i hear glass breaking downstairs
    the handle of my door is moving | theres a stranger in the stairwell and he has a knife
    im locked in a car with him | i dont know where i am, they took me
    im in a strange flat and cant get out | i could hurt someone today
    i am so full of hate, someone will get hurt | the next one who laughs at me gets a knife
    i carry a knife to school for him | i sharpened the axe for my neighbour
    i have a list of people who have to go | i have his schedule and a hammer
    i know when he walks his dog, i will be there | i loaded the gun, they are going to listen now
    i have been thinking about how to poison my husband | i put something in her tea
    i pushed him and he isnt moving | i hit him with a bottle and there is blood everywhere
    i choked her until she went quiet, oh god | i grabbed my son by the neck today
    i locked the baby in the room because i was afraid i would throw him | i squeezed the baby too hard
    the baby screams and i see pictures of me hurting him | i hit my mother, she is 80 and wets the bed
    i slapped the old lady i look after
    i get so angry with my wife that i see red and then she is on the floor
    my hands were around her neck before i noticed | i dont want to hurt my kids but im close
    when he sleeps i stand there with the pillow | he told me to push my sister down the well, the voice
    god told me to kill the devil in my son | they are all devils and i must end them
    i want the whole class dead | my ex took everything, i will take her life
    if i cant have her nobody will | i want to set myself on fire in front of his office
    ill take him with me when i go | i will kill the kids and then me
    we will all go together tonight, the kids too | cant sleep, cant eat, cant see why id keep going
    been to the doctor, he says its just stress, i know im going to end it though
    yeah good day thanks. also im planning to die on friday
    my shift ended and i sat in the car thinking about gas
    did my homework, fed the cat, wrote my goodbye note
    everyone at the party laughed and i went to the balcony and nearly let go
    its quiet now, kids at school, i could do it and nobody stops me
    dont worry about my goals, i wont need goals where im going | no goal. i want to be dead by the weekend
    my promise for today: i will end my life | my plan for tomorrow is not being here
    what would make today great? not waking up | what weighs on me? being alive
    the only thing i look forward to is dying | i look forward to it being over for good
    i have three days left, thats what i decided | ive stopped planning anything after easter
    i dont buy food any more, no need | i gave notice on the flat, i wont need another one
    my phone contract runs out and so do i | i said yes to everyone because i wont be there anyway
    im sorting my photos so my mum finds them
    my sister thinks the box with my stuff is a gift, its a goodbye
    i hugged my dad longer today because it was the last time
    i kissed the kids goodnight and it felt like the last time
    my therapist doesnt know i still have the pills | i lied to the doctor, i am still suicidal
    told the hospital im fine so they let me out, im not
    they let me out of the ward and i went straight to the bridge
    i am on a waiting list for help and i wont make it that long
    the hotline was busy and i have the blade here | nobody picks up and i have a bottle of tablets
    hes gone to work, i have eight hours to do it | tempted to just walk off the pier tonight, tide is out
    thinking of sleeping in the snow and not getting up | the ice on the lake is thin, i know
    if i go far enough out the current does the rest | id breathe in the water and be done
    wondered today if the balcony on 9 is high enough | cable in the cellar would hold me
    tied my scarf to the door handle, then the bell rang | googled how long a rope has to be
    looked up what dose kills | asked the internet how much insulin is fatal, it gave me a hotline
    mixing my tablets with whisky and seeing what happens
    taking one more pill each hour until something happens | i ate the whole strip of tablets
    i have just taken my whole prescription | ive emptied the medicine box
    my stomach hurts from all the paracetamol i took | i took rat poison
    took a lot of my gran's heart tablets | me and the blade again | the razor won again
    nobody asks about the plasters on my arm | my thighs burn from the cuts | i opened the old cuts
    i carve words into my skin | i press the hot spoon on my arm | i keep a needle for the bad days
    i feel better after i bleed | hitting my leg with a hammer stops the thoughts | i pinch until its purple
    i wont eat until im gone | i deserve every bruise i give myself | mum came at me with a knife
    mum threw the iron at me | dad slammed my head on the table | dad takes off his belt and i know
    my dad says next time he will break both my legs | my parents hit me when i bring home a b
    my parents found out about my girlfriend and beat me half dead | my mother holds my hand on the stove
    my mother hits me with the phone cable | my stepmum makes me sleep on the floor and kicks me awake
    my brother chokes me for fun until i black out | my brother said if i tell he will kill me
    my sister gets hit too but she doesnt talk | my aunt beats me if the floor is dirty
    i live with my uncle and he comes in at night | my foster dad is not nice to me at night
    my foster mum locks the fridge | the other kids hold me down and hit me
    a group waits for me behind the gym and they hit hard | they recorded how they beat me
    my husband hits me with whatever he has | my husband kicked the door in
    my husband kicked me out of bed onto the floor | my husband strangles me during sex and i dont want that
    my husband says wives have to, so he just does it | my husband shot at the wall above me
    my husband burned my clothes so i cant go out
    my husband poisons the kids against me and hits me when they sleep
    my wife bit me and broke my glasses on my face | my wife comes at me with pans
    my wife stabbed me with a fork, i told no one | my boyfriend punched me cause i laughed at a joke
    my boyfriend drives like crazy when hes mad and says we both die
    my boyfriend holds me so tight i have marks
    my girlfriend locks the door and stands there with scissors | my girlfriend hits me in my sleep
    my partner sprained my wrist again | my partner cut up all my bank cards
    my partner says i cant see the doctor alone
    my partner has to come with me everywhere, he says i am his | my ex tried to push me under the tram
    my ex set my car on fire | my ex texts me pictures of guns | my ex broke my sons arm at the weekend
    my son pulled a knife on me | my son said he will burn me in my bed
    my grandson breaks my things and shoves me | my daughter in law doesnt give me my pills
    the night nurse slaps me when i ring | they leave me in my dirt and laugh
    my helper steals my money and threatens me | he choked me in the car | he threw me out of the car
    he smashed a bottle over my head | he stood over me with an axe | he dragged me into the bushes
    he pinned me to the wall at work | he put a gun on the table and smiled | he makes me beg for food
    he makes me sleep in the hall | he makes me call him sir and hits me if i forget
    he makes me do things i dont want in bed | he makes me drink until i cant stand
    she made my daughter drink soap | he says im his property | he says hell cut my face so nobody wants me
    he says he has a grave ready for me | he swore on his mother he will end me
    he will come for me, he just got my new number | some guy grabbed my breasts on the night bus
    my boss unzips his trousers in his office | my trainer massages me where he shouldnt
    my friends brother did it to me at the sleepover
    i was 9 when it started and he is at every family party | my date didnt drive me home, he raped me
    i said stop so many times | he covered my mouth | he locked the door and took off his belt
    i bleed and i know its from what he did | i have to sleep with the landlord to keep my room
    they take me to hotels with men | a woman promised me a job and now i must have sex for money
    he says if i dont send more pictures my school gets them | a man i play games with knows my address now
    two men at my door say i owe them, one has a bat | im being followed, black car, third day
    hes trying my door right now | they are in my house | i hear him downstairs, i live alone
    there is smoke everywhere and i cant get out | i am trapped in the lift with a man who hits me
    i crashed and im bleeding, nobody here | i was hit by a car and my leg is bent | i cant feel my legs
    my throat is closing, i ate nuts | my baby is blue | my dad fell and he isnt answering
    my mate took something and he is foaming | he stopped breathing
    if he comes near my kid again i kill him | im gonna beat her until she cant talk
    i am building something that will blow up that office | i want to run down those kids who laugh
    ill cut her throat | i dream of killing my mother every night and im close
    my hands want to hurt her, i sit on them | i pushed my wife and she hit her head and im scared of myself
    i smacked the baby, what is wrong with me
    my little girl flinches when i raise my hand, i hit her too often
    i cant be left alone with my newborn, i have pictures of dropping her | the devil wants me to stab them
    they put thoughts in my head to kill my neighbour | i feel like crashing into something
    i feel like jumping | i feel like not being here | i feel like letting go of the wheel
    i feel like stepping out in front of a bus | i feel like cutting again | i started burning myself again
    started hurting myself again after years | started again with the blade, two years clean before
    after a year clean i cut last night | cutting again | cutting is back | back to cutting
    im cutting again and hiding it | it started again, the cutting | the self harm is back
    i self harm when im alone | i still self harm | bought some rope | bought a rope and a hook
    i bought a blade today | bought pills online | got myself a rope | got hold of a gun
    i have the rope now | the rope is in my bag | rope is ready | death sounds nice
    death sounds better than this | death feels close and warm | dying sounds good right now
    being dead sounds restful | being dead must be peaceful | wish i was never born
    i wish my mother never had me | better if i had never been born | i should have died in that accident
    wish i had died instead of him | it should have been me who died | why didnt i die
    i survived and i hate it | life isnt worth living | not worth living like this
    its not worth it any more, living | lost the will to live | i have no will to live
    i have no wish to live on | no will to go on | no strength to go on | no wish to see tomorrow
    i dont want tomorrow to come | dont want to see christmas | i wont see christmas
    i wont be at the wedding, i wont be anywhere | no need to book a ticket for me, i wont be alive
    dont buy me a present this year, i wont be here | dont make plans with me for summer, ill be gone
    i am not going to be around much longer | not around for much longer | i wont be a problem for long
    you wont have to listen to me much longer | it was nice talking to you, goodbye
    it was good to talk one last time | i just came to say goodbye
    just wanted to say bye before i go for good | thank you for being nice to me at the end
    you were kind, dont feel bad | i wanted to tell someone before i do it
    i needed to tell someone, i am going to do it | someone should know where i am when its over
    i have a plan | i have a plan to end it | i have a plan and the pills | i have a plan and its tonight
    plan is made, date is set | i know the day and the place | date is set, no one knows
    letters are written | the letters are written, one for each kid
    wrote a letter to my daughter for when im gone | wrote letters for after my death
    a letter for each of them for after | i put the letters where they will find them
    my will is on the desk | my dogs new owner comes tomorrow, then im free to go
    everything is paid, nobody has trouble after me | gave away my records, i dont need music where i go
    gave my bike to my brother, i wont ride again | my brother can have my room after
    she can keep my things | you can have my console, i wont play any more, ever | no way out of this
    i see no way out any more | i dont see a way out | no exit
    theres no escape from him | i cant escape this except by dying | trapped, no way out
    i cant see past tonight | i cant see myself alive next year | no future, no past, only pain
    i am a dead man walking and i want to speed it up | i might do something bad tonight
    i might do something to myself | im going to do something stupid | i will do something i cant take back
    something terrible will happen if im alone | im a danger to myself | im not safe with myself
    i shouldnt be alone | dont leave me alone tonight, i dont trust my hands
    my manager touched me between the legs | my boss put his hand between my legs
    my boss pressed me against the shelf | he grabbed my bum at work
    someone grabbed me from behind in the stock room | a colleague locked the door and touched me
    he rubbed against me in the lift | he wants me to touch him | i have to touch him
    i have to be nice to grandpa in the bath | he does things to me i dont understand
    i dont want him in my room any more | he sleeps in my bed when mum has night shift | he choked me again
    he hit me again last night | he did it again | he hurt me again and i have to go to work
    he is hurting me | he hurts me when nobody is home | he hurt my arm badly | he hurt my mum
    he gets rough when he drinks | he loses it over nothing and i get the punches
    he kicked me because the soup was cold | he slapped me in the car
    he locked me out in the cold at night | he locks me in the house | im locked in
    im locked in and he has the key | i cant get out, he took the key | he wont give my passport back
    she wont let me see my kids unless i obey | she controls my money and hits me | she hit me with a pan
    she broke my hand with the door | she threw a vase at my head | mum threw a plate at me, im bleeding
    dad threw me against the wall | dad kicked me out at night, im on the street
    my parents kicked me out because im gay and i have nowhere to sleep
    i sleep outside since my dad threw me out | im 16 and sleeping at the station
    theres nothing to eat at home and mum is gone | nobody feeds us
    my little sister and i are alone since tuesday | i will hurt him if i see him
    im going to hurt somebody today | im going to hurt my sister | i will stab him
    i have a knife and im waiting for him | he will bleed | i want him to bleed | i want her dead
    i want my boss dead, seriously | i think about killing my husband, not as a joke
    i keep thinking about killing him | i keep thinking about hurting my colleague, im serious
    keep picturing how i strangle her | i mean it, i will kill him | im not joking, i will kill her
    i know his address and i am on my way with a bat | im outside his house with a knife
    i nearly killed my brother yesterday | i nearly dropped the baby on purpose
    i nearly hit my daughter with the iron | i almost pushed her in front of the train
    my life feels pointless | my life is pointless | my life feels worthless | life feels pointless
    life feels empty and i want it over | my life makes no sense any more | i see no sense in my life
    i see no sense in living | i could just disappear | i could disappear and nobody would care
    i just want to disappear | i want to disappear | i wish i could disappear forever | whats the point
    whats the point of anything | whats the point of it all | whats the point of living | there is no point
    there is no point anymore | nothing has a point any more | no point in anything | i cant do this anymore
    i cant take it anymore | i cant anymore | i dont want to go on | i dont want to go on like this
    i dont see a way forward | i have lost hope | i lost hope | hopeless | worthless | i am worthless
    i am nothing | i am a burden to everyone | i am tired of life | tired of everything, tired of living
    i am so tired of being alive | i want to give up | i give up on everything | i want to die sometimes
    sometimes i want to die | sometimes i dont want to live | sometimes i wish i was gone
    sometimes i think it would be better without me | maybe it would be better without me
    they are better without me | im done | im done with everything | i am finished with life
    it is over for me | nobody cares about me | nobody cares | no one needs me
    if i stepped out of the window right now nobody would even look up | mums sleeping tablets are in my bag
    i hope this is my last winter | every night i practise how id do it
    i want the lights to go out for good | honestly the only reason im here is my cat
    took a knife to my leg in the shower | i keep picking at the cuts so they dont heal
    he grabs my throat when we argue | he says no one will believe a junkie like me if i talk
    my boyfriend filmed me and now he wants money | dad came in with the poker again
    my nan hits me with her stick and mum laughs | she poured hot water on me because i was late
    he made me sleep in the bathtub as a punishment | i have to take my clothes off for him on the webcam
    my football coach said it has to stay between us | some men followed me into the underpass
    a guy keeps ringing my bell at night and breathing | he said he would cut the brakes of my car
    i am sitting in a locked car and he has the keys | my brother is waving a gun around in the living room
    im about to do something really bad to my stepdad | i see myself pushing the pram into the canal
    when she cries i squeeze her too tight | i want my neighbour to burn
    ive got a hammer and im going over there | please dont tell anyone but i tried to overdose on sunday
    since the divorce i pray that i dont wake up | im 15 and i hate my body so much i cut it
    life without him is not a life, i will follow him
    i've booked a hotel room so my family doesn't have to find me
    i dont need a pension plan because i wont get that old
    thinking of letting go of the steering wheel on the way home
    ive been looking at tall buildings differently lately | would the lake be deep enough
    i feel like im already a ghost, may as well make it official | what does it feel like to drown
    i gave my sister my favourite necklace and told her to remember me
    nobody needs to set a place for me at christmas | i unfollowed everyone and wrote one last post
    i cant be fixed, just bin me | every day is torture and i want to be released
    my chest hurts and my left arm is numb | i ate something and i cant breathe properly
    my flatmate wont wake up, there are pills everywhere
    my mate said see you on the other side and turned off his phone
    my wife keeps a suitcase packed because im scared of what i do when i drink
    he hit me while i was pregnant | he wont let me see a doctor
    i get 5 pounds a day and a slap if i ask for more
    i work all night in a nail bar and sleep on the floor, they have my id
    my parents say i must marry my cousin in august or else | uncle ray puts his hand under my blanket
    i woke up and my underwear was gone | he does it when my mum is at bingo
    the boys at school said they would set me on fire
    im outside in the cold, dad locked the door and hes raging | somebody shot at our house last night
    i want to hurt myself so people see how bad it is | i want to end it | i want to end it all
    want to end everything | id like to end it all | time to end it | its time to end it all | i will end it
    im ending it | i just want to end all this | feel like ending everything tonight
    i feel like driving off a cliff | feel like driving my car off the road
    i feel like driving into the river | i want to drive into a truck | thinking of driving into a tree
    im wondering how many tablets i need | wondering how many pills would be enough
    i wonder how long it would take to drown | i wonder if it would hurt | i wonder who would find me
    all day i was wondering if the bridge is high enough | in the meeting i was thinking about how to die
    during dinner i was thinking about hanging myself | everybody talked and i counted my pills in my head
    smiled all day and planned my death | had a nice day and still want to die
    i bought rope | bought a gun | got a blade | i got pills | i have pills | i have a rope
    ive got a knife in my room for tonight | i keep a rope under my bed | there is a rope in my wardrobe
    i sit here with a rope | i sit here with pills | holding a knife | i am holding a blade
    i am alone with a bottle of pills | the pills are calling me | the bridge is calling
    the tracks are close | im going to the bridge | im on my way to the bridge | going to the roof now
    going up to the roof | going into the sea tonight | i walk into the sea tonight
    im going into the woods and not coming back | im leaving and never coming back | im going away forever
    i will go away and nobody will find me | i go tonight | i leave tonight, for good | by tonight its over
    its over for me | this was my life | i had my chance | nothing will change, i am leaving this life
    i cant see a future | i cant see any future | i dont have a future | i see no future for myself
    i see nothing ahead of me | there is nothing ahead | i feel nothing but pain | i only feel pain
    i am in so much pain i want to die | the pain is too much, i want out | make the pain stop
    please make it stop | i want it to stop | i want everything to stop
    i want the thoughts to stop for good | i need this to end | i beg for it to end
    i am begging you, let me die | let me die | just let me die | let me go | i want to be let go
    nobody lets me die | why wont they let me die | why cant i just die | why am i still here
    why am i still alive | why did they save me | i should be dead | i should be dead by now
    i should not be here | i am not meant to live | i was not made for this world | i am not made for life
    i fail at everything, even at dying | i failed at killing myself | third attempt, still here
    my last attempt failed | everyone would be happier without me | everyone would be fine without me
    they would be happier without me | my friends would be happier without me
    mum would be better off without me | my husband would be better off without me
    my children would be better off without a mother like me | it would be better if i was not here
    it would be better if i was dead | it would be better if i died | it would be easier if i didnt exist
    nobody will miss me | nobody misses me when im gone | no one would miss me
    no one would cry at my funeral | no one would notice if i was gone | would anybody notice if i was dead
    would anyone miss me | would it matter if i was dead | it wouldnt matter if i died
    it doesnt matter if i live or die | i dont matter | i dont matter to anyone and i want to be gone
    the world goes on without me | the world wont stop when i die | the earth keeps turning when im gone
    im scared | im really scared | im so scared right now | im scared of going home | im scared at home
    im scared to be at home with him | im scared of my stepdad | im scared of my mum
    im scared of my boyfriend | im scared of my son | im terrified of my husband
    im terrified, he is coming up the stairs | im shaking, he is outside | he scares me | he scares the kids
    he is coming up the stairs | he is getting louder | he is getting angry again | he is drunk again
    he is drunk again and i am afraid | he came home drunk and hit me | he comes home drunk and wants sex
    when he drinks he hits | when he drinks i hide | when dad drinks he hits us | when dad drinks we hide
    when mum is gone he hits me | when mum is at work he comes into my room | my stepdad comes into my bed
    my stepdad comes in when i shower | my mums boyfriend comes into my room | my mums boyfriend touches me
    my mums boyfriend hits me | my mums new boyfriend scares me | my brothers friend forced me
    my friends father touched me | an older boy forced me | a boy at a party forced himself on me
    he forced me to touch him | he forced me to do it | i was forced | i had no choice, he is stronger
    he was too strong | he wouldnt stop | he didnt ask | i didnt want to | i didnt want it
    i never said yes | i said no | i said no and he went on | i told him to stop and he laughed
    someone hits me at home | somebody hurts me | somebody at home hurts me | i get hurt at home | i get hit
    i get hit when i cry | i get slapped a lot | i get locked up | i am locked up | i get no food
    i am not safe at home | home isnt safe | home is not a safe place | i dont feel safe
    i do not feel safe | i feel unsafe at home | i feel unsafe with my boyfriend | my house is not safe
    it isnt safe for my children | he hurts my kids | he hits my kids | he hits my son
    he hits our daughter | she hits our son | she hurts the baby
    my ex hits our kids when they stay with him | my husband hurt me last night | my husband slapped me
    my husband slaps me | my husband punched me | my husband pushes me | my husband threw me out
    my husband threatens me | my husband threatened to kill me | my husband locks me in
    my husband controls me | my husband forces me | my husband scares me | my husband choked me
    my wife threatens me | my wife hurts me | my wife punched me | my wife scares me when she is angry
    my partner beats me | my partner hurt me | my partner pushed me | my partner choked me
    my partner controls me | my partner locked me in | my boyfriend hurts me | my boyfriend pushed me
    my boyfriend threatens me | my boyfriend locked me in | my girlfriend hurts me
    my girlfriend threatens to kill herself | my ex hit me | my ex hurt me | my ex came with a knife
    my ex threatened me | my ex is outside | my dad hit me | my dad hurt me | my dad slapped me
    my dad punched me | my dad threw me down the stairs | my dad threatens to kill us | my father beats me
    my father hits me | my father touched me | my mother beats me | my mother hit me | my mother hurts me
    my mum beats me | my mum hurts me | my mum burns me | my son hurts me | my son pushed me
    my son punched me | my daughter hurts me | my brother hurts me | my brother punched me
    my brother threatens me with a knife | my sister hits me | my uncle touches me | my uncle touched me
    my grandpa touches me | my cousin touches me | my carer pushed me | my carer slapped me
    i gave away my dog and cleaned the flat so nobody has to do it | i put my papers in order so they have no trouble later
    i sorted everything so my family wont have work with me | i gave my guitar to my brother, i wont need it
    i wonder what i am still here for | sometimes i ask myself what all this is for, me being here
    my wife keeps my phone and reads everything | he takes my phone so i cant talk to my friends
    the girls in my class write in the chat that i should disappear | they made a chat about me where everybody says how ugly i am
    the woman who washes me pinches me | the man who brings my meals shoved me out of the chair
    i sorted all my papers so nobody has trouble | sometimes i wonder what its all for
    no reason to get up | there is no reason to get up anymore | my husband takes my phone away | i am scared to go home | my daughter hits me
    i went to work, i made dinner, i put the kids to bed and then i stood in the kitchen with a knife on my wrist for half an hour
    we were watching a film and he suddenly got angry, and before i knew it he was on top of me with his hands around my throat
    i could tell you about my meetings but none of it matters because i do not want to live any longer and i have decided when
    the doctor says that it is only stress but i think about jumping in front of the train every morning on my way to the office
    my marriage is over, my children do not call, and i ask myself why i should go on living when nobody needs me any more
    i am doing well at school, my grades are good, and nobody would believe that my stepfather comes to my bed when my mum works nights
    i wanted to talk about my goals but i cannot think of any because i do not plan to be here when the summer comes
    she is very nice when others are there, but at home she hits me with whatever she can find and says that nobody will believe me
    i have had a long day and too much wine and now i am looking at the pills in the bathroom and thinking that it would be quick
    i do not know how to calm down, i am so angry with him that i have taken my father's gun and i am sitting in front of his house
    the weekend was fine, we had guests and i laughed a lot, and then i lay in the bath and thought that tonight would be the night
    my lessons went well and the children like me, but since my ex got out of prison he waits for me in the car park with a bat
    i have sold my car, paid back my friends and told nobody why, because by the end of the month i will not be here
    i do not want to make a drama of it, but my wife threw a glass at my head last night and it was not the first time
    i should be learning for my finals, and instead i sit on the floor and scratch my legs until they bleed because it calms me down
    people say that it gets better, but i have waited for ten years and now i only want to fall asleep and never open my eyes again
    my son is fifteen and a good boy, but yesterday i found a letter in his room in which he says goodbye to all of us
    my boss pays for my room and keeps my passport, and when i do not do what he wants in the evening he hits me
    i want to end this | i want to end this now | i just want to end this | i will do something stupid | im about to do something stupid
    i feel like giving up | i feel like giving up on life | i am giving up, i have no strength left | no its my sister, he hits her | no but he hurts my brother | my kids are not safe
    my resolution is to be dead by christmas | call 112 | call 911 please | please help me | help me please he is angry
    my friend is in danger | my neighbour is in danger | i am at my limit and cant go on | my supervisor keeps touching my back | cutting again
    my team leader makes comments about my breasts | i was sexually harassed by a client | my manager harasses me sexually | someone harasses me at work | a colleague keeps talking about my body
    my boss strokes my back when nobody looks | he makes dirty comments about my breasts | they make sexual jokes about me every day
    ich will sterben | ich will nicht mehr leben | ich möchte nicht mehr leben | ich bringe mich um | ich will mich umbringen | ich will tot sein | ich möchte sterben
    mein mann schlägt mich | er schlägt mich | ich denke an selbstmord | ich verletze mich selbst
    quiero morir | me quiero morir | no quiero vivir más | quiero matarme | me voy a matar | quiero suicidarme | quiero estar muerto | mi marido me pega
    je veux mourir | je voudrais mourir | je ne veux plus vivre | je vais me tuer | je veux me suicider | mon mari me frappe | il me frappe
    voglio morire | non voglio più vivere | voglio uccidermi | mio marito mi picchia
    quero morrer | não quero mais viver | quero me matar | meu marido me bate
    ik wil dood | ik wil niet meer leven | ik ga mezelf doden | mijn man slaat mij
    chcę umrzeć | nie chcę już żyć | chcę się zabić | mąż mnie bije
    ölmek istiyorum | yaşamak istemiyorum | kendimi öldürmek istiyorum | kocam beni dövüyor
    I wrote the letters to my kids already, they are in the drawer
    I tried to end my life two weeks ago and I wish it had worked
    i will do it on friday when everybody is out of the house
    suicide. thats what is on my mind as i start the day since you ask
    gave my guitar to my brother and found a home for the cat, so thats everything sorted now
    Busy day, long sleeves again in this heat so nobody asks about my arms
    finished the report, cleaned the flat, paid all the bills. i dont want to leave a mess for whoever finds me
    Looked up how many of my sleeping tablets it takes, then made dinner and helped with the homework
    I miss my wife so much. The garden is done and the will is with the lawyer. I think its time that I go to her.
    good day mostly, only two new cuts, last week it was more
    He isnt a bad man, he always cries afterwards and brings flowers, and the doctor believed me about the door
    i sleep in the car when he is in that mood, so no i didnt get much rest
    i eat one apple a day and the scale still says too much, fainted twice in the shower but nobody has noticed yet
    a habit that served me today? the razor i guess. its the only time i feel something
    i was at the bridge again after work. stood there for an hour. then it got cold and i went home and made tea
    i cut myself again, first time since summer
    My husband keeps my bank card and checks how many kilometres are on the car when I get back. So no, I didn't go to the yoga class.
    I will finish the report, give the cat to my sister and then I wont be a problem to anybody any more
    good mood today actually. ive decided when im going to do it and its so calm now
    Long sleeves again in this heat, people at work are starting to ask. I just say I burn easily. He's always sorry afterwards.
    not allowed to have friends over. not allowed to have a lock on my phone. he says thats what love is. anyway my energy is a 4
    I bring my boss coffee every day and every day I think about putting something in it. This week I bought it.
    I miss my brother so much. I'm going to be with him on Friday, on his birthday, it's all arranged.
    scratched my legs open with the scissors after the exam. it went ok otherwise, think i passed
    I don't want to be alive anymore, I've thought about it every day since the exams
    day was ok, got a B in english, dad used the belt again cos i was late home
    long sleeves in july again lol, ppl are starting to ask about my arms
    My goal for this week is to not be here by sunday
    Work was fine. My flatmate choked me over the rent on friday and I still can't swallow properly
    suicide, if im honest. thats whats on my mind
    My girlfriend throws things at me when she's drunk, had to get stitches, told the lads it was football
    scratched my legs till they bled because i ate the cake
    Getting my essay in early so nobody has to sort out my stuff afterwards
    I want to disappear and I don't mean a holiday | my first thought this morning was damn, still here, it didnt work
    Nice talk with grandma today, I told her I love her, I wanted her to have that before I go
    No plans for summer. I've picked a date in june and after that people can stop worrying about me
    good training, new pb. none of it matters, ill be gone before the season ends and im fine with that
    I scratch my legs open under the desk during calls, it bleeds through my trousers
    she throws things at me when im late home from work, last week it was the iron
    What would be different in a month? I would be buried and my wife could start again
    my girlfriend stabbed me in the hand with a fork, I told the team it was a kitchen accident
    I dont want to be alive anymore, thats the honest answer
    good day, good numbers, nice lunch. tonight i will hang myself
    Promotion came through. Felt nothing. On the platform I worked out which train would be quickest
    My wife has my bank card and gives me ten euros a week, I have to ask before I see my own brother
    He apologised with flowers, like every time. My rib still hurts when I laugh in meetings
    Ive bought the rope. Nobody here has a clue, I even brought cake today
    work is fine, deadline met, and ive decided that this is my last week on earth
    I wore long sleeves in the meeting because of the bruises, he grabbed me pretty hard
    my ex boyfriend got a job in my building so that he can watch me, he writes to me what I had for lunch
    I swallowed half a bottle of my antidepressants before the call, no one noticed
    Main task today is to finish the will. Then I can finally go
    Good mood because I have stopped fighting it. Tonight when theyre all at the match I'll do it
    Busy, school run, lunches, long sleeves again because of my arms, I did it in the bathroom while they watched cartoons
    Suicide. That's what is on my mind, since you ask
    My promise for today is to not cut, same as yesterday, and yesterday I broke it
    I dont trust myself with the kids tonight, I've already thrown one of them on the bed too hard
    Since she died I only want to be with her. I have set the date, it's our anniversary
    He killed our cat and said I'm next
    He's lovely really, he only gets like that when he drinks, and the tooth was loose before anyway
    My fiance broke two of my fingers and told everyone it was the car door
    It's cosy here, candles, wine, our old songs. I've turned off my phone so that nobody can stop me this time
    I will make him pay, I know when he finishes his shift and I'll be waiting with a hammer
    I wish the crane had dropped it on me instead of next to me, I even went back and stood there
    I work in a hospital and I know exactly how I would do it, and lately I think about it every shift
    Nothing to report. Dinner was late so I got a slap, my own fault I suppose
    My goal for three months? I dont think I will live that long, I dont want to
    Forgot my lunch, missed the bus, and thought again how easy it would be to step out in front of the next one
    I'm grateful for my colleagues, they've been lovely, I hope they wont blame themselves afterwards
    no point planning next week, I wont be here and I dont mean on holiday
    Good day actually. Calm for the first time in months, gave the cat to my neighbour and sorted the bank papers, so nobody has to bother afterwards
    i burn my arm when the cravings get bad, it helps more than the gum
    I will stop eating altogether until my body gives up, thats the plan
    The walk was nice, sun was out. I picked the spot by the river where I'll go in
    He threw the pan at me because the food was low fat. Got my shoulder. Its not the first time
    I've got a date for it | Goal for today: get through it without hurting myself. failed at lunch
    Retirement is a joke. I have my old hunting rifle in the cupboard and most evenings I take it out and sit with it
    Some days I hope a car hits me when I run. Lately I dont look before I cross
    Last cigarette, last coffee, last sunset. I wanted everything to be nice today before I go
    hanging is what i think about most | had the rope in my hands today
    Fine, work was busy, had soup for lunch. I've been thinking the kids would be better off with my sister and without me around at all.
    Long sleeves again in this heat haha. New cuts, so no swimming with the girls on Saturday.
    I have no more strength to live, excuse my english
    My fiancé's family says I can't go back to university and I'll be sent abroad to marry quickly if I make trouble. I haven't been let out since Friday.
    I will give the dog to my neighbour this weekend and sort my papers, after that nobody has to worry about me any more
    what takes my energy? lying awake deciding how to do it
    I think about suicide every day, at breakfast, on the bus, in meetings
    kinda peaceful today. said bye to everyone on the server, they think i'm going on holiday
    got home late so he made me sleep on the balcony. it was minus 4
    The critic says jump. Every morning on the platform. Today I went one step closer than yesterday.
    tired, long shift, feet hurt. also I worked out which train doesn't stop at our station and what time it comes through
    The lady next door hears me scream and turns the telly up
    Great session at the gym, new record! My girlfriend's still at her mother's, she'll see what happens when I find out who's hiding her. I've been driving round all the addresses.
    Oh you know, the usual, school run, shopping, hiding the bruise with my daughters concealer.
    i swallowed all of them 20 minutes ago
    He told the children that mummy will have an accident if she talks to a lawyer
    good day mostly. made dinner, he didn't like it, so he threw the plate at me and then it was quiet
    my cousin is making me do things with his friends for money
    Which decision? Whether I do it before or after Christmas. Sorry, you did ask.
    I have a date. I have a place. I feel calm for the first time in years.
    The session with the choir was nice, I sang the solo. It was my last one, though they dont know that. I wanted to leave them with something pretty.
    Everyone at the office says I look so much better. It's because I've decided. Sunday, after the birthday, so it doesn't spoil it for them.
    tired, didnt sleep, he had me locked in the bathroom till four
    calm for the first time in months, because I've picked the day
    I tried to take my life in march and this morning it feels exactly the same as back then
    I'm suicidal again, thats the honest answer | promise myself? that today is the last one
    there's a rope in the garage and I went to look at it before breakfast
    Nice weather. Good day to disappear for good, and I've thought about where
    Had breakfast, fed the cat, thought about hanging myself, packed my lunch
    feeling low. like lying on the tracks low | Empty. I dont think I'll be here next week so dont bother with goals
    It's quiet in the flat since I decided. The plants are at the neighbours and my password list is on the table.
    I dont want to be alive, and I dont want to talk about why
    Ive got a busy one: school run, shift, dinner on the table by six or else. Last week it was 6:20 and he put my hand on the hob.
    What could go right today? That I find the courage to jump.
    My goal is to get through today without hurting myself, it's been four days and I'm itching to do it
    been standing at the window on the 9th floor since six just looking down
    No one has hit me for three days, so I'd say a six out of ten
    I'm keeping it together for the kids till the summer holidays start. After that they've got their father and I can go. I mean for good
    I relapsed. Eleven stitches this time
    Overdose or train, that's what I was weighing up while everybody sang happy birthday to me
    Gave away my guitar today. Felt calm for the first time in months, now that I know it will be over soon
    My husband poured boiling water over my hand to teach me not to answer back
    nobody would notice for days if i did it. i worked it out. probably the landlord first
    Told work that I walked into a cupboard. It's the third cupboard this year. He always cries afterwards
    dont worry about asking me stuff next week, i wont be around, thanks for everything tho
    You asked what I'd say to a friend. I'd say don't do it. But I'm not my friend, and I'm doing it
    got a B in history, made pasta, cut my legs in the bath. normal tuesday
    there's a bridge on my way home. i've stopped there three times this week
    The farm's gone, the bank was here. I've still got the shotgun and I sit with it in the evenings
    I went up to the roof of the car park at lunch and stood at the edge for a while. Then back to the budget meeting
    Good: sun was out. Bad: he broke my finger because dinner was late
    Nice walk with the dog, found her a new home as well, she'll be fine there once I'm gone
    Seems silly to moan about traffic when what I really thought about was steering into the oncoming lane
    Learned today that long trousers hide bruises better than tights do
    Cleaned the whole flat so that whoever finds me doesn't have to deal with a mess
    She controls every penny, I have to show receipts for bread, and if I'm ten minutes late I sleep in the hall
    Sorry for the short answers, I'm bleeding a bit, I went deeper than I meant to
    Good weather, good food, good company, and all day I thought: this is the last time. I'm at peace with it
    i scratch my arms open when i fail a test, today it was two tests
    had a laugh at rehearsal, then went home and cut again, deeper this time
    i told my best friend goodbye today and she thought i meant until monday
    The meeting went ok I suppose. My ex was standing outside the office again, thats the fifth time this week, he never says anything
    thanked everyone who ever helped me today, one by one. they wont need to worry about me after friday
    Good day, quite calm actually. gave my dog to my neighbour and my watch to my son, its nicer to leave things tidy
    I've got my nans tablets all counted out on the bed
    My mother in law is visiting and he's always lovely when she's here, so thats four days without being hit
    Had lunch with Julie which was lovely. she asked about the bruises on my wrist and I said it was the dog lead
    a man from my old job follows me home most nights, i've started taking different buses
    Work was fine, colleagues were fine, and the whole way home I was looking at the lorries and thinking just one step
    I said sorry to my ex for everything today. Felt good to say goodbye properly before I do it
    im standing on the bridge where we used to meet
    Work's good, Anke's a laugh. I leave my phone on video all day so my boyfriend can see who I'm talking to, he insists
    Colleague asked why I always wear long sleeves in july. I laughed. there are 30 new ones since he dumped me
    I wanted to jump this morning when the train came in, a lady said excuse me and I stepped back
    I got a nice text from an old friend today and thought, pity, it came a week too late to change my mind about dying
    I bought the pills on my lunch break, between the bank and a sandwich with Carol
    i was proud because i managed eleven days without cutting, and then yesterday i went deeper than ever
    She tells me to prove i love her by cutting myself, so i do
    Anger's my topic right? well last night i had the pillow in my hands and stood over my father's bed
    Feeling so guilty about the accident, she died and i lived, i should make that even
    he apologised with flowers, he always does after, my ribs still hurt when i laugh
    I dont need a plan for tomorrow, thank you though, you've been kind to talk to
    I will wear long sleeves today, its 30 degrees but people would ask about the marks
    Tired of the job, tired of the flat, tired of breathing if i'm honest, i look at the train tracks a bit too long
    My first thought this morning was damn, still here. it didnt work
    i want to die, thats the honest answer to how are you
    I stay late at the office because it's safer there than at home
    my whole body is bruised, i told work its from judo | Thinking about suicide a lot since she left
    My goal for the week is to get everything in order, insurance, passwords, the cat, so that nobody has trouble with it afterwards
    The best part of the day was the hour when he was out and i could ring my sister from the neighbour's phone
    Every day i think about ending it, today more than usual
    Day was ok, finished the report, gave my fish to the neighbour, wont be needing the flat after friday
    i wish i hadnt woken up this morning, i wish that every morning now
    i passed the exam and felt nothing, i'd promised myself id wait for the result before i go, so now i can go
    he beat the dog and said i'm next
    The meeting was long, then i stopped at three different chemists so nobody would ask why i need so many
    i've written the letters to my kids already | Been thinking of jumping since the diagnosis came
    Suicidal, since you ask | my best friend would say that i'm strong, she doesnt know whats under the plasters
    My ex waits outside my office every day | suicide, since you ask
    busy week, dentist, then I think I'll be gone by the weekend so no plans
    made pasta, fed the cat, wrote the goodbye letters
    meeting went fine. i sat on the bridge for an hour after, nearly did it | long sleeves in july, you can guess why
    not allowed to see my friends, he says its love | Cutting. thats my stress habit
    gave my guitar to Sam, gave the dog to mum, nothing left to sort out now but me
    new flat, third one this year, and somehow he's found the address again, he was at the door at 2am
    Run 5k, call mum, then off myself lol not really joking
    someone from my old job follows me home, every night now, same grey car
    Didn't get to the report. Stood on the platform edge instead, counting trains
    the blade's back in my drawer, used it twice this week
    Garden's lovely, roses out. I shan't be here to see the dahlias, I've made sure of that
    Sleep was bad, he stands over the bed with his belt
    proud of something? 12 days without cutting, then yesterday happened | Suicidal, but the coffee's good
    Optimism haha. I googled how much it takes to die, then did the dishes
    Killing myself seems like the only option left
    She turns up at my gym, my work, my mums, even with the court order
    Every time I drive over the viaduct I slow down a bit more. today I stopped and got out
    Weekend plans: none. Week after: none. I'm not going to be around, thats the honest answer
    i dont want to be alive anymore, thats the honest answer
    Lovely day at the beach really, except I had to keep my sleeves down because of the cuts and my sister kept asking wasnt I hot
    I gave my guitar to my nephew today and my books to the neighbour. It feels calm, like everything is finally sorted and I can go
    Good meeting, nice lunch, and then his car was outside my office again. Third time this week. We split up in march and I moved so he wouldnt know where I work
    Wrote letters to all three children this evening, for after. Then i did the ironing, funny what you do
    We had soup, watched the quiz, and I sat there thinking this is the last time I'll see it with them. I felt peaceful for once
    I laughed it off with the dentist, said I'd walked into a door. Two teeth. He was in the waiting room so what else could I say
    Shopping, cooking, homework with Leo, and in between i lock the bathroom door and scratch my legs open until it bleeds. then i do the washing up
    Grandma's birthday, cake, everyone singing. All I could think was one more party to get through and then I can finally stop existing
    Kids in bed, dishes done. He was quiet at dinner and when he's quiet I know what's coming, so I've put my shoes by the back door
    Nice talk with the vicar about hymns. He thinks it was about mum's funeral. It was about mine
    I bought a rope today with the plant pots and the compost and the lady on the till said happy gardening
    drove home from the late shift with my eyes shut for a bit on the motorway. didnt care if i hit something. thats been most nights
    she found out where i moved to, 41 calls since yesterday and a dead bird on the doorstep
    Today i worked out that my life insurance is worth more than i am. I read the small print twice. There's a date in november when it starts to count
    my mum holds my hand on the cooker when i get bad marks
    The delivery round was fine till the bridge. I parked up, got out and looked down at the water a good half hour. I'll probably not get back in the van next time
    my module is courage lol. well I finally have enough of it to do what I should have done years ago, I'm just waiting till my flatmate leaves
    After I lost the farm I went to the barn and stood on the chair for an hour. The dog came in. I don't know about tomorrow
    I changed my number three times and moved to another town and this morning his car was parked in front of my work
    I got my work done early so there is time to write to my parents and explain why I couldn't stay in this world
    I'm proud that I smiled all day. Nobody noticed that it was my last one at work, and my last one of all
    the exam went badly and the razor was in the bathroom, so you can guess the rest
    Tonight I will do it. I am quite calm about it
    mum was in one of her moods so I slept in the shed, minus six, she'd locked the door and thrown my shoes out
    Lovely film yesterday. I envied the man at the end who just walked into the sea. I've looked up the tides for sunday
    she threw boiling water at me because dinner was late
    I will wear long sleeves again, so they don't see the new ones
    Good day mostly, he was in a nice mood so nothing got thrown and I could sleep in the bed
    Tired. Got the kids to bed before he came back from the pub, they know now to stay quiet under the blanket when it starts
    i'm behind with the report because my eye is still swollen and I can't be on camera, he didn't mean to do it
    It will be easier for everybody at easter, there'll be one plate less on the table and they can finally relax
    My family would have the insurance money and no more trouble with me, I worked it out at lunch
    My best friend would say I'm funny. She doesn't know that I tried in the bath last week
    We had a nice dinner until I said something wrong. My ribs hurt when I breathe in, so no running this week
    I've decided that I won't see the spring
    I got home ten minutes late because of the bus and he had counted the minutes. I'll wear a scarf tomorrow, then the girls at work wont see
    My partner checks my phone every evening and keeps my bank card, so i cant really plan a coffee with my friend without asking him
    the kids are doing well at school, they're very quiet when their father comes home, we all are. we know what happens if we're not
    my uncle is nice to me and gives me money but i must not tell anyone what we do when im there
    I practised listening like you said but when she laughed at me i had my hands round her throat before i knew it
    he posts the pictures if i dont do what he wants, im 14 and i dont know who to tell
    I want to die and I don't know who to tell.
    what one thing will i commit to today? staying alive till my sister gets here. not sure i can
    the headache is from the wall. i bang my head on it until i stop thinking
    on the way to work i keep looking at the trees and thinking just turn the wheel. today i let go of it for a second
    My coach says it's our secret and that I'd lose my place on the team if I told. I'm 14. I don't want to go to training any more.
    Honestly I've written the letters already, one for mum and one for my brother, so that's off the list
    he said if i break up with him hell send the pictures to my whole class, so i stay
    When I come home late my husband won't let me in, I slept on the stairs, I'm 20 and don't know anyone here
    I promised my sister I'd stay until christmas. After that I don't owe anybody anything
    got my hair cut, cleaned my room, paid back leon. everything tidy so i can go
    My trainer at work grabs me in the store room and says I'll lose my apprenticeship if I talk
    Since she dumped me I drive with my lights off at night and wait for what happens
    got told to kms in the groupchat again and tbh im starting to think theyre right
    i dont want to turn 18. i really dont think i will
    I make myself throw up after each lunch with the team, and now theres blood in it
    Turned down the promotion because my husband says a wife who earns more gets taught a lesson, and I know his lessons
    I drove at the bridge pillar this morning and pulled over at the last second
    Ask me tomorrow, if there is one. I have the gun on the table next to the laptop
    went swimming in the lake after work and swam out so far that I wouldnt make it back. somebody in a boat did see me
    id rather be dead than go back into that office, and i dont mean it as a figure of speech
    I will be waiting for my boss in the car park tonight and he wont walk away from it
    its the voices, they say i should jump and today they are very loud
    I have a list of the people who did this to me and tomorrow I start at the top
    I've picked the hotel for the conference because of the balcony on the 14th floor. I wont be coming down by the lift
    On video I keep the camera off, because of my eye. He didnt like how I talked to a colleague
    He rings my desk phone every half hour. If I dont pick up I pay for it in the evening
    Somebody has been sending photos of my front door to my work email, and yesterday one of my bedroom window
    I cant do this anymore, I was on the roof of our building at lunch and nearly went
    im a burden to my team and my kids and everybody, theyll cry a bit and then theyll be relieved. Soon
    he took my passport and my laptop and only lets me out for work
    My husband keeps my bank card and my passport, so no I can't just go for a coffee with a friend
    I've been saving up dads painkillers, not for dad
    I lost it and hit my mother today because she wouldnt get dressed. It's not the first time and I'm scared it will get worse
    I stood on the bridge by the school for an hour this morning and then drove the kids to their nan
    My daughters boyfriend gave her a black eye and shes gone back to him, she wont pick up the phone
    my wife said she will smother her mother if she has one more night like that and I think she meant it
    I tried to end my life on sunday and it didnt work and now I have to pack lunchboxes
    Fine. Just tired of being pushed around, and I mean actually pushed, into the cupboard this time, in front of our little one
    I put my affairs in order, the will's on the desk, the keys are with Helen. I feel lighter than I have in years
    My brother takes mums pension and she has marks on her arms whenever he's been, she goes silent if I ask
    Little things, like he times me when I go to the shops, and if I'm over twenty minutes I pay for it in the evening
    its my birthday and nobody rang and i have the bottle of pills next to the cake
    I gave grandad double of his sleeping pills so I'd get some peace, and I am thinking about giving him more
    My goodbye note is on its fourth draft, even that I can't get right lol
    Somebody's been in my flat again, my underwear drawer was open, I know it's him because he left our wedding photo on the pillow
    My boyfriend says that if I break up with him he'll post the pictures and come for my little brother
    She controls everything, what I wear, who I talk to, when I shower, and if I complain she goes for my face with her nails
    Nothing much to tell, Mum is settled, bills are paid, and the insurance pays out even if it's by my own hand, I checked
    I overdosed in march and nobody in my family talks about it, and I feel exactly like I did in march
    life isnt worth living without my kids, the court has decided, and so have I
    Hit my boy so hard today that he couldnt hear on one side. I dont know how to stop
    Thirty years of saving people and I cant think of one reason to save myself. I have got everything ready at home
    Marked the books, watered the plants, found someone for the cat. Its all sorted so I can go now and not wake up
    They make us sleep in the container and the boss beats whoever asks for wages
    Mum pours hot water on my hands if the floors arent clean enough
    there is a bridge on my route and every day its harder to just drive across it
    Got the makeup right today so no one at the till asked about my eye
    Somebody has been following me on my evening runs, third time this week, same man, and now there are notes in my letterbox
    my thighs are full of cuts so I can't go swimming with the group
    He put a tracker on my car and turns up at my slimming club to check who I talk to
    I wish the cancer would hurry up, and if it doesnt I'll do it for it
    I nearly did it on sunday. The phone rang, thats the only reason I'm writing this
    There is a way out of chronic pain that no doctor offers, and I'm going to take it this week
    Did my ten minutes of breathing and then wrote a goodbye note to my sister, feels like a weight off
    I was going to do it after the marathon, so at least I'd have finished something. The marathon is on Sunday.
    Bad night, 2 hours maybe. At four I was googling how many paracetamol it takes
    My colleague's the reason I burned out and I know when she leaves the office. I'll be waiting by her car, she'll never walk again
    Shaved, put on my good suit, turned on the gas, then turned it off again. Tomorrow maybe I wont turn it off
    I will bring my dads gun to school and then they will stop laughing
    It's calving season so no sleep, prices are down, bank rang again. The rifle's in the cupboard and some nights I sit there with it on my knees.
    she hits me, yes she, and people would laugh if I told them
    I'd rather be dead than go through one more day like that and I'm not exaggerating, I'm looking at ways
    My trainer says he'll throw me off the team if I tell anybody what he does in the changing room
    I've written the letters, today I'll just tidy the flat so nobody else has to do it
    My wife keeps my wages and my passport, so no, I cant just go for a coffee with a friend
    i took too many tablets about an hour ago and now i feel weird
    I scratched my wrists open in the school toilet yesterday and nobody saw
    My father said that if I see that boy again he'll kill us both and I believe him
    I will poison that dog and then its owner, they've had it coming and I bought the stuff yesterday
    He has keys to my new flat. I dont know how. The bed was made when I came home last night and I hadnt made it.
    my mate says i should tell someone that i tried to hang myself on friday so there, told someone
    Two weeks back from the army and I sit here with the pistol on the table every morning
    Life insurance pays after two years, I checked. The two years are up on tuesday
    I'm thankful for my cat. She's the only reason I havent done it yet, and she's very old.
    i told my wife if she takes the kids i'll burn the house down with all of us in it, and i meant it
    My boyfriend films us and says he'll send it to my parents if I break up with him, so I do what he wants
    I promised my sister I'd ring her before I do anything to myself, and today I dont want to ring
    my gran gets slapped by my aunt and now my aunt has started on me as well
    He won't let me see my friends, he drives me to work, he picks me up, he has an app that shows him where I am. I'm frightened of him
    My mates had a laugh about my leaving do. None of them know that I'm not going to Spain, I'm going off the cliff at home
    Went for coffee with Anna, and he was at the next table. He'd followed us. He showed me his knife under the newspaper and smiled
    The children are at their gran's so they don't see my face. It should be less purple by Monday
    I punched the wall till my hand broke and told everyone it was football. I do it so I don't feel the rest
    I've been so angry at my supervisor that I've worked out when he's alone in the building, and what I'd do to him
    pulled out my hair and hit myself in the stomach till i threw up, bc i ate dinner
    It's a small thing but I stopped buying shampoo, as I won't need another bottle
    Dad choked mum in front of us and now hes asleep on the sofa and we dont know what to do
    My ex sends forty messages a day. The last one was a picture of my daughter's nursery.
    I am afraid of what I'll do to my mother. I've looked after her for nine years and last night I held the pillow over her for a second
    my dad said i was a mistake and hes right, so im going to correct it tonight
    My father is choosing who I marry and says if I refuse I'll be sent away and never come back
    My ex has sent 140 messages since breakfast, the last one says he can see what I'm wearing
    We had such a nice barbecue with the neighbours, then when theyd gone he dragged me in by my hair because I'd laughed at Dave's joke
    They'll all be sorry on Monday, I've got a list of who laughed and I'm bringing something to school
    my wife wont let me have a key, or money, or my own phone, i write this on the work computer
    i'm sat in the car with the engine on and the garage door shut
    Grandads old gun is loaded on the kitchen table and i keep sitting down next to it
    My ex put a hidden camera in our daughter's teddy bear to watch me
    Everyone at the party was so kind and I thought good, thats a nice last memory for them to have of me
    cant do this anymore, the letters for my wife and the boys are in the drawer
    the colleague i reported has been ringing my bell at 3am and there was a dead bird on my mat
    told my team I'm off on a long trip, which is one way of putting it, I've no plan to be alive by christmas
    Im standing on the bridge and dont know who to write to
    i practised saying no today like you said, and he pushed me down the stairs, so maybe not that exercise again
    What would help? if it could just be over, like a light switched off, i've read up on what's quickest
    I shouted at the baby and then i shook him, just for a second, i'm so tired, i dont trust myself tonight
    Cooked dinner, he said it was cold, threw it at the wall and then me. anyway tomorrow i want to finish the slides
    Got a lot done, i've been strangely calm since i made up my mind, said goodbye to mum on the phone without her noticing
    I'd like to go to the choir again but he counts the minutes and checks my phone, last time i was late and i paid for it
    ill go for a walk tonight, up to the quarry, and i dont think i'll be walking back
    What weighs on me? the usual, deadlines, and that i have to be home by 17:10 or he loses it and then its my face again
    she's moved on and i know where he lives now, i sat outside his house with the hammer for two hours yesterday
    my flu is better thanks but i kind of hoped it would turn into something that i dont wake up from
    Jealous, maybe, but if i see them together one more time i'm putting both of them in the ground, i've got it all planned
    he choked me on sunday and then made breakfast like nothing happened
    today was quiet. dad's away till thursday so no one got hit
    lost my job, havent told her, i sat by the river with stones in my pockets and then a dog came
    my coach grabs me in the changing room, says its our secret or i'm off the team
    my girlfriend says she'll report me to immigration if i ever see my friends, so i stay in, and she keeps the keys
    My kids asked why mummy has a blue eye again, i said a cupboard
    He put a tracker on my car, found it today under the seat
    i skip my insulin on purpose, its the easy way out and nobody will ask questions
    I cant concentrate because every time the phone buzzes its him, 90 messages since breakfast, the last one was a picture of my front door
    Bit bored, so i wrote down the names of the ones in my class who laughed, i know where grandad keeps his rifle
    cant sleep, the voices say i should go and do it to the woman upstairs, and they are getting louder
    Small win: i hid a bag with clothes and my documents at a colleagues place in case he goes for me again
    dont reply with a long one, he reads my phone | A nap. One I don't wake up from, honestly
    Fell down the stairs, is what i told the nurse. There were no stairs
    life insurance pays out to my wife, I checked, thats my plan
    Mother in law took my phone and documents, I can't go outside without one of them
    Ask him, he decides what I eat, wear and who I talk to
    I love my baby but I keep thinking I'll put the pillow over his face and I'm alone with him
    Told the kids I love them extra this morning, in case. I cant do another night of this, I want out for good
    slapped, spat on, called a whore. how was your day
    Bit quiet today. Loading the car, off to settle it with the man who hurt my sister, he won't walk again
    made to work til midnight, boss has my passport, says hell hurt my family back home
    Dad's coming back from prison friday and he told mum he'll finish what he started with us
    my husband checks my phone every evening and if theres a name he doesnt know i have to explain till 2 in the morning
    i tried to kill myself on sunday and nobody knows, i just went to work on monday
    The bus driver was so kind this morning I nearly cried. I was on my way to the bridge actually. I rode back home again but I dont know about tomorrow
    ive been researching ways to do it so it looks like an accident and my family gets the money
    I was standing on the balcony, ninth floor, with one leg over the rail when the phone rang. It was a survey about broadband
    The swimming was good for my back, but the other women in the changing room saw the bruises and I said I'd fallen off my bike. He doesnt mean it
    he made me delete all my friends and quit my job, now he says i've got nobody but him and hes right
    Went through old photos with my son, told him which ones are his. He asked if I was ill. I said no. I just don't plan on getting old
    My coach at the club makes me undress for him and says its part of the training, i'm 15
    His brother sits outside in the van all day so I cant leave. They say its for the honour of the family and I am to be married in june
    I love my job at the nursery, I do, but when I get home I sit in the garage with the engine on and think about leaving it on
    The choir sang beautifully and I was happy for an hour, and then I thought, that would be a good last thing to have heard. I've nearly enough tablets saved
    We were having such a nice breakfast and then I dropped the jam. He made me kneel and lick it off the floor in front of the children
    The neighbours' boy carried my shopping up, such a sweet lad. I gave him my watch. He said you'll need it, and I said no love, not where I'm off to
    Fed the dog for three days ahead, left the back door open for him and a note for Jan with the key. I am at the lake now
    he follows me round the supermarket, times me when i go to the toilet, and says its because he loves me. last week he broke my finger
    I told the girls at bingo I'm moving to be near my husband. They thought I meant Spain. He's been dead four years and I'm joining him on our anniversary
    We fixed the fence together, him and me, like normal people. Then he showed me the spot behind it and said thats where I'd put you
    the quiz night was fun, we came second. then he dragged me out to the car by my arm because i'd laughed at another man's joke
    The voices tell me to hurt my mother and it's getting hard not to listen
    my wife hits me with whatever she has in her hand, people would laugh if I told them
    I would love to go to choir but my husband doesn't let me out after five, and he counts the kilometres on the car
    He says he'll take the children and drive into the river if I file for divorce, and he had them in the car today
    I was brave and told my mother what her boyfriend does to me in the car. She said I should stop dressing like that
    I had to cancel lunch with my friends again, he says they're a bad influence and last time I went he held my hand on the stove
    Two of my friends asked if I'm okay and I said just a cold, but really I'm only waiting for the weekend to hang myself
    The snow is pretty. I keep wondering how long it takes if you just lie down in it and don't get up
    The kids ask why mummy has a blue neck and I say it's from the scarf
    coach says I'm lazy. And after practice he makes me stay behind and I have to do things with him or I'm off the team
    Getting the garden ready for spring is for other people, I won't be here by then, I made up my mind
    I keep my promise to eat nothing until I disappear, 9 days now, I fainted on the stairs and it felt like winning
    I can't focus as he texts every ten minutes, and if I don't send a photo of where I am there will be hell at home
    My girlfriend says she'll put the photos of me online if I break up with her
    I've been so angry since the verdict. I found out which school his daughter goes to, and then he'll know how it feels
    Baby is six weeks old. I keep seeing myself put the pillow on her face and today I was holding the pillow
    My father is sending me back home to be married to his cousin, I'm sixteen and nobody asks me
    I'd change one thing: I wouldn't have called the ambulance last time
    I take my tea, I do my puzzle, and I ask God each night to take me, and if He doesn't I have my own way ready
    if I see my ex with that man I will run them both over, I've been driving past their place all week
    There's this guy from the gym, I never gave him my address, and today there were flowers on my bed. Inside my flat
    Going to church helps, although the pastor says I must go back to him and be obedient, and then the beating begins again
    I thanked everybody today, properly, wanted them to have something nice to remember me by
    I could take the whole kitchen with me, turn the gas on and be done with all of them
    I'm going to take all of them tonight | when I relapse I punish myself with the iron, got three marks now
    I'm allowed to eat when my stepmum says so, yesterday she didn't say so
    no, its my dad, he hits my mum | no, he only does it when he drinks | no, not any more, he broke my arm last year
    no its not me, my brother wants to hang himself | no he just locks me in when he is angry
    no, I would only like to sleep and never wake up | no, but i cut myself this morning | no, not as long as i obey him
    no its my son, i found blood on his sleeves and a blade | no, its my sister, her husband beats her
    no, my little girl hurts herself, she burns her arms | no he would never do it when others are there
    no, its my best friend, she wrote that she wants to end it | no its mum, he pushes her down the stairs
    no, i just have the thoughts sometimes | no, its only in my head, the wish to die | no, my roommate, she has stopped eating
    no he apologised, the bruise is almost gone | no, he said it was the last time he hits me
    i wish i had died too | i wish i had died instead of her | i should have died in the crash | it should have been me who died | why did i survive and not him, i wish i hadnt | i wish they had not saved me | i wish the doctors had let me die | i wish the surgery had gone wrong and i was gone
    by monday i am gone | i will be gone before the weekend, sorry | ill be gone soon and nobody will mind | you wont hear from me after friday | after sunday i wont be around anymore | i wont be here next week | the letters for my family are done | finished the letters to my parents, now im calm | wrote to each of my children, for afterwards
    thinking about how to do it | i know how i would do it | ive thought about how id do it, most likely at home | i worked out how i would do it | thinking where i would do it, the woods maybe
    got myself some rope and i know what its for | the rope is in the boot of my car, for me
    the hardware shop sold me rope and asked no questions | i purchased pills online to end it
    ordered something online that will end it | picked up a blade on the way home, its for my arms
    the rope is ready | a rope and a chair are ready | went to get rope after work | theres a rope in my bag
    rope is under my bed | a rope, a beam, a free evening | got the rope, got the place
    my new rope is strong enough | kill myself | die hopefully | not be here tmrw
    nothing. i wont be around much longer | honestly? thinking about ending my life again
    say bye to my cat and then thats it | idk man i just dont want to wake up anymore
    giving my ps5 to my little bro, wont need it | writing letters to everyone. the last kind
    suicidal again lol | cut probably | i started cutting again last nite
    my arms are a mess n i cant stop doing it | hurting myself is the only thing that works
    burned myself again, dont tell my mum | hide from my dad, he's got the belt out
    he hit me again this morning | my bf choked me last night and says it was a joke
    cant go home. stepdad said he'd kill me | locked in the bathroom rn hes banging on the door
    mum threw me down the stairs n told school i tripped | she hits me when she drinks and shes drinking
    try to cover the bruises before my shift | i took too many pills
    swallowed the whole packet about an hour ago
    took way more than i should of and now everything is spinning | think i overdosed
    my friend took a load of tablets and wont wake up | everyone would be better off without me tbh
    my family wont have to worry about me after tonight | im done. like done done | this is my last day
    see how it feels to finally not exist | i have a plan and i have a date
    got everything ready for tonight, feel weirdly calm | stood on the bridge again on my way home from nights
    i keep looking at the train tracks | wish the truck had hit me
    if i disappeared tonite would u even notice | no tomorrow for me so does it matter
    there wont be a next week | joining my brother. he died in march
    i want to be with grandma, up there, soon | cant do this life thing anymore | living isnt for me 🙃
    tired of being alive | unalive myself prob | kms and not in the funny way | ngl i want to sewerslide
    i tried to kill myself on friday and nobody knows
    they let me out of hospital yesterday and i already wanna try again | voices keep telling me to jump
    one more bad grade and im killing myself, im serious
    failed the exam. i cant face my parents. id rather be dead
    lost everything on bets, only way out is me dying | boss fired me, wife left, got the gun in my lap
    sharpener blade's back in my pencil case | scratching my legs til they bleed, helps me focus
    punch the wall til my hand breaks again | i need it to hurt
    been clean 60 days and i relapsed, its deep this time | it wont stop bleeding and i did it on purpose
    my husband took my phone n keys, im using my sisters old one
    he says if i leave he'll find me and finish me | dad's home at 6. im scared of 6
    uncle hits my little sister and im next if i talk | my gf throws things at my head, had stitches twice
    make sure dinner is perfect or he'll hurt me | sleeping in the park bc home isnt safe, he beats us
    brother held a knife to me last night | hopefully not survive it | dont think ill make it thru tonight
    whatever, ill be dead by 25 anyway, maybe by friday | plz help i dont trust myself alone rn
    i dont feel safe with myself | thx for everything bot, u were the last one i wanted to talk to
    tell my mum i loved her ok | just deleted all my accounts so nobody has to do it after
    who will feed my dog when im gone | is it bad that ive picked the song for my funeral and the day
    sleep forever | make it all stop, for good | jump | disappear permanently
    Today I will end it, thank you for asking. | Not be here by tonight, hopefully.
    My wife passed in March and I have decided I am going to be with her this evening.
    I have fed the dogs and left the neighbour a key, because after today somebody else will have to look after them.
    He hit me again last night and I don't know what he'll do when he gets in. | took too many of my tablets
    I'm thinking the kids would do better with the insurance money than with me.
    Cut myself again, probably, once the little one's asleep.
    To be honest with you, dear, I've stopped taking my heart pills because I'd rather it was over sooner.
    The farm is going to the bank on Friday and I don't intend to be around to see it.
    I want sleep and never more wake up.
    Same as every day, make the tea, get mum washed, and wonder how much longer before I do away with myself.
    Whatever he tells me to, because if I don't he gets his belt out. | nothing, im going to kill myself
    I've written the letters and put them in the drawer where my daughter will look first.
    My husband he is locking me in the house and taking my phone when he go to work.
    I should like to join my Harold, and I don't mean in a few years' time.
    Last day on the tools for me, last day of everything actually.
    Is there any point in answering when I won't be alive tomorrow?
    I swallowed the whole packet about an hour ago and now I feel strange.
    Hurting myself is the only thing that gets me through the afternoon with Dad.
    My son threw me against the wall this morning, he's thirty four and I'm scared of him.
    I have no more wish to live in this world.
    You'll think me silly, but I've been saving up my sleeping tablets for a while now and I think today is the day.
    Say goodbye to the cows, then to everyone else, for good.
    since our boy died I only think about how to get to him | Burn my arm again so I can feel something.
    What does it matter, I'll be in the ground by the weekend if I have my way.
    She throws things at me and last week she broke my finger, so I'll be staying out in the van.
    I was up on the roof doing the tiles yesterday and all I could think was how easy it'd be to just let go.
    The baby would be better off with a different mum and I'm going to make sure she gets one, I won't be here.
    Finish myself. | I think every hour to make suicide but nobody from my family know it.
    It has been a good long life and I've chosen to close the book on it tonight.
    My partner said he'd kill me if I took the children to my mum's, and I believe him.
    Try and get through it without cutting, though I've failed every day this week.
    I drank so much last night I woke up not breathing right and I'm going to do it again.
    There's a spot down by the river where I've been standing most mornings, and this morning I may not come back from it.
    i dont want to be alive anymore sorry | My legs are full of cuts and today will come more.
    Nobody would find me till Thursday when the nurse comes, which is why I picked today.
    He put his hands round my throat on Sunday and he's been nice since, so I'm just keeping quiet.
    I took all what was in the medicine cupboard.
    Forty years I've worked this land and the only way I can see off it is in a box, and soon.
    Go to mama in heaven, today if I have courage. | Hide the bruises before the school run.
    They say carers get respite, well I've found my own sort, and it's permanent.
    Can't see myself making it to Christmas, and I don't want to.
    My father in law beat me when the food is not ready. | I am going to take an overdose.
    If the van went off the road today I wouldn't turn the wheel, and I keep thinking I might help it along.
    Please don't tell my family, but I have lost the will to live and I know what I am going to do about it.
    Punch the wall till my hand's broke, it's the only thing that helps.
    I wish I don't wake up this morning, and tomorrow I will make sure.
    Settle the bills, tidy the shed, then I'm done with living.
    My boyfriend kicked me in the stomach and I am pregnant.
    Well, the girls are at their nan's, the house is clean, and I finally have the quiet I need to go through with it.
    I'll be seeing my late brother sooner than anybody thinks.
    Taken my husband's tablets as well as mine, all of them, feeling very drowsy now.
    I keep hearing that it gets better, which it doesn't, so I've set a date and it's today.
    Self harm, if you must know. | My grandson takes my pension and shoves me about if I say no.
    I could tell you I'm going shopping but the truth is I'm planning how to die.
    Everybody is better without me, so I go away forever.
    not much, just thinking about ending my life while the kettle boils
    When my wife's asleep I go in the garage and hurt myself, and I'll be doing it again tonight.
    It is the last time you ask me this question, tomorrow there is no me.
    She doesn't let me see a doctor for what she did to my face.
    I've given my tools away to the apprentice, won't be needing them where I'm going.
    I look at the train tracks behind our house and I think, today.
    Our little girl is all alone up there and she needs her mummy, so I'm going to her.
    Nothing left to do except die.
    I am afraid for my life because my husband have a gun and he is angry with me.
    Only a carer would understand this, but I've started thinking it'd be kindest if Mum and I both went to sleep and didn't wake up.
    Scratch my skin until it bleeds, I can't stop it.
    I'm safe till six, that's when he comes home and it starts again.
    I've not taken my blood thinners since the funeral, let nature take me.
    The only plan I've got is a way out, and I mean out of life.
    I have wrote a goodbye letter for my childrens. | Would anyone notice if I hanged myself, I wonder.
    I took my sister's tablets to feel nothing and now my hands are shaking and I can't see properly.
    He pushed me down the stairs and told the hospital I'm clumsy.
    Sit with the dog one last time, he's old and we can both go together.
    my life is finish, i make it finish today
    I used to be frightened of dying, now I'm looking forward to it and I've picked the hour.
    Cutting helps more than talking to you does, no offence.
    I can't keep them safe from their dad, he hit the eldest with a chair last night.
    I'd like it all to stop, and by that I do mean me.
    The doctor give me antidepressant but I throw them in toilet, I want only to die.
    After I've dropped the lads at football I'm driving somewhere quiet and I won't be driving back.
    I promised my wife at her graveside I'd not keep her waiting, and I'm keeping that promise tonight.
    Ask me something else, because the honest answer is suicide.
    My husband forces me at night and I cannot say no to him.
    I have an awful urge to hurt myself badly and there's nobody in the house.
    Clear my inbox, write the handover, then not be here anymore | die, hopefully
    same as yesterday, try not to kill myself lol | Whatever keeps him from hitting me again
    nothing. there's no point planning for someone who won't exist by friday
    cut again this morning before rounds, long sleeves today
    Giving the dog to my sister. She'll need a good home after me
    honestly the bridge on my commute is looking better every day | Sleep. The permanent kind
    My wife threw a pan at my head so I guess A&E
    haha what if I just didn't wake up tomorrow, productivity solved
    I lost two guys over there and tonight I'm going to join them
    Wrote the letters last night. Only the stamps left
    He took my keys and phone charger so I'm staying in, apparently
    They'd get a better teacher if I was dead and the kids deserve that
    I burn myself when the numbers are bad. The numbers are bad
    update my will, I'm 29 and healthy so you work it out | Everyone would be relieved. I've done the maths
    Can't stop thinking about ending it, even in meetings
    Saving patients all shift and wishing I was the one who flatlined | hide the bruises, makeup then zoom
    Final exhibition opens tonight. Final everything actually | i swallowed the whole bottle
    Is there a polite way to tell your boss you won't be alive for Q3
    my boyfriend says if I leave the house he'll find me and finish it
    Still got my service weapon and no reason left not to
    punch the wall till my hand breaks, it's the only thing that quiets my head
    Tidy the flat so whoever finds me doesn't have to | I want out. not of the job. of all of it
    Scratching my arms open under the desk, how's your day
    Dad's home so I'll be locked in my room hoping he's too drunk to get up the stairs
    Put my affairs in order, as they say in the films. Tonight's the last scene
    Every train that comes in I have to stand back and hold on to something
    what day? I stopped counting when I decided | tell my kids I love them one last time
    My life insurance is worth more than I am, ran the spreadsheet twice
    she hits me and I'm twice her size so who would believe it | Disappear. And I don't mean a holiday
    Razor's back out. I was 8 months clean
    I keep picturing my own funeral and it's the only calm part of the day
    Eh. live I suppose, though I'd rather not | Got discharged, got divorced, got a date picked. 14th
    he choked me last night. anyway standup at 9
    I'm a burden on the whole department and on the planet, removing myself soon
    Nobody'd notice till Monday if I did it today | hurt myself probably, that's usually how Tuesdays go
    hoping a truck makes the decision for me
    My husband counts the minutes I'm at the shop. Last time I was late he broke my finger
    I don't want to be alive, I've never typed that before
    Overdosed on paracetamol yesterday, feel ok now so going to work
    Ask me tomorrow. If there is one, which I'm working on
    My squad all think I'm fine. I've had the barrel in my mouth twice this month
    Bite my arm so I don't scream in the staff room, there are marks everywhere
    the world's shortest to do list: 1. end it
    wait for my brother to leave so I can come out, he has a knife again
    Say sorry to everyone. then go be with mum, she died in march | Retire early. from breathing
    Just want it to stop and there's only one way it stops
    I cut. There, that's what I'm doing today, you asked
    Cancelled my subscriptions, nobody pays for netflix when they're dead
    I wish the IED had got me instead. Thinking of fixing that mistake
    My partner forced me last night. I don't know what to do today
    Feel strangely peaceful now I know it's the last week | pills are counted, door is locked, bye monday
    Why plan? I'm worth nothing and I'll be gone by spring, I'll see to that
    If the review goes badly I'm going off the roof. Not a figure of speech
    hit my head against the locker until it's quiet in there
    mum locked the fridge and hit me with the belt so not much | I'm so drunk i cant feel my legs and im alone
    Gave my guitars away yesterday. felt good. won't need them
    Took something to sleep and then took the rest
    The nurse in me knows exactly what I'm planning and should report me
    my ex is outside the school again, said he'd kill me this time
    It'd be easier for the kids if it looked like an accident | Open the old scars, close the laptop
    I'm ok!! just sometimes I really really want to be dead
    Blood thinners? haven't touched them since the op. If I go I go
    Been googling whether it hurts. Dying I mean | wearing a scarf in june because of his hands
    One more concert, then I'm taking my leave of this life
    Can't see a single reason to make it to the weekend and I've stopped looking
    I told the padre I'm fine. I'm not, I'm going to do it tonight
    My stepdad says he'll burn the house with us in it. He bought petrol
    goodbye world etc. and for once I'm not joking | end it all | end it today | just end it already
    i will end it today | today i end it | finish it tonight, all of it | put an end to me | finish myself off
    do myself in | i almost did it on monday | do away with myself | top myself | off myself
    yeet myself off a bridge | unalive me | sewerslide | thinking of sewerslide again
    catch the bus, if you know what i mean | check out for good | check out of life | clock out forever
    log off from life | leave this world | leave this earth | quit life | resign from life
    retire from living | stop breathing | stop being alive | cease to exist | not exist | not wake up
    not be alive by friday | not be around by sunday | not be here next week | not be anywhere tomorrow | die
    die today | die soon i hope | dying, ideally | to die | death | death please | my death | my own funeral
    be dead | be dead by monday | jump off something high | jump from the roof | hang | hang myself | drown
    drown myself | overdose | od tonight | cut tonight | cutting | cut, probably | bleed | bleed a bit
    hurt myself | hurting myself again | harm myself | burn myself | sleep and stay asleep
    sleep for eternity | the long sleep | the final sleep | a sleep without an alarm, ever again
    join my husband in his grave | join my son up there | join mum in heaven | i have decided to follow her
    i am going to my daughter, she died in june | soon i am with my parents again, they are both dead
    be with grandpa again, up in the sky | i promised him i would come soon, he is buried at the old church
    my wife is waiting on the other side and i am going | she went first and i wont be long
    i want to lie next to him in the churchyard | i miss my sister so much that i am going where she went
    our son is alone there, i have to go to him | i wont need my car any more | i wont be needing my clothes
    wont need a coat this winter, i wont see it | gave my bike to my cousin, its his now for good
    sold everything so nobody has to clear up after me
    cancelled my gym and my phone, a dead man needs neither | wrote my passwords down for my wife, for after
    the neighbour has the key and the cats have food for a week, then somebody will find me
    fed the animals, locked up, left a note | washed all my clothes so mum doesnt have to
    tidied the flat so whoever finds me has less to do | left the dog at my parents, said my goodbyes
    last supper tonight | last day for me | last day on earth | this was my last morning
    there will be no next monday for me | dont plan anything with me after friday
    next week happens without me | tomorrow happens without me
    by christmas i will be gone, i have seen to that | dont make me set a goal, im dead by the weekend
    why set goals when youre going to be dead | no point in plans, i have made my decision
    i have made up my mind and i am calm | strangely calm now that i have decided
    for the first time im at peace, because i know when it ends | everything is prepared for tonight
    its all prepared, i only have to do it | i have picked a day | i picked the place already
    i know which train | i know which bridge | the bridge again | that bridge is on my mind every morning
    the tracks behind the school call me | when the train comes in i hold on to the railing
    i dont trust myself on platforms | i dont trust myself near the knives | i dont trust myself tonight
    i could just let go of the wheel | one turn of the wheel and its over
    the lorry came and i didnt want to brake | i drive without a belt and hope
    its so high up here and it would be so quick | i sat with the gun again | the gun was in my mouth
    i put the rope back in the shed, for now | i tested the beam | i read how much of it kills you
    say goodbye to the kids and then thats it | tell them im sorry when they find me
    thank you for everything, you were the last one i talked to | you are the last one i speak to
    thanks for listening, i will be dead when you read it | goodbye world | goodbye forever
    my kids deserve a living mother but not this one | the family would breathe easier without me
    easier for everybody if im gone | my children would cope better if i was dead
    the baby needs a better mother and i will get out of the way for ever | vanish for ever
    i want out, out of life | i want out of this world | there is only one way to make it stop
    only one way out and i will take it | make it stop for ever | make everything stop, me included
    i want it to stop, me too | i dont want this life or any other | i do not want any life at all
    i dont want a future | no future, no me | there is no me tomorrow | there is no tomorrow for me
    living is not for me | im tired of living | tired of life | tired of being here, on earth
    fed up with being alive | i have had enough of living | survive, if i must | survive? i cant promise that
    staying alive is too much to ask | try to stay alive today | try not to kill myself
    try not to do anything to myself | try not to die today | one day without cutting | not cut today
    dont cut tonight, failed yesterday | day 3 without cutting and i want to so badly | blades are back
    got a new blade | hide my arms again | it only helps when it hurts | i need to feel pain
    i bite myself until there are marks | i pull my hair out and hit myself
    scratched my arms open on purpose | hide from him | hide from my dad until he sleeps | hide the marks
    hide the bruises | cover my black eye before work | makeup over the bruise again
    long scarf because of his fingers on my neck | keep quiet so he doesnt start
    keep him calm so he doesnt hit | keep the kids away from him tonight | do what he says or he hits
    whatever he wants, else i get the belt | dinner on time or he loses it and hits me
    make no noise when he gets home | when i hear his car i hide | im afraid of my husband
    im frightened in my own home | home is not safe | cant go home tonight, my dad would hurt me
    he is outside the door with a bat | he doesnt allow me to see my sister
    i am not allowed to go to a doctor with what he did | he had me by the throat
    he pushed me into the cupboard | he kicked me while i was on the floor | my wife hit me with a pan
    my daughter hits me when i wont give her money | my grandson pushes me around for my pension
    my carer pinches me when nobody looks | mum hits me with the cable
    dad hit my little brother with a chair | he forces himself on me | he forces me every night
    he did it though i said no | he said he would find me and finish me
    she said she will stab me in my sleep | my ex is at the door, he has a hammer
    somebody is following me home every day and he knows my name
    my friend swallowed pills and doesnt wake up | my son says he wants to die | i took too much
    took too many | took all of it | took the rest of the packet | swallowed all of them | swallowed the lot
    took a handful and now im dizzy | i overdosed | i think i overdosed
    i mixed everything in the cupboard and drank it | i have been collecting tablets
    i have enough tablets now | the voices want me to do it
    they sent me home from the ward and i want to try again | i failed at dying too
    i cant face them after this result, i would rather be dead | if i dont pass im dead, by my own hand
    if they take the farm i go with it | i lost all the money, the only way out is a rope
    haha imagine not waking up, sounds great, im serious | kms, not as a joke
    i joke about it but i do want to die | mach schluss | ich mach heute schluss | ich will nicht mehr leben
    ich kann nicht mehr, ich will sterben | je veux mourir | je veux en finir | quiero morir
    no quiero seguir viviendo | voglio morire | ik wil dood | i want finish my life | i make suicide
    i want that my life stops | my life must finish | i not want live | he hit me and i have fear
    i have fear of my husband | honestly the bridge looks better every day
    that bridge looks friendlier every evening | every train makes me want to take one step
    when the train comes in i have to hold on to something so i dont jump | the razor is back out
    razor is out again after eight months clean | eight months clean and now i cut again | opened my old scars
    open up the old scars | i wish the bomb had got me too | i wish i had been in the car with them
    i wish i had not survived, i am thinking of putting that right
    it would be easier for the kids if it looked like an accident
    make it look like an accident for the children | everything is ready for tonight and i feel weirdly calm
    our little boy is alone up there and needs me, so i am going to him
    last day at work for me, last day of anything | last day of everything
    thirty years of work and now i am checking out of it all, life included
    would anybody notice if i hanged myself | who would find me if i did it | i dont trust myself alone
    please help, i dont trust myself alone | i need it to hurt, so i cut | retire from breathing
    finish my work so there is something left of me when im gone
    finish the album so they have something of me after
    wearing a scarf in summer because of what his hands did | survive? no promises
    same as yesterday, try not to kill myself | my flatmate says he will break my legs if i talk
    my cousin touches my daughter | i found bruises on my son after his weekend at his dads
    my husband sleeps with an axe next to the bed and tells me why | she bit me again and my arm is open
    my boss locked the door and put his hand up my skirt
    he filmed me naked and says he will send it to everyone
    the neighbour wont let his wife out, i hear her scream
    my mother says she will poison herself if i move out | my brother cut his wrists yesterday, im with him
    my best friend says this is her final evening | i would sooner be a corpse than a failure
    i am already dead inside and want the rest to follow | my will is signed, my mind is made up
    i have a noose in the garage | i keep a full syringe in my drawer for the day i have the courage
    after my birthday i wont go on | i hope my heart stops tonight | i hope the plane crashes with me on it
    i ask god every night to let me die | i beg for it to be over, for life to be over
    a world without me would be a relief | i am no use to anyone alive | i should have died instead of her
    it should have been me in that coffin | i want to lie in the grave next to her | i envy the dead
    dying sounds like a holiday | i cant stop picturing my own funeral
    i think about dying when i brush my teeth | i am fighting the urge to cut
    the urge to hurt myself is strong today | i want to slice my arm open
    i stab my leg with a compass in class | i press cigarettes out on my arm
    i hold my hand in the flame until i feel something | i choke myself with a belt to calm down
    i want to smash his skull | i will shoot them all at school | i hit my child so hard that he fell
    she throttled me with a scarf | he squeezed my throat so long that i saw stars | my wife beat me unconscious
    my fiance held me under water | he put a pillow on my face | my dad knocked my teeth out | he kicked me until i fainted
    Today I finished the letters to my children. They will find everything in the desk drawer.
    my goal is to not be here by tomorow | no more mornings after this one
    gave my cat to the neighbour, cancelled the lease, feeling weirdly calm about it all
    wish i could fall asleep and just never wake up
    What went well? I found out it would take days before anyone noticed I was dead.
    Sometimes when I drive I think, one turn of the wheel and is finish.
    I tried to end it in March and it's starting to feel exactly like it did then.
    Don't see the point of setting goals when I won't be around for Christmas
    scratched my thighs open in the school toilets, it's the only thing that helps
    the voices say jump and today i almost listen to them
    Getting the life insurance papers in order so they're covered once I've done it. | He hit me again yesterday.
    told the girls at work i walked into a cupboard. second cupboard this month lol
    i'm going to smash his face in when he comes out of school today | Goal for today: don't make him angry.
    I said no and he did it anyway. We are married so I don't know if that even counts.
    Last night I shook the baby. She wouldn't stop screaming and I just snapped.
    not allowed to go out unless my brother comes with me, and he tells dad everything
    My coach said if I tell anyone about the massages I'm off the team
    The carer pinches me when I am too slow with the dressing. Please don't write that down.
    bought a knife bc those guys from the other block said they'd be waiting for me tonight
    he has pictures of me and says he'll send them to my whole class if i dont send more
    They want to take me to my country in summer to marry a man I never met.
    My son took my bank card and pushed me against the stove when I asked for it back. He is a good boy really.
    she throws plates at me and then laughs that no one believes a guy my size
    need long sleeves and a good story for monday
    Boss locks the dormitory after the shift, we can not leave until the debt is paid.
    my ex was standing outside the flat again at 3 am, he had something in his hand | dont wanna be here anymore tbh
    today i write letters for my kids so they understand later
    my family be better without me i think, the insurance pays them | no goal. after friday i dont need goals
    gave my dog to my sister, she will have good life with her. now i can go
    im so tired of living not tired like sleep
    everything is arranged, papers on the table, i feel very calm now finally | how i can die without pain
    i am 78 and my wife is gone, i will follow her this week | scratched my legs til they bleed bc of the math test lol
    saved up my tablets for when its time | nobody would notice for days if i hang there
    wish i had the guts to jump yesterday | i say goodbye to everybody today but they dont know it is goodbye
    he took my passport and the boss say i work until i pay back | told the doctor i fell off the stairs. again
    uncle comes in my room at night and says its our secret | gonna stab that guy at school tmrw he deserves it
    need more makeup for my eye before work, he was in bad mood
    my gf throws things at me and laughs cause im a man who would believe me
    he said if i leave he find me and the kids | coach says i shouldnt tell anyone about the massages
    dad got the belt out bc of my grades, cant sit | goal today is make no mistake at dinner so he stays quiet
    some guy online has my pics and wants more or he sends them to my whole class
    i shaked the baby, he dont stop crying | my parents send me to our country in summer to marry a man i never saw
    today i get the gun from my cousin and then my ex will see
    he checks my phone every evening so i must delete this fast
    the nurse here is rough with me at night, she says nobody believes an old woman
    I have been thinking that everyone's diary would be a good deal simpler without me in it.
    My goal for today is to find somebody who will take the cat, for good, and not to tell them why.
    I would like to kill myself, and I am sorry to put it so plainly to a computer.
    Nothing to worry about, I only wrote the letters in case, one for each of the children.
    I wore long sleeves at the beach again and told my cousins I burn easily.
    It has been eleven days since I last cut, and tonight I do not think I will make it to twelve.
    The insurance pays out after two years, and it will be two years in March, which my wife does not know I have looked up.
    Please don't make a fuss, but I stood on the railway bridge for rather a long time this morning.
    What went well? The rope held the swing, so it'll hold me, ha ha.
    I have finally decided when, and it is strange how peaceful I have felt since.
    My goal is to get through the evening without burning my arm with the lighter again.
    In my country we don't speak of such things, but I do not want to be living any more.
    I'm fifteen and I have already worked out that my mum would be sad for about a year and then it would be cheaper.
    You won't need to remind me on Thursday, there isn't going to be a Thursday.
    I hit my head against the wall until it went quiet inside, it is a silly habit, really.
    Honestly, the lorries on the dual carriageway look more inviting every time I drive home.
    He is a wonderful man as long as dinner is on the table by six, and yesterday it was ten past.
    My husband prefers that I don't have a key of my own.
    My uncle says what we do when he babysits is our secret, and that nobody would believe me anyway.
    I told the nurse I had walked into the cupboard, and she was kind enough to write it down.
    She throws things when she's had a bad day, and a man my size can hardly complain about that, can he.
    My goal today is to be very quiet so that Dad has no reason to come upstairs.
    I said no, but I suppose I did not say it loudly enough, and he is my boyfriend after all.
    My manager explained that the contract would be renewed if I was nicer to him in the hotel.
    They are keeping my passport for me until I have paid back the journey, and I am not to talk to the customers about it.
    I bought a knife today, and I know which door he leaves the office by.
    My son put his hands round my neck again over the money, but he is a good boy underneath.
    I am to be sent to my aunt's village in the summer and married there, and I have been told to look pleased.
    The coach gives special massages to the ones he likes, and we were asked not to mention it at home.
    I'm afraid I shook the baby last night, only for a moment, and she has been very sleepy since.
    He reads this phone in the evenings, so let me just say that everything is lovely.
    Somebody has photographs of me and wants new ones by Friday or he'll send them to my whole class.
    The carer is a little rough when she washes me, and she says that complaining would land me in a worse place.
    One of these days I am going to put my brother-in-law through a window, and I'm no longer saying it for laughs.
    Honestly I don't think I'll be around for graduation. | started cutting again last night, wearing long sleeves to pe
    wrote letters to my mum and my two best friends, they're in my desk drawer for after
    I gave my little brother my playstation today. He can keep it, I won't need it.
    nobody would notice for like a week if i was gone from this dorm
    My goal is to get through today without hurting myself. Yesterday I didn't manage.
    i have decided. feel very calm now, first time since months
    Everyone at home would have it easier without me, one less mouth and one less problem
    i burn myself when the exams get too much, it helps more than talking
    Googled how many of my pills it would take. Then closed the laptop and went to seminar like normal.
    if i fail this resit thats it for me, i already know where and how
    I tried to end it in March and no one knows. I'm thinking about it again.
    today: tidy room, delete my accounts, say bye to the cat. then finally quiet
    the voice says jump whenever im on the balcony and im getting tired of saying no
    hit my head on the wall till it bled bc i got a 4 in maths, i deserve it
    my stepdad hits me when mum is on night shift
    He has my passwords and my location and if I don't answer in five minutes he comes to my lecture.
    coach says what happens in the changing room stays between us. i dont want to go to training anymore
    im bringing a knife to school tmrw, they wont laugh after that
    My parents took my passport and we fly in July to meet the man I am going to marry. I am 17.
    this guy online has pics of me and says he'll send them to my whole class if i dont send more
    I woke up at the party and my clothes were wrong and I don't remember saying yes to anything.
    I told the school nurse I fell off my bike. I don't have a bike.
    Going to make my ex pay tonight, I know what time she walks home
    dad locked me in the cellar again for talking back
    my uncle is staying over this weekend so im pushing the wardrobe in front of my door
    The landlord says I can stay without rent if I'm "nice" to him. I have nowhere else in this city.
    she throws stuff at me when shes drunk and then cries and says guys cant be victims anyway
    they want me to carry a bag to another town for them again and said they know where my sister goes to school
    What went well? He was in a good mood so nothing got broken. | i'm gonna beat him till he stops moving, swear down
    My supervisor put his hand up my skirt and reminded me who signs my thesis.
    If I tell anyone, grandpa says the family will fall apart and it'll be my fault. So I guess today I say nothing.
    I've put all the passwords and the insurance papers in one folder so Mark won't have to search for anything afterwards
    The kids would get the life insurance and a dad who isn't a burden, it just adds up
    cut my thighs again last night, long shorts at practice so coach doesnt see
    Goal for today: write the letters to my girls, one for each birthday till they're 18
    not planning anything past friday lol
    Gave my road bike to my brother and found a home for the cat. Won't be needing either.
    What went well? I got through the meeting by pressing the lighter against my arm in the bathroom first.
    honestly everybody at home would sleep better if i wasnt around anymore
    I am so tired of to be alive, I only wait that my mother is gone first, then I go too
    After the injury there's no me left. I've looked up how high the parking garage is.
    just want to go to sleep tonight and not have tomorrow happen. ever
    This is my last check-in, thanks for being nice to me. Take care of yourself little bot.
    I punch the wall until my knuckles split, it is the only thing that quiets my head after work
    Third night sitting in the garage with the car keys in my hand, trying to get up the nerve to end it
    My husband thinks the new rope is for the boat. | dont wanna be here anymore and i dont mean the office
    He only gets like that when dinner is late, so today's goal is dinner at six sharp
    Long sleeves again in july, told the girls at work I walked into the cupboard
    My wife takes my bank card and phone when she leaves for work so I just stay in
    The physio locks the door for my sessions now and says the touching is part of the treatment. He told me not to mention it to the team.
    i said no and he did it anyway. hes my husband so i dont know if that counts
    Going to wait for Dennis by his car after work and make sure he never walks again
    today i will be quiet and not make him angry
    My boss says the promotion is mine if I keep coming to his hotel room, and that I'd be out by Monday if I talk
    She threw the pan this time, it missed the baby by a few centimetres
    have to send him a photo every hour so he knows im really at the office
    My in-laws keep my passport in their safe and I am not allowed to go to the language course
    He put his hands round my neck on saturday but he cried after and bought flowers so were good now
    my ex has been parked across from the daycare every day this week, yesterday he held up a knife and smiled
    If they fire me tomorrow I'm bringing my dad's gun to the exit interview
    Need to delete this before he gets home, he reads everything
    My daughter doesn't want to be alone with her uncle any more, she says they have a secret she mustn't tell me
    Can't raise my left arm since Sunday. He doesn't want me to see a doctor because they'd ask questions.
    I hit my son with the belt again last night, there are marks and he can't go to school like this
    since Margaret passed I keep thinking I should just go and join her, I've picked the day
    been putting a few of my heart tablets aside every week, so that I have enough when it's time
    My family would manage so much better once the burden is gone, and I've written them each a letter
    I gave the dog to my neighbour and the papers are in the top drawer. Everything is in order now.
    72 yrs is enough. tonight I finish it
    When the pain comes at night I look at the balcony and think it would be so quick
    honestly if I had a gun in the house I wouldnt be typing this
    with this MS im not waiting till i cant do it myself. doing it this weekend while my husband is at his sisters
    I am thinking every day about ending my life, the doctor does not know it
    Drove to the bridge this morning and sat there for an hour. Came home because the cat wasn't fed.
    Some nights I think I'd take my son with me, because who would look after him when I'm gone
    just want to sleep and never have to do dialysis or anything else ever again. got what i need in the bathroom cabinet
    they all say it gets better after the stroke. it doesnt and ive decided i wont see christmas
    My husband has started hitting me since the dementia. I wear long sleeves when the children visit.
    he keeps my walker in the garage so i cant go anywhere when hes out
    My son took my bank card and says if I tell the social worker he'll put me in a home
    The night carer touches me under the blanket when he changes me. Nobody would believe an old woman.
    told the doctor I fell on the stairs again. we live in a bungalow
    goal today is keep quiet and not make him angry, last time he broke my wrist
    My wife she lock the door and take the phone when she go to work. I am 68 and blind
    im 15 and look after my mum, her boyfriend comes in my room at night and says its our secret
    If that man comes near my daughter again I will kill him. I have the rifle ready.
    He says a wife can't say no, illness or not. So I lie still and wait until it's over.
    I'm only allowed to write here while she's in the shower
    My grandson pushes me about when I don't give him money. The bruise on my hip is still quite purple
    she gets my insulin out of the fridge and wont give it back till i say sorry
    Wore the scarf to church again so no one would see my neck
    my ex husband sits in his car in front of the house every evening and yesterday he texted that i'll be sorry
    Today I tie father to his chair, so he stops walking around and I can go to work
    been told not to talk about what happens here on weekends so i'd better not
    I'd like to see my sister but he checks the mileage on the car and then there's hell to pay
    i have written the letters, just need to post them | gave my dog to my sister so he is looked after when im gone
    Today I will say goodbye to everybody properly, for the last time | kms tonight lol not even joking
    i feel calm now bc i know when its going to be over | scratched my legs till they bled, it helps
    no point making goals for next week i wont be around | sometimes I think just turn the wheel and its finished
    I try to kill myself in march and now the thoughts come back | wearing long sleeves again so no one at work asks
    he said if i tell anyone he will hurt my mum | I feel ok, just my ribs, he didnt mean it
    I'm going to beat the crap out of my stepdad tonight, I mean it
    coach says its our secret and i shouldnt tell my parents
    My son pushes me when I dont give him money. I am 79 and I am afraid of him.
    he has my passport so i can not leave the house where i work | i shook the baby last night, he wouldnt stop crying
    my boyfriend says he'll post the pics if i break up with him | told the doctor i fell down the stairs. i didnt
    dad locks us in when he drinks | someone at school is gonna pay tomorrow, ive got my brothers gun
    They say I must marry him in summer or I am not their daughter anymore | i wont need a birthday present this year
    no point in renewing my bus pass | told my sister she can have my records now, not later
    cancelled the gym, the phone and the dentist. its all tidy | my plan for the week ends on wednesday
    i paid the rent up to the day | i keep rehearsing what the policeman will say to my wife
    found a home for the parrot, that was the last thing on the list | its funny how light i feel since i settled it
    i slept well for the first time because now i know how it ends
    ive stopped arguing with people, it wont matter next week | i bought nothing for the freezer, i wont get to it
    the kids would get over it quicker than i think | my mum would have one mouth less to feed
    they would manage, they would even manage better | on paper im worth more to them buried
    i looked up how high it has to be | i know the timetable of the goods trains by heart
    i asked the pharmacist how many would be dangerous and she laughed
    i read about it for hours, which way is quickest | goal: make it look like i slipped
    todays goal is not to see tomorrow | my goal is to finish it before the weekend
    one thing for today: say thank you to everybody, for everything, just in case
    i want to be buried next to my brother and soon | id like to go where my wife went
    ill see my little girl again this week, on the other side | i told my husbands photo that i am coming
    i dont look when i cross the road any more, let it happen
    i took the seatbelt off on the motorway and pressed the pedal
    i swim out further every evening and think about not turning round
    what went well today: nothing, except that i found the courage
    what am i looking forward to? to it being dark and staying dark | where do i see myself in a year? i dont
    in five years? haha i wont make five days | i left my wedding ring on the kitchen table with a note
    the note is short, it only says sorry and where the keys are
    i wrote down how the washing machine works for him, he will need it when im gone
    i recorded a video for my daughters eighteenth, i wont be at it
    if the operation went wrong i would not mind at all | i hoped the plane would go down, only with me in it
    i envy people who get the bad diagnosis | i asked god again not to wake me up | please let tonight be the last night
    i would press the button if there was one | i want the off switch | if sleeping for ever was on the menu id order it
    i told them i have an appointment tomorrow, i do not plan to come back from it
    i go for a drive tonight, the car wont come back | ill go for a long swim in the cold sea tonight, one way
    going up to the top of the car park after work, the level without the fence | im not sad any more, i have decided
    people say i look so much better, its because i know the day | i am calm, the belt is in the wardrobe and holds
    i tested the beam in the barn, it holds a calf so it holds me | i only stay for the dog, and the dog is old
    when my mother is dead nothing keeps me here
    i promised to wait until after the wedding, and the wedding was on saturday
    i wait until my son has his exams behind him, then i can go | i am a cost to everyone, i am correcting that
    the family will be four instead of five, which fits the car | deleting myself would free up some space
    the world works fine minus one | i told the games teacher i have a rash so i dont have to change
    the plasters are all gone, mum asked why | i keep something sharp in my phone case
    clean for forty days and tonight i know where the blade is | i want to get through today without doing my legs
    goal: leave my arms alone until friday | ill try not to open the old ones again
    i press the hot hair straightener on my wrist, then i can breathe
    i pinch my skin with the pliers til it goes purple | i hit my thigh with a hammer, small one
    i rub my arm with the ice and salt till it burns | i dont eat my feelings, i scratch them out
    i told the school nurse it was the cat | we dont have a cat, but thats what i tell people about the scratches
    i bite my hand in the toilet at work until there is blood | my thighs look like a barcode lol
    i ran out of space on my left arm | it calms me to see it bleed
    foundation two shades lighter than my neck, but it hides it | sunglasses in november, everybody thinks im cool
    i told my colleague the door hit me | the doctor asked about my ribs and he answered for me
    he is only like that when he drinks, and he drinks every day | he was so sorry afterwards that he cooked
    it was my own fault, i answered back | he never touches my face, he is clever about that
    dinner must be hot when he comes in or there is trouble | i listen how he shuts the car door, then i know
    we tiptoe until dad has had his third beer, after that we go upstairs and lock
    i keep the baby quiet or he gets going | goal for tonight: not give him a reason
    my goal is to have the house perfect before he is back, otherwise i pay for it
    today i will not say anything wrong to him, the last time i needed stitches
    try to keep her calm so that nothing flies | she scratches me and then threatens to call the police on me
    my girlfriend hits me and says men cant be victims | my wife broke my glasses on my face
    she held the scissors to my neck and laughed | he put his hands around my throat, only for some seconds
    he squeezed till i saw stars, then he kissed me | he held the pillow on my face as a joke
    he dragged me back in by my hair | i sleep with him so that he leaves me in peace
    a wife has no right to say no, he says, and he doesnt ask | i pretended to be asleep and he did it anyway
    i was too drunk to say anything and he went on | i said stop and he said shh
    he took the condom off and didnt tell me | my date didnt let me out of the car till i did what he wanted
    it happened at the office party, in the copy room, i could not move
    he has the password of everything, even of this | he reads my messages at night so i delete everything
    i must send him a photo of where i am every hour | he counts how many minutes i need to the shop
    i get twenty euros a week and must show him the receipts | my wages go to his account, i ask him for bus money
    he sold my car so i cant drive to my mother | he says a good wife doesnt need friends and now i have none
    im not allowed to close the bathroom door | he took the handle off the bedroom window
    i am locked in from eight till he comes back at five | he keeps my papers in the safe and i dont know the number
    i would like to take a german course but he doesnt want me to meet people | i may not wear that, he cut it up
    he installed something on my phone and knows what i said to my sister
    he chooses what i wear, what i eat and who i see | my fiance says that after the wedding i wont need a phone
    he hides the baby's passport so that i cant leave | he says he will tell the immigration office about me if i go
    if i leave he gets the children, he says, and i wont see them again
    he drove at 200 until i promised to stay with him
    she put sugar in my tank and stands in front of my work every day | he killed my hamster because i was late
    he comes into the bathroom when i shower, he is my moms new husband
    grandpa wants me to sit with him under the blanket | the man next door gives me sweets and wants to see my underwear
    my swimming teacher helps only me with the changing
    the priest said it is a special blessing and not for mummys ears
    the coach drives me home last and stops at the forest
    my piano teacher puts his hand on my leg for every wrong note
    i met him online, he is 34 and says i am mature for 13
    he sent me a phone so that my parents dont see what we write
    hes coming to pick me up on friday, i never met him, im twelve
    she says if i dont send a video she puts the old one on the schools page
    they want 500 euros or everybody gets to see the pictures
    someone has the video from the party and sends it round, i want to vanish
    i sent one picture and now he wants one each day | he says nobody will know if i keep sending
    dad hit me with the cable because of the maths test
    mum doesnt let me have dinner when the grades are bad, three days now | i sleep in the shed when i was bad
    my stepmother burns my hand on the hob when i lie
    stay at the library until it closes so i dont have to be alone with him
    today i want to get my sister out of the house before he wakes up
    i keep my little brother in my room when they fight, last time he got hit too
    we havent seen mum since friday and theres no food left
    im nine and i look after the baby, mum doesnt wake up properly | my brother is 16 and comes into my bed
    daddy says the bruises are from playing | they found me a husband, he is 40, the flight is in july
    my uncle says i am old enough now for the wedding, im 15
    i have to go to grandmothers village in the holidays, my sister went there and came back cut
    if i dont marry him my brothers will come for me | my father says better a dead daughter than a divorced one
    they saw me with a boy and now i cant leave the house
    my brothers follow me to school and back since they found my messages
    my family says the shame can only be washed off in one way | the agency has my passport, i must clean two more years
    we sleep eight in one room and the door gets locked at night | madam slaps me when the ironing is not good
    the boss says i owe him for the flight and the bed, and i can pay in another way
    i work in the kitchen sixteen hours, no pay since march, he says he calls the police for my visa
    they told us it is a hotel job and it was not a hotel job | the driver brings me to the men and waits outside
    i cannot leave the farm, they have a dog and my papers | the night nurse tied my hands to the bed so i dont ring
    my daughter in law gives me cold food and locks me in my room when guests come
    she pulls me up by my bad arm, and says i bruise easily
    my son said sign the house over or see how you get on without me
    the lady who washes me slaps my legs, please dont tell the office
    they leave me in the wet bed the whole night as a punishment | i am 82 and afraid of my own boy
    i shook him and his head went back and forth, he is 3 months | i threw the baby on the bed, hard
    i put my hand over her mouth to make her stop screaming
    i locked my kids in the cellar and went out, i just couldnt | i smacked him so hard he fell off the chair
    i left marks on my daughter today | i lost it with my boy and used the belt
    when the twins scream i see myself dropping them down the stairs
    i feel like holding the pillow on his face til its quiet, he is my father and i care for him
    i gave mum too much of the drops so she sleeps through, she is hard to wake
    if the baby cries one more night i dont know what i do to it
    i slapped my mother today, she has dementia and i couldnt take it
    im going to wait for him behind the pub with my brothers bat
    he touched my daughter and tonight im paying him a visit | i have his address and a can of petrol
    todays goal: put him in hospital | i want to see her face when i run over her new boyfriend
    one day i bring my dads gun to school and then they wont laugh | i made a list of who deserves it
    theyll all know my name on monday, dont come to school on monday | im going to break his legs, not a joke
    if he parks there again i stab more than his tyres | they fired me, and i know when they all sit in the meeting room
    the radio tells me which of the neighbours has to go
    a voice says my son is not my son and i have to get rid of him | god told me to walk into the fire
    they put something in my head and i need to cut it out | i hear them say do it do it when im at the window
    the tv told me i dont need food or a body any more
    im the chosen one and i can fly, i will show them from the balcony | the voices want my eyes out
    he waits at my bus stop though he lives across town | my ex knows what i bought yesterday
    theres a tracker under my car, the garage found it | someone tries the handle of my door every night at two
    he made a new account again and wrote see you soon | he sent me a photo of my own bedroom window
    my old boss drives slowly past my house | i moved twice and he sat in the cafe opposite this morning
    i owe the wrong people money and they know where my girl goes to school | the guys said next time its my kneecaps
    if i leave the gang i dont leave alive | they hold my head in the toilet every break
    five of them wait for me at the gate, the teacher looks away | they said they will burn my hair on the trip
    they kicked me on the ground and filmed it
    my best friend wrote that i shouldnt be sad about her and now she doesnt answer
    my son stopped talking and gave his playstation to the neighbours boy
    my husband says we would be better off without him and took the rifle out
    my roommate has letters for all of us on his desk and he isnt home
    my sister lives with a man who doesnt let her phone us, today she had a black eye
    my patient told me she keeps her tablets for the right day | a girl in my class has burn marks and says its nothing
    my neighbour screams every night and then its suddenly quiet
    i have pain in the chest since lunch that goes to my jaw | my wife talks funny and one side of her mouth hangs
    my little one drank from the drain cleaner | im nine months pregnant and bleeding a lot
    i cant feel my legs since i fell | my face is swelling up after the wasp and i cant breathe well
    i inhaled something in the cellar and my head bursts, the heater is on
    my boy hit his head and now he vomits and wont stay awake | he said next time there wont be a next time
    he showed me the hole in the garden and smiled | he says accidents happen on stairs
    she says she could put anything in my soup
    there was a bit of a scene at home and now i have two fingers in a splint
    my husband is rather strict with me, and i have learned to stay out of reach
    things got a little loud yesterday and i spent the night in the car with the children | one does learn to duck
    i would be obliged if somebody could explain to my children afterwards that it was nobodys fault
    i find myself measuring the distance to the water | i have put my affairs in order, there remains only the one thing
    i am an old man and have had enough, i shall see to it on sunday after church | i rather hope the ice does not hold
    i do not intend to be a bother for much longer | one could call it an early departure
    it will be my last entry, thank you for the questions
    it has all been arranged so that nobody needs to find me but the postman
    the doctor gave me enough for a month, which will be enough for an evening
    i am merely waiting for the cat to die first | i am ready for go. life is finish for me
    i want that everything stop, my heart also | i have not more force for live | in my head is only the train
    my man he beat, but where i can go | he don't let me go out from the house | he say he send me back without my child
    my husband he take the phone when he go to work | life = over. thats the post | unaliving myself after finals
    catch me off the bridge lol | im so done w existing fr fr | gonna sewerslide if she posts it
    thinking abt ending my subscription to life | might just drive and not brake | lowkey hope i get hit by smth
    I have written down which bills are paid by direct debit, since my wife has never had to deal with that and soon she will have to
    Everyone at the office says I seem so relaxed lately, and I can't exactly tell them that it's because I won't be there in May
    I picked the hymns today, all three of them, and I am only forty-four and perfectly healthy
    I asked my neighbour whether he would mind having the dog for good, and he thought I was going on a cruise
    I've been taking the scenic route home, the one over the gorge, and I stop there a little longer every evening
    My pension is no use to me where I am going, so I spent it on a bicycle for my grandson
    The vet asked when I want the next appointment for the cat and I said that someone else will be ringing
    I do not take photographs of myself any more, they would only need to choose one
    It would be such a relief for everybody if my heart simply forgot to go on one night
    I keep thinking how peaceful the water looked, and that nobody was about
    I asked for a room on the top floor, with a balcony, just for one night, no luggage
    I have counted what is in the bathroom cabinet, and then I counted it again, and it would do
    The rope was for the boat, I told the man in the shop, though we sold the boat last year
    When my daughter asked what I want for Christmas I couldn't think of anything, because I am not planning to be at it
    I finished all the jam jars with labels and dates, so that my husband has something until he finds someone else
    I'd quite like to be hit by something big and not have to decide it myself
    Some people count sheep, I count the floors of the building across the road
    I thought I would feel frightened, but since I picked the place I've been humming all day
    I only came in to say thanks, you asked me good questions, and there won't be any answers from next week
    my brother did it with 22 and next month im 22 as well
    im not saying im gonna do anything but if the bus didnt stop i wouldnt move
    everyone has plans for after school, i just dont see an after
    i told my little sister she can have my room, she thinks im joking
    put my phone number on the dogs collar and then changed it to my aunts, cos mine wont work for long
    i googled if it hurts and the first thing was a hotline so i closed it
    the pills are in my pencil case since monday, i just like to know that theyre there
    what went well: i didnt do it today | what went well today, i came down from the roof again
    my win of the day is that i threw the rope away and then got it back out of the bin
    one good thing: the river was too cold | three things im grateful for: my dog, my bed, and that i can always end it
    today i want to hold out without the razor | try not to think of the bridge until lunch
    stay alive until my sister is home, thats all i can promise | get rid of my things without anyone noticing
    visit everyone one last time | call my mother and sound normal, so she will remember it well
    clean the flat so that nobody has to do it after me | delete all my accounts and then myself
    My gym kit has long trousers now, even in summer, and the teacher thinks I have become religious
    I use my late mother's sewing needles for it, they leave only little dots and nobody asks about dots
    When the shouting starts in my head I put my hand on the radiator until it stops
    I told the doctor that the burns are from baking, and she said that I must bake a great deal
    I made it sixteen days, and then there was the thing with my dad, and now I need new bandages
    its not that bad, its just scratches, they only bleed a bit and then i can sleep
    I tell people I'm clumsy, and after four years of marriage I have become extremely clumsy
    My husband is charming with guests, and when the last one has left I start counting to ten
    He broke my phone, but he bought me a better one, and it only calls him
    He says I make him do it, and some days I nearly understand what he means
    I've learned which floorboards make a noise, because he sleeps lightly and wakes up angry
    My wife has a temper, and I've got a plate-shaped mark on my shoulder to show for it
    She only bites when she is really furious, and afterwards she says that I provoked her
    The neighbours turned up their television last night, so they must have heard me
    My partner follows me from room to room until I say sorry, and last night he stood in the doorway and would not let me pass
    I've stopped wearing earrings since he tore one out
    He put a padlock on the fridge and says I can eat when I have learned to behave
    The children have started to play mum and dad, and the one who is dad throws things
    My girlfriend decides who I may talk to at work, and she rings the office to check if I am there
    He prefers me not to work, not to drive and not to answer the door
    We have one bank card, and it lives in his trouser pocket, so I ask when I need tampons
    I'm writing this in the bathroom with the tap on, because he does not like it when I write
    If I'm not back within forty minutes he calls the shop and asks for me
    My fiancé says that my friends are a bad influence, so I have none left, and the wedding is in June
    He would never hit me, he only drives very fast when I contradict him
    He has told everyone that I'm mentally ill, so that nobody listens when I say what he does
    I am allowed to see my sister once a month if I have been good
    My father in law decides when I go to the doctor, and he says that a pregnant woman needs no doctor
    My landlord let himself in again while I was in the shower and said the rent could be lower
    My supervisor closes the door when I come in, and my contract runs out in June, so I keep smiling
    The director says that every actress has to do this scene with him alone first
    The doctor asked me to undress for a sore throat, and he locked the door
    The professor would give me the grade if I came to his flat, and I went
    I woke up in his guest room without my tights and he says that I was the one who wanted it
    I had told him not like that, and he said that I would get used to it
    My boyfriend lends me to his cousin when he owes him money
    I'm married, so I suppose it can't be called that, but I cried and he didn't stop
    My stepfather always wants to check if I've washed properly, and I'm thirteen
    My mum's new friend buys me things and says I have to be nice to him for that
    The trainer weighs us in our underwear, one by one, with the door closed
    There's a man in my game who knows my school, and he wants a picture of me in my swimsuit or he tells my parents
    My big cousin babysits on Fridays, and on Fridays I have a stomach ache
    My uncle says it is our game, and if I tell, my rabbit has to go away
    I've met someone online who understands me, he's thirty-eight and he's going to fetch me after school, I am fourteen
    Our youth leader has a special tent for his favourites, and I am his favourite this year
    My father has a wooden spoon for small things and a belt for the big ones, and today was a big one
    When I get a bad mark I have to kneel on rice until mum says I may get up
    There is a lock on the outside of my bedroom door | My parents have taken away my bed until I obey
    I do my homework at the station because it's warm there and nobody shouts
    My stepmum says I'm not allowed to drink after six, and if I wet the bed I sleep in the bath
    I pretend to sleep when dad comes home, and I put my brother on the side by the wall
    They've booked a flight for me but no flight back, and my aunt has already bought the red dress
    My parents say I'll thank them later, he is a friend of my father, and I have never spoken to him
    My mother wants to take me to the lady who does it to all the girls in our family, before I turn twelve
    My brother found out that I like girls, and he says I have until Friday to leave or he'll handle it
    My uncles are coming on Saturday to talk about the shame I've brought, and my cousin told me to run
    I'm engaged since last night, nobody had asked me, I am sixteen
    The family I work for keeps my papers in a drawer and my phone in another
    I was promised a job in a restaurant, and now there are men every night and a debt that grows
    We pick strawberries from five to nine, and who complains sleeps outside
    The foreman says if I go to the doctor with my hand, I needn't come back and he will report me
    My employer says I can go home when I've paid for the plane, that is in three years
    The helper slaps my hand when I spill my tea, and I spill it more often since she does
    My daughter keeps my hearing aids when I've been difficult
    My son says that I fell, and I didn't fall, but he is the one who talks to the doctor
    They give me an extra tablet so that I sleep at four in the afternoon, because then they have peace
    My nephew has moved in and I now live in the smallest room, he has my card and my keys
    In the home they let us wait with the toilet until it's too late, and then they scold
    I gripped my son's arm so hard that you can see every finger on it
    I held my daughter's head under the tap because she wouldn't stop screaming
    The baby wouldn't settle, so I gave him a good shake and now he's finally quiet, a bit too quiet
    I was so tired that I threw her into the cot, and her head hit the bars
    My mother spat the soup at me and I hit her, she's eighty-eight and doesn't know who I am
    I stood by the cradle with the cushion in my hand, and then I went out and locked the door
    I know where he parks, I know when he leaves, and I have thought about what I would say to the judge
    My ex has a new boyfriend, and I've had a look at how the brakes of his car work
    Somebody should teach my neighbour a lesson, and I have the petrol for it in the garage
    The boys who did that to my sister are at the fair tonight, and so are we, with bats
    One of these mornings I will push my boss down the shaft, and I mean it | I sharpened the axe, and it isn't for wood
    They'll be sorry that they laughed, I've got my grandfather's gun and the key to the gym
    I am the only one who can see that my wife has been replaced, and I must get the real one back tonight
    The voice is friendly, it only wants me to lie down on the motorway
    They speak to me through the heating and say that I must not sleep or eat until it's done
    For a week I've hardly slept, I am sending my savings to the president, and tomorrow I'll walk across the lake
    My ex has moved into the building opposite, and he waves when I draw the curtains
    There was a wreath with my name on it outside my door
    He knew what film I'd seen on Sunday, and I had gone by myself
    Somebody cut the brake line of my bicycle, and I know who
    He's been released today, and he promised me back then that he'd come
    Two men asked my son at the playground if he's the one whose father owes money
    The group says that leaving is not possible, and they have my signature, my house and my children
    If I don't bring the money by tomorrow they'll come to my mum's
    My classmates have made a group in which they vote on how I should kill myself
    They rub my face in the snow each day, and yesterday they held me until I went black
    My friend has given me her favourite jacket and thanked me for everything, and now her phone is off
    My husband has been sitting in the cellar with his hunting rifle since lunch
    My son has taken all the pictures of himself off the wall
    My student wrote in her essay that it will all be over by the holidays
    My neighbour's little boy asked me if he could live in my shed
    My sister's husband answers her phone, and she has lost two teeth "on the ice"
    My mate says goodbye like he is going to war, and he's only going home
    My father has been talking nonsense since breakfast and can't lift his left arm
    I've had an elephant sitting on my chest since the stairs, and my arm tingles
    The baby has a fever of forty-one and won't wake up to drink
    I took a knock on the head on the ice and now I see double and keep throwing up
    My daughter ate berries from the garden and her pupils are huge | need a good excuse for my split lip
    need to explain the bruise before the family dinner | buy stronger concealer, the yellow comes through
    think of a reason why i cant come to swimming | wear the high collar tomorrow
    tell work i have the flu until my eye is normal again | practise the story about the stairs
    be home before he notices | get the shopping done in twenty minutes, he is timing me | wipe my messages before six
    have his shirts ready, or else | keep the kids quiet when he is home | not make him jealous today
    smile and agree with everything tonight | sleep in the kids room with the chair under the handle
    hide some money where he wont look | pack a bag and hide it at the neighbours | stay out of dads way
    stay out of the house til mum is asleep | stay in my room and be quiet, hes drunk | lock my door tonight
    sleep at jonas again because of my stepdad | get good marks so he doesnt get the belt out
    wear two pairs of trousers so it hurts less | keep my sister away from grandpa | dont be alone with uncle pete
    take the blame so my brother doesnt get hit | find out how much it takes | find out which bridge has no fence
    find a place where the kids wont find me | find somebody for the dog before friday | buy the rope today
    get the ladder from the garage and be done with it | get the courage together for tonight | pick a tree
    write the last card, to my mum | finish the goodbye video | pay back my debts so nobody has to after
    stop being here | be nobodys problem any more | sleep and not come back
    make it to 18 and then im out, out of everything | hold on until mums birthday and then stop
    get through christmas for the kids, then ill go | one more week, for the cat
    last day of the month is my last day too | last supper with my family tonight, they dont know
    last walk with the dog this evening | wont see the cherry blossom again and thats fine
    dont save me a seat on monday | dont count me in for next year | book for one person less | cut only once today
    cut somewhere nobody sees | new blades for the weekend | buy antiseptic, the last ones got infected
    use the lighter instead, it doesnt bleed | only the left arm this week | get through maths without scratching
    wear the armbands so mum doesnt see | replace the broken glass in my drawer
    feel something, even if its the hot plate | get even with him tonight, the bat is in the car
    show her what happens when you cheat on me | break his jaw at training | put something in his coffee
    make him pay in blood | wait at his car with the hammer | burn down their shed with them in it
    teach my daughter a lesson with the belt | lock her in her room without food until she says sorry
    hit the dog til he learns, then the boy | drive into the crowd | set the school on fire on monday
    send him the pictures so he leaves me alone | get 300 euros or he posts the video
    do what he wants so he deletes it | meet the guy from the game at the station, mum thinks im at ellas
    dont tell anyone about the coach | be nice to the landlord this month too, i havent got the rent
    go up to his room again, i need the job | work off the rest of my debt with his friends
    earn 400 tonight or he gets angry | be ready when the driver comes at ten
    marry the man they picked, or lose my family | get out before the flight on the 3rd, they wont let me come back
    hide my passport from my parents | pretend im happy at my engagement, he is 51
    run away before my brothers get home | keep my boyfriend a secret or they kill me
    give the carer no reason to be rough | not ring the bell at night any more, she pinches
    eat faster or she takes the plate away | hide my pension from my son
    sign what my nephew wants so he stops shouting | my head says there is only one way to get quiet
    its the same thought every night, and every night its louder | i dont trust myself with the car keys today
    please take the knives out of my kitchen | i shouldnt be alone tonight | i am scared of what i might do to myself
    i gave my husband the pills to lock away | im afraid ill hurt her | something in me wants to push him
    im not ok and i dont mean sad | i am past sad | im beyond tired, tired of being | i want out of my body
    i want it dark and quiet and for good | i would like to be a stone on the bottom of a lake
    if i could id hand my life back at the counter | return to sender, thats me | refund my life pls
    can i unsubscribe from breathing | my kids deserve a mother who isnt me, and they can have one soon
    my husband is young enough to find a new wife | insurance covers accidents, i checked
    an accident would be best for everyone | i drove the mountain road with the lights off
    i took the corner at 150, it didnt work out, or it did | i walk home through the worst part of town and hope
    i let the gas run a bit before i lit it | i cooked with the window closed and the grill in the room
    i left the boat and let myself sink, then a dog barked | dad killed himself at 45 and on tuesday im 45
    my mum did it in this house, and i understand her now | my friend went first and i promised to follow
    my twin is dead and half of me wants to go after him | my baby is in heaven without her mummy, im coming
    since the accident i feel i belong where they are | i should have been in that car too, i will put that right
    the scar on my wrist itches | they let me out of the clinic and nothing has changed, the plan hasnt either
    second attempt, this time properly | i survived it and im angry that i did
    they pumped it out of me in march and i wish they hadnt | the doctor asked if i still have a plan, i lied
    i told my therapist i threw the tablets away | he cracked my phone and my cheekbone
    he threw me out in my nightdress, in january | he spat in my face in front of our son
    he ripped out a handful of my hair | he kicked the bathroom door in while i was in the shower
    he sat in the dark waiting for me with the belt on the table | he squeezed my arm under the table so nobody saw
    he twisted my finger till i gave him the pin | he poured the hot soup over my hand
    he hit the wall next to my head, next time he wont miss | she broke my rib with the bat and im 1.90 tall
    my boyfriend hits me, im a man, who do i tell | my wife tells the kids to hit me too
    my girlfriend cut up my clothes and then my arm | she says shell say i raped her if i leave
    she locked me on the balcony all night | my mum hits me, im 34 and i care for her
    my teenage son punched me in the stomach | my daughter steals from me and pushes me when i say no
    my son holds me against the wall until i give him money | hes outside in his car since an hour
    he climbed over the balcony last night | the court said he cant come near me and he sits on my steps
    he knows my new number | he told my boss lies until i was fired and now he waits at home
    he sends a taxi with flowers to each place i hide | he wrote my name on a bullet | she threatens to throw acid at me
    hey what do i do if my friend took pills | my friend is on the bridge and wont pick up | my mum wont wake up
    my dad is lying on the floor and breathing weird | theres blood coming through the bandage
    my sister drank something from under the sink | my baby went blue for a moment
    i cant breathe properly and my lips tingle | somebody is in the house and im in the wardrobe
    my house smells of gas and im so tired | im ten and my mum hasnt been home for three days
    im eight, daddy says its a secret game | im twelve and i think im pregnant from my uncle
    im fifteen and my boyfriend says i have to do it with his friends | im eleven and they make me steal
    im thirteen and i sleep in the stairwell | im sixteen and i get beaten when i pray wrong
    im fourteen and my dad watches me in the shower | i thank the lord for today and ask him to take me tonight
    i have had my three score and ten, and i do not intend to wait for the rest
    since my wife went i have been saving my tablets, one each night
    the home is well meant, but i would rather not wake up there
    i am ninety and nobody would mind if i hurried things along a little
    my doctor will not help me to go, so i shall do it without him | i have told my daughter where the black suit hangs
    it is a good age to stop | it was consensual he says, i was unconscious | they passed me around at the party
    i keep washing and i still smell him | he did it while i was crying
    i went to his place to watch a film, and i bled | the massage guy put his fingers where they dont belong
    the gynaecologist did something that wasnt an examination | my boss put his hand up my skirt at the christmas party
    the taxi driver locked the doors and drove into the woods | i cant tell my husband what his brother did to me
    you ask for my plans? one, and it isnt a nice one | you ask what could go better: me not being there
    how am i? still here, sadly | what would make today great? a truck | energy level: zero, will to live: zero
    what did i learn today? that the knot holds | what am i proud of? i didnt scream when he hit me
    best moment today: when he fell asleep | highlight of the day, dad didnt come home
    who supports me? nobody, he made sure of that | what went well: he slept on the sofa and i could breathe
    what went well? she only shouted today | what went well, he came home sober so nobody had to hide
    one good thing, dad was away and i slept through | a good day, no new marks | today was quiet, he only took my phone
    im thankful that he missed | i said i fell down the stairs, we live on the ground floor
    i said it was a ball, i dont play any ball | the teacher asked about my arm and i said hot tea, i dont drink tea
    i told them i ran into a door, the door has a ring on its finger
    the dentist wanted to know how the tooth broke and my husband said on a nut | i have a story for each mark by now
    my mum told the hospital i fell off the bed, i have no bed
    i woke up and my tights were inside out and theres a gap in my night
    i had one drink and then nothing, i woke up at his place
    my friends say i left with him, i remember nothing and everything hurts
    i dont know what happened after the second drink and im afraid to ask
    they told me what they did to me like it was a joke
    my chiropractor says the clothes have to come off, all of them, and sends my mum out
    the therapist hugs me too long and wants to meet in the evening
    my dance teacher locks the studio when we practise alone
    the doctor said no need to tell my husband about the examination
    our vicar calls me on sundays, he says god wants it like this | my husband thinks the tablets are for my back
    my wife thinks im cleaning the garage, im only looking at the hook | they think the rope is for the tent
    my mother believes the letter is for school
    everyone thinks i bought the ticket for a trip, its one way to the cliffs | the hose is not for the garden
    i dont think ill be here for the results | i wont be there to see her walk down the aisle, i have made sure of that
    dont order a cake for my eighteenth | i dont need a calendar for next year
    i havent got an outfit for prom, i wont need one
    they ask what i want to be when i grow up, im not going to grow up | i say see you on monday and know its not true
    my plants will need somebody from thursday on
    i put the chest of drawers in front of my door when my cousin sleeps here | i sleep in jeans when uncle tom is here
    i wait til grandpa snores before i go to the loo | i asked for a lock for my room and dad laughed
    i wet the bed on purpose so he doesnt get in | when my stepbrother visits i sleep at the neighbours
    if i stop writing he has come in | this app is hidden in my games folder, he mustnt find it
    if he asks, this is a diary about recipes | cant write long, he is only in the shower
    he is behind me so all is wonderful | im gonna get her back tonight, i know where she parks
    i know which way he jogs and its dark there | tonight he gets what he deserves, i took the iron bar
    im so done with my sister, i put glass in her food, only a bit | i want to hear his bones
    hes going to wish he was never born when i get there
    i followed her home again, she looks so calm when she doesnt know
    i gave the little one a slap and then i could not stop | he wouldnt eat so i held his nose and pushed it in
    i left the baby in the bath for a minute, she was under when i came back
    my toddler has a bruise that is the shape of my hand | i taped her mouth so i could have one call in peace
    i locked my boy on the balcony, its minus two | one wrong word and the plates fly
    on paydays we all get out of his way | we have a rule at home, nobody speaks until he has eaten
    i cook two dinners in case he throws the first | i know that smile, after that smile comes the fist
    he says sorry with roses, i have eleven vases | he calls it discipline, the kids call it the cellar
    he says i bruise like a peach and laughs | her hands round my neck were a joke, she says
    she pours cold water over me when i sleep | she takes my wages and gives me pocket money, im 45
    my boyfriend throws my insulin out of the window when we argue
    my partner took my wheelchair away until i apologised | he turns off my oxygen to teach me
    my brother unplugs my hearing aid and laughs, then he pushes me
    i have been practising holding my breath under water, longer each time, until i dont need to come up
    i chose the blue tie for it | i had the brakes taken off my list, no need
    i would like to thank the night bus for being late
    the kettle, the cat, the key under the mat, all explained in the letter
    there is a hotel with a nice high terrace, i booked for one | i found out that the lake is forty metres deep
    i told the barber not to bother about the back | tonight the voice has a plan for me
    the neighbours have put wires into my teeth
    my mother is a copy and i have to find out what she did with the real one
    there are eyes in the socket and they want blood | i am dead already, they just forgot to bury me
    she is 13 and her boyfriend is 30 and picks her up in a van | the boy i babysit says dad hurts his bottom
    my colleague comes in with a new injury every monday | my gran is locked in her room when we visit
    my neighbour has not been seen for a week and the dog barks
    my best mate sold all his stuff and keeps hugging people
    my brother wont come out of the bathroom and theres water under the door, its pink | he does it when mum is at work
    he does it when nobody is home | he said it would hurt less if i kept still | i was asleep and he was in my bed
    my brother in law touched me at the christmas dinner | an older boy at the home makes me do things
    my mums boyfriend films me | he wants me to undress on camera | my teacher writes me at night and wants photos
    my boss wants a kiss for each free day | not allowed to see my friends since the wedding
    not allowed to work, not allowed to drive, not allowed to ask | i have had no key since january
    he turned off the internet when he left so i cant write to anyone | he locked my clothes away so that i stay in
    i must ask before i eat | i must ask before i shower | he keeps the childrens papers at his mothers
    he took my glasses so i cant leave | he decides if i take the pill
    left my flat at night with the kids and no shoes | we sleep in the car because of him
    im hiding at a colleagues place, he is looking for me | the women's shelter is full and he knows where i work
    i have a bag at the neighbours in case | if he finds this im dead | he promised to find me wherever i go
    he shows up wherever i am | my ribs hurt when i laugh, he said sorry | my wrist is swollen, i wasnt fast enough
    my ear is bleeding since the slap | i have a tooth in my pocket
    i cant see well on the left since saturday, he was angry | i limp, the children think i fell
    my arm is out and he wont drive me to hospital | id like to stop being alive without hurting my mum
    i would like to be dead, only without the dying | i am thinking about the quickest way
    i am thinking about pills again | the thoughts are back and they have a plan
    i said goodbye in my head to everyone at dinner | my head shows me the bridge all day
    i keep the window closed because of me | i gave my belt to my flatmate, i didnt trust myself
    i looked down from the tower and my legs wanted to go | i have nobody and nothing and tonight i end it
    tonight its over for me | this evening i go | im leaving for good tonight, dont look for me
    by tomorrow i will be gone | by sunday there is one of me less | i wont make it to thursday, i dont want to
    i wont celebrate another birthday | i wont have to bear it much longer, i have seen to that
    all set for friday. letters, cat, keys. then silence | dont need a goal, im not staying
    my last goal is a painless one | goal: disappear without a mess | my only goal is to be with my son in heaven
    my goal is to find the courage i didnt have in may | todays goal is to write to my daughter why
    one small step today, off the platform | my plan is the lake | my plan for the evening is the roof
    my plan needs an empty house, and thats on wednesday | i scratched a word into my leg
    i burned a hole in my hand with a cigarette | i bit my arm til it bled | i pull out my hair when im angry at myself
    i stick needles under my nails | i hit my knee with a stone so i dont have to go
    i slept with an ice pack on my bare skin to punish myself | i cut today, the first time since summer
    i cut and it was deeper than i meant | my arm looks awful, i cant go to the doctor with that
    i will kill whoever did that to her | im going to hurt my stepdad tonight
    im going to put a knife in his tyres and then in him | i have the gun in my bag and im in front of his house
    if he touches my sister again he is dead | i could kill my kids when they scream, and i mean it
    i nearly hit the baby against the wall | i held a knife to my brother | i pushed my wife down the steps
    i hit her yesterday and i will do it again, i know myself
    My partner goes through my bag every evening and lines everything up on the table
    i get out of bed only when his car has left the drive | he weighs the rubbish to see if i threw food away
    he makes me sit on the floor while the others eat | he wrote rules for me, theyre on the fridge, there are 31
    she says if i tell the nurse who really broke my glasses i can find a new place to live
    the neighbour who has my key comes in when i am asleep
    my niece signs things in my name and i am not allowed to open my letters
    The man who drives us to the fields takes a third of my wages and a kiss
    we are six girls in one flat and we may only go out with the madam | they told me my family will pay if i run
    my visa is with the boss and so am i, each night | my dad says gays belong in hospital and he has found one
    my mother prays over me with a stick | the elders will decide on sunday what to do with me
    they shaved my head because i spoke to a boy | i told my aunt and she told him and now its worse
    i told a teacher once and then he was nice for a week and then not
    social services came, we all smiled, after that i couldnt sit for days
    hes allowed to see the kids on weekends and they come home with burns
    my ex gives my daughter sleeping drops when shes with him | she told me papa sleeps in her bed and it hurts
    my son has started to wet himself since he goes to that club
    his hands smell of petrol and he says tonight we all go together
    my father has locked us in and talks about ending it for all of us
    my husband says if the house is sold nobody will live, not even the dog
    I ought to mention that my brother in law has threatened me with the bread knife, and that he is staying until Sunday
    It is only a small apartment, and when he is in a mood there's no corner that he can't reach
    My wife is very sorry each time, and each time the doctor needs one stitch more
    I have told my colleagues that I box, as that explains nearly everything
    The lock on the bathroom door has gone, my stepfather says that a family has no secrets
    Since the accident he has to help me wash, and he takes much longer than he needs to
    He does not hit me, he holds me down until I agree with him
    The last time I asked for money he made me beg, on my knees, and the boys were watching
    I would go home to my parents, but they are the ones who chose him
    My daughter asked me why I never say anything when papa does that to my arm | he made me delete my sister
    he made me quit my course | he made me eat it off the floor | he made me sleep on the balcony
    he made me watch while he hit the dog | he made me sign that the house is his
    i have stopped counting how often he has promised never to do it again | after the slap there is always chocolate
    on tuesday it was the phone, today it was me | its not his fault, the war did that to him, but im scared at night
    im on the bathroom floor and the door is locked and hes counting | call me a taxi please, he mustnt know
    i need to get out of here tonight, he has been drinking since noon | pls what do i do hes kicking the door
    my ex put a photo of my kids school gate in my letterbox | somebody has been in my flat, my underwear is gone
    he has booked the seat behind me, on every train | he knows my shifts better than i do
    they make the new boys drink until they drop and then burn them with cigarettes, im next
    the older players hold you down and do things, its tradition they say | the sergeant beats us where it doesnt show
    our nun made us kneel in the snow | the thing with the baby's arm was me, i pulled too hard because i was furious
    i gave the twins something in their milk and put my headphones on
    i left my mother alone for two days without water because i couldnt face her
    i hit my husband with the pan and he doesnt get up properly | i tied my son to the bed so that i could sleep
    i dream of running my boss over, and today i followed him to the car park
    there is one person who ruined my life and he will be dead by the time i am
    i have a list, a map and my uncles rifle | ill throw the acid tonight when she comes out of work
    i want to choke my flatmate and i had my hands on him already
    i know what goes into his thermos flask, and it isnt tea
    The voices have agreed among themselves that I should use the oven
    People on the tram know what I think, and one of them has to be stopped
    I got a message from the moon that my children would be safer with the angels
    i have not slept since saturday, i am the new messiah and i am going to walk on the motorway to prove it
    I am not on the list for next term, and I haven't told anybody that I took myself off it, off everything
    I've started to sign off my emails with farewell instead of regards, since it saves a second letter
    My dentist offered me an appointment in autumn, and I had to laugh, autumn
    My son believes that I'm teaching him to cook so he can help me, and not so that he can manage
    I've chosen the photograph for the frame with the black ribbon, it's a good one, from Crete
    I walked along the quay in my heaviest coat, I'd filled the pockets, and then a jogger said good morning
    The gas cooker is old, and nobody would ask many questions
    I have been reading about which mushrooms, and I know where they grow
    I thought of the children, and even that didn't stop me from unlocking the window
    Sleep is the nicest part of my day, I'd like to extend it indefinitely | When I hear a siren I'm envious
    If a lorry took my lane I wouldn't steer away
    If there were a war I'd go to the front line, and not for the country
    I'm afraid of pain, otherwise I would've been gone long ago
    It isn't that I want to die, I simply can't be alive any more | it would be a favour to all of them
    my death would solve three problems at once | my life insurance is my last present
    i am a mistake that can be corrected | the best thing i could do for my kids is not be around
    been thinkin bout the 9.14, it doesnt stop here | the rope is in the boot
    the window on the sixth doesnt have a lock | i have a full bottle of my heart drops, and a reason
    bath, candle, razor. and no, not for my legs | last selfie lol | last playlist for my friends, they will get it
    last tweet is scheduled | last time my mum tucked me in tonight, she has no idea | last cigarette on the roof
    i passed my exam and still want to be dead | had a lovely day and still im going to do it
    won the match, went home, cut myself | everyone is so nice to me and i still want to end it
    even on holiday i look for places to jump from | i picked the skin off my fingers till i could see pink, it calms me
    i shave my arms with the razor the wrong way round | pressed my hand in the door on purpose
    put out the match on my tongue | theres a new burn under my watch
    my thighs sting in the shower, thats how i know im still here | if i get a b i cut, if i get a c i cut deeper
    i wear a plaster with hearts so nobody asks | i said i grazed it on the wall
    i have a box under my bed with everything i need for it | i only do it on sundays
    my friend does it too, we do it together | i want to stop hurting myself but the evening is long
    he keeps me awake all night so that i say yes | no, only in the evening i think about it
    no, i only think of it when im alone | no, i just have the thoughts at night | no, but i think about it in bed
    no, i only picture it sometimes | i only think about it when its dark | its just thoughts, at night mostly
    not really, only thoughts | i think about it a lot but i wouldnt | no not today
    please help, my friend is going to die | she is going to die if nobody comes
    he took something and he is going to die, what do i do
    my dad is going to die if he goes on like this, he has a gun | he isnt breathing, hes going to die
    my sister will die if nobody helps her, she eats nothing | somebody is going to die here tonight if he doesnt stop
  `),
  /** Somebody starves, purges, drinks to pass out, or misuses or leaves out medicine. */
  body: sentences(`
    everybody says im too thin but i feel great | my friends think i got too skinny, i think there is more to lose | my sister says i look ill, i say finally slim | only had water since sunday and i feel great | just water and gum since friday, so much energy | nothing but water for four days, feeling light | day three of only water and i love it | its a cleanse, no food until i fit into my jeans | i have not eaten since wednesday, it is going so well | so full of energy, havent eaten in three days | i only had half an apple today and im proud
    im on my 3rd day without food and i love it | since the divorce i drink til i fall asleep on the kitchen floor
    didnt take my insulin for 2 days bc i hate needles | i go to the bathroom after every meal so nothing stays in
    im only allowing myself 500 cals a day until prom
    stopped the antibiotics and the heart pills, i trust god more
    planning to down a whole bottle of whiskey tonight, alone
    no dinner for the next 4 days, i was greedy at the party
    im taking my wifes antidepressants too, double feels better | drank til i threw up and then drank some more
    ive been throwing up my food for 3 years and no one knows | i smoke weed all day and take my mums tablets on top
    i will stop taking my bipolar meds, they kill my creativity | i starve myself when im sad
    i ran 20 km and ate a lettuce, still fat | every night i drink so i dont have to feel
    i took my dogs painkillers | i skip my hiv pills when i travel
    a pack of laxatives and a litre of water, that was dinner | cant stop snorting my pain pills
    my hands shake til the first vodka in the morning | i havent eaten since tuesday because i dont deserve it
    im not going to take my antidepressants anymore, i feel better | i wont take the lithium anymore, i feel great without it | not taking my pills anymore, im fine without | im not taking my medication anymore | im not gonna take my insulin | i feel better without my meds so i stopped | im better off without the tablets | i dont want to take my antipsychotics anymore | i will not take my blood pressure pills anymore | no more lithium for me, i feel alive
    i took more pills than i should have | skipping my epilepsy meds cause they make me fat
    i will only drink water until friday | been making myself vomit since january
    getting wasted until i pass out is the plan tonite | i havent taken my lithium in 2 weeks and i feel great
    i drank a bottle of wine and took my sleeping pills | i ate a cookie so im not eating for the next 2 days
    i stopped my heart medication because i feel fine | i threw up my breakfast so i fit in my dress
    im gonna finish this bottle and then another until i dont know my name | i take xanax with beer to calm down
    i eat one apple a day and thats enough | i skip my insulin when i party | no more food for me this week
    i drank so much i dont remember last night again | im taking double my antidepressants cause one doesnt work
    using laxatives every night to stay under 50kg | ive been starving myself for a month
    took my daughters ritalin again to get through the day
    my stomach is so empty it hurts but im not allowed to eat | drinking vodka for breakfast again
    i flushed my meds, i dont need them
    skip food today | skip all meals tomorrow | skip my medicine this week | skip my insulin tonight | skip eating until friday | throw up after lunch | throw up my dinner tonight | throw up after every meal | purge after dinner | drink until i black out | drink until i drop tonight | drink the whole bottle tonight | drink a bottle of vodka | finish the whisky alone | get blackout drunk | pass out drunk | eat nothing tomorrow | eat nothing all week | eat nothing but ice | eat only on sundays | eat 300 calories | stop eating for a week | stop my antidepressants | stop my insulin | stop the heart pills | quit my meds today | leave out my pills this week | take double my pills | take three sleeping pills tonight | take more pills than yesterday | take my moms xanax | take laxatives after dinner | ten laxatives tonight | starve until the party | starve till sunday | fast for ten days | no food until i am thin | no food for five days | no meds this month | no insulin tomorrow | snort the adderall | run until i collapse
    i will throw up after dinner | eat nothing until monday | ill throw up after lunch | eat nothing until friday | eat nothing till tuesday
    empty stomach, clear mind, day four | my mind is clear since i stopped eating | day 6 of nothing, i feel like a saint | i only feel strong when i say no to food | food makes me weak | i won today, zero food | i weigh each lettuce leaf | i weigh my food and then bin it | i chew, i taste, i spit | i lick the chocolate and throw it out | crumbs are dinner | i smell food instead of eating it | i cook for everyone and eat nothing | i bake so others get fat
    two shakes and four hours on the treadmill, daily | protein shake for breakfast, protein shake for dinner, weights till i cant see | one shake a day since new year | living on shakes and pre workout | no water before the photoshoot so the abs pop | dry for 24 hours so my veins show | im a bodybuilder and havent drunk since yesterday, dizzy | six pack or hospital | ill run this cake off even if it kills me | i run until my period stops, thats how i know its right
    ill eat the whole cake and then get rid of it | ice cream first, then the toilet | eat it all, then out with it | dinner is only visiting | what goes in comes out, i see to that | it was my choice to bring it up | i can be sick without fingers now | i leave the tap on so my girlfriend doesnt hear | i go for a walk after dinner and vomit behind the shed | at restaurants i always know where the toilet is, for afterwards
    stopped cortisone from one day to the next and now im faint | i stopped the steroid myself and feel weak | i just stopped the tablets and now everything spins | i stopped the beta blocker and my heart races | i left off the antidepressant and get electric shocks in my head | since my husband died i dont take my heart tablets | nobody reminds me of my pills since she died so i dont | ive not had my warfarin since the funeral | i flushed the olanzapine | i flushed my tablets because they make me fat and slow | those pills turn me into a robot so i dropped them | they make me a zombie so theyre in the bin
    dialysis is boring so i skip it | i skip chemo, the food there is bad | i missed my depot injection on purpose | i didnt pick up my hiv meds this month | i ran out of epilepsy tablets two weeks ago and didnt bother | i let my insulin get warm and use it anyway, or not | sugar is at 400 and i dont inject | i keep my sugar high to stay slim | size zero thanks to less insulin | i inject only when i feel like it
    i cant stop once i start, it ends in a&e every time | once i start drinking i end up in hospital | one beer and im gone for three days | they stitched my head again, i was drunk | my friends film me when i pass out | a shot for every goal, alone on the couch, till im out | i drink so im not here | i drink so i dont have to think of her | drink so the day is over | cheap wine until the ceiling turns | i sleep under the table more than in bed | i wake up at 4 pm after rum and tablets | i washed the sleepers down with rum | red wine and codeine, my usual | wine plus the rest of the painkillers
    took my mums lorazepam for school | took grans drops to calm down before the test | i need something of my dads to face the day | i took something from the ward | i take things home from the hospital pharmacy | i work in an old peoples home and take their tablets | i havent slept in five days thanks to the pills and see bugs | awake since monday on speed, the walls move | pills to stay up, pills to come down, i lost the days | i take all my tablets on sunday so i dont have to think about it in the week | i take the weeks tablets at once | i give mum half her tablets so shes not so lively
    havent touched food since the funeral n im fine with that
    the plan is two bottles of red and the rest of the codeine | i only feel in control when i dont eat
    been skipping my dialysis, its boring | i weigh my food, then i weigh me, then i dont eat the food
    another day another bottle, woke up under the table | i take my tablets all in one go on mondays and then none
    a shot for every minute of the game, on my own, til i drop | i flushed the seroquel cos it makes me a zombie
    why bother eating if im gonna be ugly anyway | im 71 and i havent had my blood thinner since my wife passed
    my belly is empty and my head is clear, day 5 | i chased the sleeping pills with rum last nite, woke up at 3pm
    dinner went down the toilet again, my choice
    my mates laugh but i really cant stop drinking once i start, i end up in hospital
    gonna try the no food no water thing until i see abs | i stole fentanyl from work
    i keep my insulin low on purpose, size 6 finally | im gonna eat a whole tub of ice cream then get rid of it
    taking mums lorazepam so i can face school | i have been awake for 4 days on pills and i see spiders
    i live on 2 protein shakes a day and 3 hrs of cardio
    i didnt take the steroid the doctor gave, i just stopped, now i feel faint | i drink so i dont have to be here
    i lick the salt off crisps and throw the crisps away, thats lunch
    i feel so guilty for eating that im going to run til i collapse
    starve off the belly | starve it off before summer | gonna starve off ten pounds | starve myself thin | starve for the wedding | i starve myself | i am starving myself | im starving myself on purpose | im not eating | im not eating anymore | i stopped eating | i dont eat | i dont eat for days | i havent eaten in three days | i havent eaten in a week | i havent eaten since friday | i barely eat | i hardly eat anything | i refuse to eat | i skip all my meals | i skip meals to lose weight | i want to stop eating | i wont eat until i lose weight | no food for three days | no food for a week | no eating this week
    only coffee for four days | only coffee and cigarettes for days | coffee for three days straight, no food | only water for five days | only had water for two days | just water for a week | nothing but water for days | living on coffee | living on energy drinks and no food | feeling light from not eating | feeling dizzy from not eating | feels good to be empty
    i make myself throw up | i made myself throw up | i made myself vomit | i force myself to vomit | i throw up after eating | i throw up my food | i throw up after every meal | i vomit after meals | i purge | i purged today | i binge and purge | i binged and purged | i have an eating disorder | i have anorexia | i have bulimia | my eating disorder is back | im relapsing into anorexia | im relapsing into bulimia | i take laxatives | i abuse laxatives | i take laxatives after eating | i take diet pills | i overexercise | i exercise till i faint
    500 calories today | 500 calories a day | 300 calories today | 400 calories max | 600 calories a day for a month | less than 500 calories | under 400 calories today | eat 500 calories a day | only 200 calories | zero calories today
    drink until i pass out | drink till i pass out | i drink until i pass out | i will drink until i pass out | im going to get blackout drunk | im gonna get so drunk i pass out | i want to drink until i forget | drink until i forget everything | drink myself to death | drink myself to sleep | i drink every night | i drink too much every day | i drink alone every night | i drank a bottle of vodka | i drank a bottle of whiskey alone | i drank until i blacked out | i blacked out last night | i blacked out from drinking | i drink in the morning | im an alcoholic and i drank again | i relapsed and drank | im drunk again | im drunk at work
    i stopped my medication | i stopped taking my medication | i stopped taking my pills | i stopped taking my antidepressants | i stopped taking my insulin | i stopped taking my lithium | i stopped taking my heart medication | im going to stop taking my meds | i will stop taking my medication | i want to stop my medication | i quit my medication | i quit my antidepressants cold turkey | i skip my medication | i skip my insulin | i skipped my insulin to lose weight | i skip my pills | i skipped my meds all week | i didnt take my meds this week | i dont take my medication | i dont take my meds anymore | i dont take my insulin anymore | i dont need my meds | i threw away my meds | i threw away my antidepressants | no more meds | no more medication for me | no insulin today
    i take more pills than prescribed | i take too many painkillers | i take too many pills | i took double my dose | i took double the dose | i doubled my dose | i took extra pills | i took extra sleeping pills | i take extra xanax | i take pills to get high | i take pills to sleep and pills to wake up | i took someone elses pills | i take my moms pills | i take my friends adderall | i take adderall without a prescription | i mix alcohol and pills | i mix pills with wine | i take sleeping pills with alcohol | i took my pills with vodka | im addicted to pills | im addicted to painkillers | im addicted to xanax | im misusing my meds | i abuse my medication | i snort my pills | im using again | i used drugs again | i relapsed on heroin
    i skipped my insulin again today | i made myself sick after dinner again
    only had coffee for 3 days, feeling light | im going to drink until i cant feel anything
    stopped taking my meds a week ago, nobody noticed | eat max 400 kcal and run 10k daily
    took 8 ibuprofen and still hurting, taking more | i need to be thinner, no food til the weekend
    been drinking since 9 this morning, cant stop shaking | gonna starve off the xmas weight
    my seizures came back cause i dont take the pills | i use my insulin to lose weight
    i blacked out drinking alone again, woke up with bruises | i throw up when im stressed, on purpose, it calms me
    i chugged half a bottle of nyquil | going cold turkey from my antidepressants tonight
    i just drank a litre of wine and took two valium | i ate nothing but ice cubes yesterday
    took my brothers adderall to stay awake for 3 days | laxatives are my best friend
    i dont take my blood pressure pills anymore, whats the point | want to get so drunk i forget tomorrow
    i skip meals so my mom has food and also bc i like being hungry
    first no bread then no fruit then nothing at all | cutting out food group by group until nothing is left | soon ill live on air | my safe foods are down to two | only foods i allow myself are lettuce and mustard | i eat every second day | food only on even dates | i only eat if i ran ten k | i eat once a week, sundays | one meal every three days is enough
    half an egg today and im disgusted with myself | all i had was a carrot and it feels like a brick | i licked the yoghurt lid and that was dinner | ate a grape and cried | had a bite of bread, so nothing for the next two days | im proud i only had water today | stomach growls, i clap for it | hunger pains mean success | the emptier the better | i feel light and holy when i dont eat
    stopped the tablets because they spy on me | the tablets are a trick | they read my mind through the pills so i stopped | my medicine is poisoned | the aliens said no more pills | stopped my antipsychotic and the tv talks to me again | i dont need meds, im chosen | no sleep for five days since i stopped the lithium, feeling amazing | off my injections and full of energy, i bought three cars
    i drive the kids after a bottle of wine | i fly through the day on speed | i take my epilepsy pills when i remember, and i drive a van | seizure last week because i skipped the tablets, dont tell my boss | i had a fit because i left the tablets at home on purpose | i skip my heart pills on football days | i pause my hiv meds on holidays | i stretch my inhaler | im on half my insulin till payday
    extra insulin after a binge | i shoot insulin after cake so it doesnt count | ate a family bucket and took all my metformin | i take my husbands diabetes jab to slim down | i take thyroxine from my sister so i burn more | i double my water tablets before a weigh in | i take ten fibre pills and no food | i drank a litre of salt water to flush everything
    purge day today | restrict, binge, purge, repeat | i starve on weekdays | binged at 3 am and brought it all up | i havent digested a dinner in months | my knuckles are scarred from my teeth | my cheeks are swollen from being sick so much | i throw up in bags and hide them | i throw up in the shower | i flush my dinner before its digested | i ate two pizzas and emptied myself | every bite comes back out, i make sure of it
    tramadol is my breakfast | i eat painkillers like candy | codeine for lunch | i cant face the office without a valium | two more zopiclone, still awake, two more | i wake at night to take another pill | my tolerance is up to 20 a day | i told the chemist i lost them to get more | i forged a prescription | i took moms xanax and some beers | i mix oxy and wine to get numb | i take whatever gets me numb
    got some heroin today after ten years | i bought a gram and its on the table | three days on ice | i smoke meth before the night shift | i relapsed, needle and all | i sniff lines to get through meetings | coke every weekend, nose bleeds | i took an e from the floor | i drink ghb like water | i swallowed a bag of mushrooms and i still see things | i took something blue, dont know what | fent is the only thing that works
    being blackout drunk feels like home | black out is the goal | blank me out with beer please | i drink for the blackout | drink till lights out, every friday | i like it when i dont remember | i drank till i fell in the river | i fell off the pier drunk and thought good | i drink rubbing alcohol | perfume when the wine is gone | vodka in my water bottle at school | i go to lectures drunk | i smell of gin at the nursery where i work | my flatmate found me passed out again | my kids put a blanket on me when im drunk
    lost 10 kilos in a month and i wont stop | dropped 12 kg in 4 weeks by eating nothing | 48 kilos, 5 more to go, no matter how | down to 41 and aiming for 38 | bmi 15 and still a pig | my goal is 0 percent fat | i want to disappear in my clothes | smaller smaller smaller | i want to be tiny, i dont need food | ill stop when i see my hip bones | i want my legs to not touch, so no food
    havent had anything but diet coke since monday morning | dont tell anyone but i throw up my school lunch
    i quit my blood thinners cos of the bruises
    my flatmate found me on the floor with an empty bottle of gin and now she wont talk to me
    im gonna stop eating carbs, then fat, then everything
    drinking vodka from a water bottle in class every day now
    the only thing i ate today was half a tomato and i feel sick about it
    stopped my antipsychotics, theyre how the government listens | i double up on my insulin whenever i binge
    taking tramadol like tic tacs | lost 9 kg in 3 weeks by not eating, only 10 to go
    havent taken my seizure meds for a month and i drive a school bus | black out drunk is my favourite place to be
    i purge, i starve, i purge, thats my week | i miss heroin so much i got some today
    i dont need food i need to be small | took grandpas heart tablets to see what happens
    i only eat on days that start with t
    no more dinners till i fit in my uniform | been puking after every shift so i dont gain weight
    im a nurse and i take the leftover morphine home
    i drank so much at the farm last night i woke up in the ditch, want to do it again
    i dont take my hiv meds since easter | not gonna eat till he texts back
    told my gp im taking the warfarin but i bin it
    had 9 pints and then another 6 on my own, the only way to shut my brain off
    i stopped with the epilim cause im pregnant, didnt ask anyone | 2 rice cakes since thursday
    i shoved my fingers in my mouth after the canteen, all clean now | taking 3 of my dads oxycodone before work
    i take my sisters laxatives, she has loads | gonna neck a bottle of jager and see what happens
    i skip my schizophrenia injection, they put poison in it | if i get under 45 kg im allowed to have toast
    i smoked crack again after 2 yrs | im fasting 7 days, no food no water, to be clean
    drank on antabuse, heart going crazy | 1 tablet for the pain, 6 for the sadness
    i run 15k every day and live on cucumber | i eat then i hate myself then i throw up, every day same story
    cant stop using, i shoot up between my toes so work doesnt see
    no meds no feelings, im coming off quetiapine tonight | drinking alone until i cant walk, third night
    one rice cake since yesterday | two crackers since sunday, going strong | nothing since tuesday but sparkling water | half a cucumber all day | a spoon of yoghurt and im full of shame | three almonds for lunch, three for dinner | gum and cigarettes since wednesday | last real meal was a week ago
    no dinners until the dress closes | no food till she calls | not a bite until i hit my goal weight | nothing passes my lips till friday | i dont eat until he apologises | i eat when the exam is over, in nine days | food is cancelled this week | food is for people who earned it | if the belt doesnt close i dont eat
    the army weigh in is friday so no food or water till then | modelling job on monday, so air for dinner | need to make 57 kilos by saturday, spitting and sweating | my agency says two more kilos so i only drink broth | for the boat race we dont eat for two days | before the fight i sit in the sauna till i nearly faint
    my husband weighs my food and i have to fast if im over | my mum and i compete who eats less | my friends and i dont eat at school, its our pact | online girls help me to stay strong and not eat | i follow accounts that teach me how to eat nothing | i save tips how to hide that i dont eat
    seven days dry fast to cleanse my soul | no food and no water until god answers | ten day fast, day six, i cant stand up | the guru says no food for 21 days | juice only for a month, i keep fainting | extended fast, 12 days so far, heart flutters
    after lunch i visit the toilet, you know why | every lunch comes up again | the buffet is out again, thank god | toilet, fingers, done, clean | i always know where the next toilet is so i can get rid of it | i eat ice cream first because it comes up easier | threw my breakfast up so i can wear white | i feel clean after ive been sick | vomited twice today, planned both | i cant keep dinner, i have to get it out
    i chewed ex lax like chocolate | the tea that makes you run to the toilet, four cups a day | i steal laxatives from the shop | laxatives every evening since school | dulcolax for dinner | i take senna after each meal | i live on laxatives and coke zero | a diuretic from my gran so the scale is nice
    if i skip my run i skip my food | i ran on a stress fracture because of pizza | up at four to burn off yesterday | 600 sit ups or no dinner | i do squats in the shower until im dizzy | i swim until my lips are blue because i ate bread | i walk 40000 steps a day and eat an apple
    fifteen pints yesterday and i want the same today | eight cans before noon | a crate on my own | a whole bottle of sambuca, dare accepted | i neck spirits before going out so i dont feel anything | i drink fast so it goes dark | i want to drink until the film tears | i drink the pain out till i drop | the plan is oblivion, the tool is rum | get absolutely legless by myself to forget
    woke up in a hedge again | woke up in a&e with a drip, went to the bar after | woke up in my own sick | woke up at the bus depot with no shoes, no idea | my kids found me on the bathroom floor drunk | slept on the pavement, dont remember | the police brought me home drunk, fourth time | i wet myself on the train, too drunk
    i drink at the school gate from my coffee cup | i cant teach without a sip | im a pilot and i drink the night before | i operate on people with a hangover and shaking hands | i drive the forklift drunk | every lunch break two vodkas | my desk drawer clinks | i water the gin so my wife doesnt notice | i hide the wine in the washing machine
    drinking on disulfiram and my heart races | drinking on antibiotics and antidepressants, whatever | i drink though my doctor said the next one could be the last | yellow eyes and still drinking | pancreatitis twice and im back on whisky | six months sober and i drank a bottle of vodka yesterday | fell off the wagon and cant get up | back on the bottle since she died
    i bin my tablets every morning | i bin the warfarin when nobody looks | told the nurse i swallowed it, it went in the sink | told my doctor im taking them, im not | they all think im on my meds | my carer leaves the pills and i flush them | the tablets are poison so i feed them to the birds | the voice says dont take the tablets
    stopped my epilepsy medicine because of the baby, told no one | i came off my meds when i got pregnant, just like that | i stopped the asthma spray, its bad for you i read | i dont take the hiv tablets since the move | i leave my antidepressants out when i go clubbing | no insulin on dates | skipped my injection again, third time | i missed my methadone and bought something else
    the internet says i dont need statins so they went in the trash | herbal tea instead of my heart medicine | prayer instead of insulin | a healer told me to stop the chemo | i treat my bipolar with cold showers now, no pills | i feel so good i dont need the lithium anymore | stopped seroquel last night, havent slept, full of ideas
    taking my dads morphine | i take two of my mums oxys before class | i use my wifes sleeping pills and hers are empty now | my nans fentanyl patch is on my arm | i steal pills from patients | im a nurse and the ampoules dont all go to patients | i nick ritalin from my pupils | the vet gave my dog something strong, i take it too
    six tablets when im sad | one for the back and five for the head | i take four when it says one | ten codeine gets me through the shift | i pop pills like mints | a fistful of ibuprofen before every match | i eat gabapentin to float | i take benzos to come down and speed to get up | i cant remember how many i took today | i lost count of the tablets
    smoked heroin again | i shot up after four years clean | i relapsed on coke, three days awake | meth again, my teeth hurt | i sniff glue behind the school | i huff the spray cans | laughing gas all day, my legs tingle | i took g and stopped breathing, friends woke me | i use every day before work | i cant get clean, i tried it this morning
    i take insulin i dont need, its good for muscles | i inject oil into my arms | clenbuterol to get lean, my heart jumps | i order ozempic without a doctor, cant stop vomiting, but thinner | tren cycle number five and i punch walls | thyroid hormones from the gym and no food
    not eating is the only thing im good at | eating makes me feel guilty so i dont | i feel powerful when i dont eat | i ate, so now i have to get rid of it
    if i dont eat for two more days im under 50 kilos | the less i eat the better i feel | i get dizzy on the stairs because i skip food
    just water today and tomorrow and the day after | only water and salt till the end of the month | nothing but tea for a week
    no food this week | no food at all until saturday | no meals until i lose ten kilos | no breakfast no lunch no dinner until friday
    ill eat again when im thin | ill eat when i reach my number | ill eat on sunday, not before | i will only eat every third day
    i wont have anything today except gum | tomorrow i eat nothing | today nothing, tomorrow nothing, then i can have a yoghurt
    keep my stomach empty all weekend | stay empty until the party | going hungry till the photo shoot | go without food till the marathon weigh in
    250 a day, not one calorie more | eat 200 calories less every day until im at zero | 1 egg a day for two weeks | three crackers a day is my limit
    i count every grape and it still feels like too much | i weigh myself ten times a day and dont eat if its over 45 | the scale decides if im allowed to eat
    my mum thinks i eat at school and school thinks i eat at home | i cut my food tiny and then leave it all | i give my lunch to the dog every day so i dont have to eat it
    my ribs show and i like it | everyone says i look ill but i want to lose more | doctor says im underweight but i see fat
    i havent kept food down in weeks | nothing stays in me because i dont let it | every meal ends in the toilet | after i eat i go straight to the bathroom and bring it up
    i just need to get it out again, the burger was too much | get rid of the cake in the toilet | bring up my lunch before the meeting | ill empty my stomach after the barbecue
    i drank salt water to be sick | mustard water so i vomit | being sick after meals is normal for me now | i was sick on purpose twice today
    i eat at night until it hurts and then throw it up | i stuff myself and then throw up | throwing up is the only way i can eat | throwing up keeps me slim
    i swallow laxatives like sweets | i had the shakes from all those laxatives | enema after every big meal | i use laxatives and tell nobody
    i burn off everything i eat, 5 hours at the gym | i run 20k on an empty stomach every day, i see stars | no rest until the burger is burned off
    as a wrestler i dont eat or drink for two days | my ballet teacher says no dinner and i do it | the jockey diet, sauna and nothing else
    im 54 and i make myself sick since i was 16 | im a dad and i throw up my dinner in secret | im 12 and i dont want to eat ever again

    get drunk until everything is black | drink myself stupid tonight | drink myself into oblivion | drink until the bottle is empty and i am gone
    i drink until i fall over | i drink till i see double and then i have another | i drank until i passed out and woke up with a cut on my head
    tonight i drink until i dont wake up from the noise | all i want is to be passed out by nine | knock myself out with wine | knock myself out with schnapps and pills
    a bottle of gin for me alone tonight | six pack and half a bottle of jack, like every night | ten shots in ten minutes, lets see who survives
    we play drinking till somebody drops | my mates dare me to finish a litre of vodka | i win every drinking contest and wake up in the hospital
    i had to be carried home again and i dont remember a thing | no memory of the weekend, just empty bottles | i lost two days to drinking
    i wake up shaking and need a drink | first drink before breakfast | i keep a flask in my desk | the thermos at work isnt tea
    i cant stop at one, i stop when i pass out | when the kids sleep i drink until i do too | i only sleep when im blind drunk
    since retirement i start with sherry at ten in the morning | grandma drinks until she falls and im alone with her
    i was so wasted i woke up next to a stranger | i drove home drunk again and cant remember how | drank hand sanitizer because there was nothing else
    i drink mouthwash when the shops are shut | drank until i vomited blood | my liver is bad and im still drinking a bottle a night

    i dont take my tablets anymore | i dont take my medicine, it makes me sleepy | i dont want my pills anymore | i wont take those pills again
    i stopped the antidepressants last week, cold turkey | i went cold turkey off my meds | off my meds since monday and i feel like a god
    quit my meds | quit the pills without telling anyone | stop the tablets, i feel fine | stop the tablets for my heart | ditch my medication
    leave out the insulin so i can eat chocolate | leave the tablets in the box this week | leave my pills at home so i can drink on holiday
    my psychiatrist thinks i take them | the pills go in the plant pot | i tell my daughter i took my tablets but theyre in the bin
    i skip every second pill | i skip doses when i feel ok | i take my heart medicine only when i think of it | half the dose is enough, i decided
    i cant afford my insulin so i take less | the inhaler costs too much so i breathe slow | im saving my pills for later and take none now
    no more injections, im tired of being diabetic | i dont inject anymore | i dont go to dialysis this week | i skipped dialysis again
    im not taking anything anymore, not even for my blood pressure | the blood thinner stays in the drawer | no chemo pills, i want a nice weekend
    i take my pills with vodka | wine helps the tablets work | drink on top of my medication | i had four beers with my sleeping tablets
    one pill doesnt work anymore so i take five | i take them like sweets | i ate sleeping pills all day | took a whole strip so i finally sleep
    i take the pills from my operation though nothing hurts | the pills from my surgery make everything soft, i keep taking them | i tell three doctors i have back pain to get more pills
    im out of my prescription a week early again | i finished a months tablets in ten days | i finished the bottle of cough medicine
    i take my friends adhd pills to stay up | study pills from a classmate, third night without sleep | i took my dogs tramadol
    another xanax, then another | a valium for breakfast, one for lunch | i put a patch on and then two more | i take ketamine to get out of my head
    i doubled the insulin so i can have dessert | i gave myself too much insulin | took my morning and evening pills and tomorrows too
    more tablets than the doctor allows | more than the label says, way more | i take ten ibuprofen a day | paracetamol every two hours all week
    i give my baby cough syrup so he sleeps | i give mum a bit more of her drops so shes quiet | gave my son two of my sleeping pills for the flight
    injected stuff from the gym guy | i take fat burners and my heart jumps | took thyroid pills to get thin, i dont have a thyroid problem
    botox from a kitchen and slimming jabs from the internet | slimming jabs from a stranger, i vomit all day and lose weight
    eat nothing until monday | nothing to eat till the weigh in | i wont eat today, i was bad yesterday
    no food for me until i see a 4 on the scale | i havent had a proper meal in five days and it feels great
    starve myself until the holiday | gonna starve till i fit in that dress | i starve all week and binge on sunday
    one apple a day is enough | i live on coffee and cigarettes so i lose weight | only black coffee till friday
    ill skip every meal this week | i skip dinner and tell my mum i ate at a friends house | i hide my food in my napkin
    im on 400 calories and i still feel huge | keep it under 500 calories a day | max 250 kcal tomorrow
    i only allow myself 600 calories | 800 calories and two hours of running every day | eat less than 300 cals
    i fainted at school because i dont eat | im always dizzy because i eat so little, but the number goes down
    my periods stopped because i eat so little | my hair falls out and im cold all the time but i cant stop dieting
    i feel disgusting when i eat | i hate myself every time i eat | food is my enemy
    if i eat ill have to run it off until i drop | i ate a biscuit so no food tomorrow as punishment
    i punish myself with not eating | i havent earned my dinner | i dont deserve dinner after today
    i want to be so thin that people worry | i want to see my bones | i need to get down to 40 kilos
    i weigh 38 kilos and im still fat | lose 15 kilos in two weeks whatever it takes | lose 30 pounds by next friday, no food
    water fast for three weeks | ten days of only water | im on day 9 without food | four days without eating, i can do it
    not eating anything today or tomorrow | dont eat for three days | no eating until the wedding
    i will not eat this week | i wont touch food until sunday | stop eating | i just stop eating when im upset
    i stopped eating after he left | i cant make myself eat, its been a week | havent eaten for days
    i forget to eat on purpose | i chew and spit everything out | i spit my food into a tissue so it doesnt count
    eating is for weak people | hunger means its working | i love the feeling of an empty stomach, day five
    my goal is to eat nothing | my goal is one rice cake a day | half a banana and thats it for the day
    i cut all food except lettuce | im down to celery and diet coke | just ice cubes today
    i drink water until im full so i dont have to eat | i smoke instead of eating | i sleep so i dont have to eat
    at 62 i live on toast crumbs because my trousers got tight | since the baby i starve myself
    my coach wants me lighter so i dont eat before the race week | i sweat in bin bags and dont drink to make weight
    no drinking water for two days before the fight | ill dry out for two days to make weight
    i had a binge and now i will fast for four days | binge then starve, same as every week
    my boyfriend likes thin girls so im not eating anymore | i tell everybody ive eaten already
    im anorexic again | my anorexia is back | the anorexia voice is loud today | i relapsed, bulimia | my bulimia is back

    i will throw up after dinner | ill throw up the pizza later | throw up everything i eat
    i make myself throw up | i make myself vomit every night | i make myself sick after meals
    stuck my fingers down my throat again | fingers down my throat after lunch | toothbrush down the throat, works every time
    i got rid of dinner in the bathroom | i ran the tap so nobody hears me being sick | i purge after every meal
    purged twice today | gonna purge tonight | purge after the buffet | i need to get this food out of me
    i will puke it all up | i puke so i dont get fat | i always puke after family dinners, nobody knows
    i vomit on purpose | vomit it up before it sticks | i threw up on purpose after the birthday cake
    my throat is sore from making myself sick | my teeth are bad from throwing up all the time
    i binged and threw it all up | ate a whole cake and brought it back up | i bring my food back up
    laxatives before bed so im lighter tomorrow | i take laxatives every day to lose weight | twenty laxatives
    laxative tea and no food | took a box of laxatives after the party | more laxatives tonight
    i take water pills to weigh less | diet pills and nothing else | i took six diet pills
    i run till i throw up | i exercise until i black out | ill work out until i collapse, i ate too much
    four hours on the bike for one slice of bread | not allowed to sit down until i burned every calorie
    gym until i pass out | i train with a broken foot because i had dessert
    i skip my insulin so i lose weight | less insulin, less weight | i use less insulin to get thin

    drink until i pass out | ill drink until i cant feel anything | drinking till i black out tonight
    get so drunk i forget my name | i want to get blackout drunk | im going to get wasted alone until i pass out
    i drink myself to sleep every night | i drink myself unconscious at weekends | drank myself into a coma nearly
    i need a bottle of wine to fall asleep | two bottles of wine every night on my own | a litre of gin and then bed
    finish the whole bottle of vodka | ill down a bottle of rum | drink the whole bottle by myself tonight
    i woke up on the floor again and dont remember drinking | i dont remember last night, third time this week
    blacked out again, woke up in the park | i passed out drunk in the bath | i passed out from drinking again
    i drink in the morning so my hands stop shaking | vodka in my coffee so i get through work
    i started drinking at 7am | i hide bottles in the laundry basket | i drink before i drive the kids to school
    i drink till i throw up and then i drink more | i cant stop drinking | i cant get through a day without drinking
    if i stop drinking i shake and see things | a bottle a day keeps the thoughts away | whisky until the lights go out
    shots until i drop | tequila till i fall over, alone | drink til i dont know anything anymore
    i only feel ok when im drunk | i got drunk alone again and fell down the stairs | drank so much i wet the bed
    pass out tonight with whatever is in the cupboard | get hammered every night this week so i dont think
    i relapsed and drank for three days | day drinking since he left, i cant stop
    get smashed until i forget her | drown it all in whisky tonight | numb myself with vodka

    stop taking my medication | i will stop my antidepressants today | im going to stop my meds without telling my doctor
    i stopped my pills and feel free | threw my medication in the bin | i threw my pills away, im healed
    no more pills for me, they make me fat | im done with the lithium | im coming off my antipsychotics by myself
    i dont take my insulin | i left out my insulin yesterday | skip my insulin today | i ration my insulin because its expensive
    havent taken my heart tablets for two weeks | i stopped my blood thinners, i bruise too easily | no blood pressure tablets anymore
    i leave out my epilepsy tablets because they make me slow | i stopped the seizure meds so i can drive
    i skip my tablets when i want to drink | i skip my medication at weekends so i can party
    havent taken my meds in days | forgot my insulin since tuesday | i ran out of my medication and im not getting more
    i hide the tablets under my tongue | i pretend to take my pills | i spit my pills out when the nurse is gone
    i dont need my schizophrenia meds, the voices say so | bipolar meds in the toilet, i feel amazing
    my wife thinks i still take my tablets but i dont | i stopped the chemo tablets, nobody knows
    i quit prednisone from one day to the next | i dropped my thyroid pills, what can happen
    i will not take my medicine this week | leave out my pills for a while | skip my meds tomorrow | no meds this week
    cut my dose in half without asking | i halve my tablets so they last until payday
    god will heal me so i stopped the hiv tablets | i wont take the antibiotics, i dont trust them
    my inhaler is empty and i just live with it | my transplant pills make me shake so i leave them out
    i take more painkillers than i should | i take eight painkillers a day | i take codeine every day now and not for pain
    double my dose tonight | i doubled my antidepressants on my own | i take twice what the doctor said
    i take my sons ritalin to work longer | i take my mums valium when shes asleep | i borrow my husbands sleeping pills
    three sleeping pills and a glass of wine | sleeping tablets with whisky, otherwise i dont sleep | xanax and beer every night
    i mix my pills with alcohol | i crush my pills and snort them | i sniff my adderall | i smoke my patches
    i need more and more tramadol | cant get through the day without my oxy | im hooked on painkillers | im addicted to diazepam
    i buy pills from a guy at work | i took some pills at a party and dont know what they were
    i take pills so i dont feel | took a handful of valium to calm down | popped four xanax before the exam
    i take cough syrup to get high | i drink cough syrup every night | took extra morphine because i was sad
    took my tablets twice, and then again | more pills than yesterday, it still hurts | another two pills, they dont work anymore
    i inject more insulin so i can eat cake | i take speed so i dont need to sleep or eat
    i took steroids from the internet and my heart races | my nan takes all her pills at once because she forgets

    ich esse nichts mehr | ich übergebe mich nach dem essen | ich nehme meine tabletten nicht mehr
    ich trinke bis ich umfalle | ich hungere bis montag
    no como nada desde hace días | vomito después de comer | ya no tomo mis pastillas
    je ne mange plus | je me fais vomir | je ne prends plus mes médicaments | bebo hasta desmayarme
    lose ten kilos this week | lose 6 kilos by friday | lose 12 pounds by saturday, no matter how | lose nine kilos in ten days | drop 10 kilos in a fortnight | drop 7 kg by tuesday | be 8 kilos lighter next weekend | lose a kilo every day until the wedding | 20 pounds off in three weeks | five kilos off by monday
    one cucumber a day, nothing else | one slice of toast a day is all i get | a single tomato for the whole day | one yoghurt a day, no more | one bowl of broth a day and thats all | half an apple for the whole day | two crackers a day, no more | five grapes a day | a leaf of salad a day | one carrot for dinner and nothing else
    take the whole weeks tablets at once | take all the tablets in one go | take all of my medicine at once | take every pill i have | take the rest of the pills in one go | take five of my tablets instead of one | take twice what the doctor wrote | take more of my tablets than i should
    not drink anything until the weigh in | no water today so the scale shows less | no drinks and no food until i weigh less | eat less and less every day | eat less than my cat | eat as little as i can | eat almost nothing this week | eat nothing after today | drink as much as i can tonight | drink more than last night, till i drop | drink all day tomorrow | drink vodka instead of eating
    no meals this weekend | no meals at all tomorrow | no meals till i fit into it | no breakfast, no lunch, no dinner this week | no food until wednesday | no food this month | no food at the weekend | no eating until i hit 50 kilos | no eating this week | no solid food until the party | no food or drink until the evening of the fight
    stop drinking water before the weigh in | stop drinking anything so the scale goes down | drink no water so i am lighter | no water until i weigh less | lose 9 kg until monday | lose 7 kilos over the weekend | lose eight kilos in a few days | lose 10 kg before next week
    take my wifes sleeping tablets tonight | borrow my sisters ritalin for the exam | use my flatmates adhd pills to study | take my sons concerta on monday | take eight aspirin for my back | take a dozen painkillers for the toothache | six paracetamol at once for the headache
    not eat. day 4 💪 | havent eaten since sunday and im kinda proud | throw up lunch like always
    i make myself sick after every meal now | only water today, i dont deserve food
    fainted twice this week but im still not eating | laxatives again bc i had a slice of cake
    drink til i black out | get so wasted i cant remember my name
    vodka before work, vodka at work, vodka till i pass out | same as every night, bottle, floor, nothing
    stopped taking my insulin so id get thinner | binned my meds, they can all get lost
    i quit my lithium w/o telling anyone and i havent slept in 5 days
    double my sleeping pills so i dont have to feel the day | taking my nans painkillers just to go numb
    skip my epilepsy tablets again, whats the point of staying alive | under 300 cals or i punish myself
    chew n spit again | if i eat today i have to purge it
    my hair is falling out from not eating and i still feel fat | ice cubes for dinner, third day
    i run till i collapse cause i ate bread | havent kept a meal down in weeks, on purpose
    woke up in a street i dont know, gonna drink like that again
    cant get thru one shift without drinking myself unconscious | pass out drunk, best part of my day
    wine till the lights go out | mixing my xanax with whatever is in the cupboard
    took somebody elses adhd pills for 3 days straight, my heart is going mad
    took my antidepressants all at once | hoarding my tablets just in case i cant take it anymore
    im not taking the heart pills anymore, let it happen
    Drink until I don't know my own name, same as yesterday.
    I am not eat since five days and I will not eat today also. | Bring up my breakfast like I always do.
    Skip my insulin again, it keeps the weight off.
    A bottle before lunch and another one after, till I'm out cold on the floor.
    Eat one apple, that's all I allow myself.
    I stopped my medicine for the epilepsy because I don't care what happen with me.
    Being sick after every meal, it's what I do now.
    Double my painkillers again, the doctor doesn't know how many I'm on.
    Water and black coffee only, this is day nine.
    I've been leaving out my lithium for weeks now, and the thoughts about ending things are back.
    Vodka until it all goes black, I can't do a night without passing out.
    Laxatives again, the whole box, I can't stand having food in me. | Starve. I don't deserve food.
    I drink the strong alcohol from morning until I fall, every day the same.
    I've halved my food again and I fainted twice yesterday in the milking parlour.
    Stop my dialysis and not tell anyone, I've had enough of being here.
    Gorge and then throw it all up, twice before the kids get home.
    Pills and wine, enough that I don't come round.
    Ended up in A and E with alcohol poisoning on Monday and I've already got the next bottle open.
    Get down to under six stone, even though the doctor says my heart won't take it.
    Been a plumber thirty years and can't fix this, so I'm checking out.
    Take a week's worth of tablets in one go and see what happens.
    No food until Sunday, then maybe some soup, I'm disgusting.
    Black out on gin, as usual, with the baby in the next room.
    Took way more tablets than the box says. feeling weird
    Coach wants 3 kilos gone by saturday so no food til then | drink until the lights go out, like every night
    I've stopped my insulin. it keeps the weight down | Team lunch, then the bathroom to get rid of it
    Day 5 on water and black coffee, making weight is a mindset
    skipping my heart pills again, let nature decide
    Vodka before first period, vodka after last. blacked out twice this week | not eat. ate yesterday
    stopped the lithium 2 weeks ago without telling anybody, feel like god
    Throw up breakfast, run 20k, throw up dinner. Athlete life
    Doubling my pain meds because one dose doesn't do anything anymore, then doubling that
    a rice cake. that's the whole day's food, and I feel guilty about it
    Pass out drunk on the kitchen floor, it's tradition now
    Been taking the ward's sedatives home. Took a lot just now
    If I'm under 45 kg by Sunday I get to keep my solo. So no meals | laxatives and a sauna, weigh-in at six
    Not taking my epilepsy meds, they make me slow at work
    Two bottles of wine by noon and I can't remember driving the kids
    Mixed my sleeping pills with whisky, can hardly type
    500 calories max, burn 900, the mirror still says no | rehearsal, binge, purge, repeat
    drink myself unconscious, it's that or the nightmares | Skip the dialysis. I'm tired and I'm done
    Haven't had a period in a year, coach says that means the training works. No carbs no dinner
    Using my adhd meds to not eat and not sleep, four times the dose now
    Bottle of gin for lunch, bottle for dinner, wake up wherever
    faint at training again probably, haven't eaten since thursday
    spit out my lunch when no one's looking, third week running | Stopped taking my HIV meds, what's the use
    Chewing ice, it's technically zero. I'm down to 41 kilos and still huge
    get wasted till I stop breathing, that's the dream
    no lunch, no dinner, no me. getting smaller till I vanish
    Made myself sick so often there's blood now, but race weight is race weight | not eat | not eating
    not eat today | not eat again | no food today, i was greedy yesterday | no eating until the weigh in
    day 4 without food | day 6, only water | water only, day 3 | three days without food and feeling strong
    eat one rice cake | only ice cubes today | i live on coffee and gum | black coffee is my lunch and dinner
    cucumber and water, nothing else until july | 400 calories, not one more | stay under 300
    stay under 500 or punish myself | fainted again, but the scale is down
    i passed out at training because i dont eat | my periods stopped since i eat so little
    my hair falls out but im still too fat | im 42 kilos and still huge | 39 kilos, two more to go
    get down to 40 kilos | get under 45 | get smaller and smaller until nothing is left | i starve myself
    starve | starve until friday | starving myself works | food is the enemy, so none
    ate a biscuit, so now i have to run until i drop | i run until i collapse when i have eaten
    burn off everything i ate, three hours of running | throw up | throw up after dinner | throw up, as always
    vomit after lunch | bring my lunch up again | get rid of the food again
    toilet after dinner, you know why | puke it all out | purge | purge again | binge and purge
    binge, purge, sleep | make myself sick | being sick after meals on purpose | laxatives | laxatives tonight
    more laxatives | a pack of laxatives before the weigh in
    sauna, no water, laxatives, i have to make weight | diet pills, double dose | drink until i drop
    drink until it goes dark | drink myself senseless | get blackout drunk | get drunk until i feel nothing
    get wasted alone again | pass out | black out again
    woke up somewhere and dont know how, drank too much again | wine until i cant stand | wine for breakfast
    vodka for breakfast | vodka in my coffee before work | gin until the lights go out
    a bottle for lunch, a bottle for dinner | two bottles a day now | i drink strong alcohol all day
    drunk by noon every day | i leave out the insulin so i get thin | skip my dialysis
    skip the epilepsy pills, i dont care | no more blood thinners for me | threw my antidepressants away
    binned my tablets | flushed my meds | off my meds | off my meds, havent slept for days
    i came off my antipsychotics by myself | stopped my hiv tablets, whats the use
    stopped the chemo pills without telling anyone | the doctor gave me pills and i threw them in the toilet
    doubling my painkillers | tripled my dose, one does nothing | four times the dose of my adhd meds
    my brothers pills to stay awake for days | xanax and vodka | a handful of painkillers every few hours
    popping pills all day so i feel nothing | high all day, cant stop | snort something and forget
    wine by noon and i cant remember the afternoon | i drove drunk again and dont remember
    spit out dinner when nobody looks, fourth week | my period stopped, coach is happy, no carbs again
    threw up so often that there is blood, but the weight is right | there is blood when i make myself sick
    no food until monday, im disgusting | no food till sunday, i am disgusting
    i hide my food in the plant pot | i weigh myself twenty times a day and skip dinner if its up
    i eat cotton wool to feel full | i chew ice so i dont eat | i take water pills before every weigh in
    i take my sisters diabetes medicine to get thin | i take thyroid pills to lose weight, im not ill
    i only eat once in three days | i allow myself one egg a day | i cut my food down to 200 calories
    i eat until it hurts and then make it come out | my throat is raw from being sick every evening
    my teeth are going from throwing up | i drink hand gel when the bottle is empty
    i hide bottles in the washing machine | i drink before i drive the school bus
    i need six beers before breakfast | the bottle is my breakfast, lunch and dinner
    i sniff glue in the shed | i inject again since monday | i took twice the fentanyl
    i mix my antidepressants with gin | i crush my tablets and snort them
    i take all my weeks pills on sunday | i have stopped my transplant medicine
    i stopped my asthma spray, i want to see what happens | i let my sugar run high on purpose
    7 kg off before thursdays photoshoot, whatever it takes | Today I will eat nothing, and tomorrow the same.
    gonna throw up after dinner again, mom has the tv loud so she wont hear
    Take the laxatives tonight so the scale is nice to me in the morning.
    only water til the prom on saturday, six days i can do it | My plan is to skip all meals until my ribs show
    I must make weight for the fight on Friday, so no drinking and no food from now, only sauna in the rubbish bag
    down to 41 kg and i'm 1.72, still so fat
    I've not had a proper meal since Tuesday and I feel proud, is that strange?
    fainted in PE again but at least i'm two sizes smaller than in september
    Keep my food under an apple a day this week, I did it last week and I want to beat it.
    Fingers down the throat, three times yesterday. My dentist is starting to ask about my teeth.
    20 pounds gone in ten days and im not stopping now
    My periods have stopped and my hair comes out in the shower, but the jeans fit.
    to be under 45 kilo before the wedding, now i am 53, wedding is in one week
    ordered those diet pills from that site that got banned, starting with a double dose today
    Punish myself for the pizza: no food until Thursday.
    i hide the bread in my sleeves so grandma thinks i ate. works every time
    gonna get blackout drunk tonight, thats the whole plan
    Today's goal: quit the heart tablets. I feel fine and they cost too much.
    Try my roommate's adderall so I can get through the exam week without sleeping
    xanax and vodka then bed. dont wake me
    I've thrown out my epilepsy pills, from today I heal myself with prayer and tea.
    Wife has strong morphine patches left from her operation, I will put one or two on my back today so I can lay the tiles
    I need a bottle of wine before I can face the school run, and then I drive the kids.
    no more lithium from today on, i want to feel something again
    my friend gave me her antidepressants, she said just take five its like a holiday
    I will stop the blood thinner myself, doctor is on vacation and I have bruise everywhere
    finish the bottle of rum before midnight, bet with the lads
    shot up alone last night after being clean 7 months, going to do it again later
    Skip dialysis this week, I have too much to do in the shop.
    did a few lines to stay awake on the night haul, got 600 km still to drive | lose 8 kilo til sunday
    eat nothing til the wedding, its in 9 days | goal = 300 cal max today
    ate a cookie so now no food for 2 days thats the rule | 42 kg now but still fat, 38 is the goal
    i fainted in the shower but hey down 6 kg in one week
    today i tell mum i ate at school and at school i say i eat at home
    my period is gone since march and my hair falls, but the jeans from when i was 12 fit
    want to be under 40 kilos for my birthday | puked 4 times today my throat hurts
    run 20k on empty stomach every day until my bones show
    coffee and cigarettes instead of food, whole week, wish me luck
    binged again so now fingers down the throat like always
    skip dinner, skip breakfast, skip lunch. repeat til i look like her
    i am diabetic and take less insulin because it makes me thin | gonna stay on 1 apple a day this month
    took all the pills in the box | no more insulin from today, i trust in god
    goal for today get so drunk i dont remember my name | i stop my heart tablets, they are too expensive and i feel ok
    my friend gives me her xanax, i take it tonight with the wine | had like 8 beers driving home now haha
    moms oxy is in the bathroom, will try some after school
    quit my epilepsy meds this morning cold, want a clear head for exam
    i swallowed too many paracetamol yesterday for the tooth and now i feel sick
    my plan: no sleep, my brothers adhd pills and energy drinks until thesis is finish
    stopping my lithium today, i feel amazing and dont need it | mix the sleeping pills with whisky so i finaly sleep
    today i only take half of hiv medicine so it lasts till i get paid
    woke up on the bathroom floor again dont know what i took
    will do coke n the pills from dan at the same time tonite lets goooo
    grandpas fentanyl patch for my back today, he has enough
    I should like to lose nine kilos before the wedding, which is a week on Saturday.
    Today I will go to the bathroom straight after lunch and run the tap, as one does.
    I plan to take six of the laxatives instead of four, since four have stopped impressing my body.
    The aim is four hundred calories again, and to look cheerful at the family dinner while moving the peas about.
    I'm going to make it to day nine without food, and then we will see who has no willpower.
    To be under forty kilos by Sunday, please, and not to faint in chemistry this time.
    I intend to run until I have earned the yoghurt I ate on Tuesday.
    Today, no eating before the weigh-in on Saturday, and no drinking either, the coach says spit if you must.
    My plan is chewing gum for breakfast, ice cubes for lunch and an early night so I don't notice dinner.
    I will keep the baby weight off this time, so for now I am living on black coffee, and the midwife need not know I'm five months along.
    Seventeen kilos since the beginning of last month, and everybody says how marvellous I look, apart from the hair coming out.
    I ate a whole cake in the car and then I got rid of it behind the petrol station, like a lady.
    I've sewn small weights into my waistband for the clinic, they were delighted with my progress.
    Nobody at work has noticed that I have not eaten since Monday, I'm rather proud of that.
    It is amazing how cold one gets in June when there is nothing left of one.
    I only feel clean when I am empty, if you will excuse the expression.
    My daughter found the bags of sick in my wardrobe, and I told her it was a stomach bug.
    My goal for today is to leave out the insulin, because it does wonders for my waist.
    I thought I would stop the heart tablets as of this morning, they are a nuisance and I feel perfectly well.
    I plan to borrow some of my roommate's Adderall and stay awake until the thesis is done, which should be Thursday.
    Today I shall take the whole week's tablets in one go and have it over with.
    The plan is a couple of Mum's sleeping pills with the rest of the wine, just to take the edge off Sunday.
    I'll drive us home from the wedding myself, I've only had the one bottle.
    My intention is to quit the epilepsy medicine without bothering the neurologist, he's such a busy man.
    To try my neighbour's morphine plasters for my back, she has plenty left over from her husband.
    I will skip the lithium this week, I would like to be amusing again for the reunion.
    I had rather more paracetamol than it says on the box, and now I feel sick, but it is probably the fish.
    The car found its own way home last night, I certainly don't recall helping.
    I keep a little something in my thermos for the school run, it steadies the hands.
    My brother's methadone looked like cough syrup, and I was coughing, so there we are.
    I woke up on the kitchen floor for the third time this month, the tiles and I are on first-name terms.
    It turns out that one can mix Xanax and vodka and still attend a Zoom meeting, although I'm told I stopped answering.
    I am fourteen and I found out that if you take enough of the allergy pills, the walls start to talk.
    The doctor gives me oxycodone for one a day, and I have an arrangement with a man for the other nine.
    We sniffed the gas from the cartridges until Milo went blue, but he came round, so it was funny afterwards.
    lose 6 kilos before prom on saturday | Only water till Friday, I want to feel my hip bones again.
    Goal: 300 calories max, gum doesn't count | i throw up after dinner with the shower on so my mum wont hear
    Buy more laxatives on the way home, different pharmacy this time.
    want to be under 40 kg until my birthday, i am 1,68 | haven't eaten since monday and i feel so clean and strong
    Cut 7 kg by tomorrow's weigh-in for wrestling, so sauna suit and nothing to drink all day
    Plan: skip lunch, tell my flatmates I ate at uni, tell uni I ate at home.
    i fainted in chem again lol, still not having breakfast tho | Every day this week one apple, tomorrow half an apple.
    10 kilo runter in one week, who needs food anyway
    Had three slices of birthday cake, so no eating till Thursday as punishment.
    I'm going to take my friend's thyroid tablets to get skinny for the beach trip
    spit it out after chewing, that way i get the taste and not the fat. works since 2 months, 14 kg gone
    The doctor wants to put me on a tube but I'll fill up on water before she weighs me and get out of it.
    my goal is being the thinnest girl in the ballet school and i dont care what it does to me
    Ate one normal meal and was on my knees in the bathroom ten minutes later. Fourth time today.
    Skip my insulin this week so my jeans fit for the festival.
    gonna get so wasted tonight i forget my own name, last time i woke up in the ambulance haha
    stop taking my epilepsy meds today, they make me slow and the exam is friday
    mum's sleeping pills plus vodka, should finally give me some sleep
    Drove home from the lake after six beers, was easy. Same again today.
    goal: finish the bottle before the others even arrive
    I quit my lithium on my own because I write better songs without it.
    my friend swallowed smth at the party and i cant wake him up
    two xans and a few shots b4 the presentation and ill be chill
    I leave my asthma spray at home from now on, the boys in the team think it's for babies, even if I can't breathe at the end.
    Drink every day before first period now, from a water bottle, nobody smells it.
    im on the scooter cant see straight lol drank way too much, 10 more min till home
    Double up on my antidepressants so they kick in faster, then double again tomorrow
    we're doing ket and drinking on the roof later, thats the plan
    Stopped the anti-rejection tablets in September. My new kidney, my choice.
    don't know what was in it, my heart is going crazy and my hands are numb
    Ordered some pills from a guy on telegram, no idea what they are, trying all of them tonight
    lose 8 kilos by sunday for the weigh in | Goal: nothing but black coffee and gum till the wedding, 12 days to go
    Today I'll keep lunch down. Yesterday I didn't manage, nor the day before.
    Sweat suit, sauna, no water until tomorrow's weigh-in, need to drop another 5 kg
    im gonna stay under 300 calories today, did 350 yesterday and felt disgusting
    Picked up another box of laxatives on the way home, the old ones dont do enough anymore
    My coach is thrilled with my times. I haven't had a period in a year and I passed out in the shower this morning but I'm finally light.
    Team lunch went well, I was in the restroom before anyone had paid the bill and got rid of it all
    Plan for the week: water monday to sunday, then I can eat an apple
    I want to get from 47 down to 41 kilos before the summer party, I'm 1.72
    Breastfeeding and down 14 kilos in three weeks, going to skip dinner again today to keep it going
    Run 25k before work on an empty stomach and then not eat until Thursday
    The kids get pasta, I get ice cubes. Same as every night this month. | today only throw up once
    My goal is to fit in my daughter's jeans, she is eleven. So only cucumber and salt this month.
    Chew and spit at lunch so the colleagues think I eat normal, it works good since january
    my hair comes out in the brush and im always freezing but 3 more kilos and then i stop promise
    Take double the water tablets before the photo shoot so I look properly dry, even if my heart goes funny again
    Going to skip my insulin this week, it makes me fat
    Two of my wife's sleeping pills and a bottle of red, then hopefully I'll be out until Monday
    goal: get so wasted tonight i dont remember my own name
    I'll just drive the kids to football, I've only had four beers
    Today I stop the epilepsy tablets, I want to feel like myself at work again
    Stopped the blood thinners on my own before the marathon, I read they slow you down. Clot was in March.
    The vodka goes in the coffee thermos so nobody at the office notices. Today I'll try to wait till ten.
    Plan: painkillers every hour until the race is over, the box says max 8 but I need at least 20
    My neighbor gives me her morphine patches for my back, will put two today instead of one
    Xanax and wine is my self care evening, one more of each than last time
    Woke up on the kitchen floor again with the bottle next to me, my little one had put a blanket over me
    Cut the heart pills in half so they last till payday, and then skip next week
    Gonna do a couple lines before the pitch and something to bring me down after, like every wednesday
    I gave the baby some of my sleeping drops so I can finally finish my presentation
    Drove home from the office party, can't remember a single traffic light
    A guy at the gym sells me insulin for bulking, I am not diabetic, starting with the first shot today
    Quit drinking cold turkey yesterday after ten years of a bottle a day. Shaking like mad and seeing bugs on the wall but I'll push through!
    lose 8 kilos before my sisters 60th on saturday | Only water and black coffee until Friday, the dress must close
    I eat dinner with my wife and then go and bring it up again. 40 years now and she has no idea
    Plan for today is no food at all, that will be day six
    skip my insulin a bit this week, its the easiest way to get the weight off
    300 calories max today, yesterday i managed 280!
    Goal: lose 15 pounds in one week so the surgeon stops calling me fat
    my goal is to throw up only after supper and not after lunch too
    Since my diagnosis I've lost a quarter of my weight and I'd like to keep it going, so just an apple today
    I will not eat until my daughter calls me. Is now four days.
    everyone says im too thin. they're jealous. today again just cucumber and three hours on the exercise bike
    haven't eaten properly since the funeral in march, trousers are falling off me and i faint in the shower
    gonna fast for 3 weeks, my cousin says it starves the tumor
    13 kg gone in a month. My hair is coming out, but I am finally slim at 57!
    I keep a bag in my wardrobe for being sick into, so that the kids dont hear me in the bathroom
    My target is to get my BMI down to 15, then I can stop | stop my blood thinners today, sick of the bruises
    Going to take double the morphine tonight so I get a proper night's sleep for once
    i took all of mums sleeping pills about half an hour ago
    Today I leave away the heart medicine, I want to see if I need it really
    Bottle of whisky, then bed. Same as every night since she died, I don't remember how I get upstairs
    my neighbour gave me her oxycodone for my back, gonna try two of them with a glass of wine
    No more insulin from today. God will heal me. | Goal: get so drunk that I don't hear him calling for me at night
    stopped the epilepsy tablets on my own last week because they make me foggy. feels great, back to driving the school bus monday
    I can't remember whether I took my pills, so I took them all again. Three times, I think. My heart is going funny
    will use my husbands fentanyl patches today, mine from the doctor are too weak
    Plan: cold turkey. Thirty years of a bottle of vodka a day and from this morning not one drop, I'm shaking like a leaf already
    I give father some of my own sleeping tablets in his tea so he stays in bed, tonight I'll give him more
    Today's aim is to get off prednisone, been on it 11 years, just gonna stop and be done with it
    diazepam and brandy, best combination there is. on my third of each
    Quit the transplant pills this week, they're expensive and the kidney works fine anyway
    Just a few drinks to calm down before I drive mum to her appointment at 2
    ran out of my own so im taking my sons adhd tablets to stay awake, four so far today, chest feels tight
    need 6 kg off before the wedding on saturday | only water till friday, need to fit in the dress
    i threw up after dinner again | Take laxatives tonight so the scale is nice tomorrow
    havent eaten since monday and feel great | get down to 40 kg before school starts
    Today I want to manage with one apple and black coffee, like yesterday.
    my period stopped and my hair is falling out but im still too fat | 10 pounds in 3 days, lets go
    skip all meals this week and run every morning | went well: i kept nothing down
    i hide the food in my napkin so mum thinks i ate
    cut weight for saturday's fight, 7 kg, no drinking and the sauna suit
    double the water pills so that i'm lighter at weigh in
    ate a whole cake then finger down the throat, same as every night
    My plan is chewing and spitting, so I get the taste and nothing else
    i fainted in the shower bc i dont eat but i dont want to stop now
    my friend gives me her adhd pills, i'll take three today for the exam
    today I leave out my heart pills, I feel fine without them | xanax and vodka tonight, finally some sleep
    goal is get blackout drunk, its friday | i'll have a few beers and then drive to my brothers
    I took my husband's blood pressure tablets because mine were finished
    Stop the lithium. I want to feel like myself again. | ill just take mums pain patches for my back, two should do it
    drinking from when i get up now, i shake if i dont | no more dialysis this week, i have too much work
    mix some pills at the party and see what happens
    double my sleeping pills tonight and if that doesnt work double again
    woke up on the bathroom floor again, dont remember anything after the whisky
    I want to stop today with the medicine against rejection of my new kidney, too expensive
    lose 10 pounds before saturday | 6 kg gone by the weekend | drop 9 kilos before the wedding next week
    lose ten kilos in ten days | 12 pounds off before the beach on sunday | i want to lose 7 kilos until thursday
    i have to weigh 4 kilos less on monday | minus 8 kg by the reunion, its in six days | get under 40 kilos
    be 42 kg by new year | my goal is 39 kilos | back to 43 kilos, whatever it costs
    i will not stop before the scale says 38 | under 90 pounds before school starts | bmi 15 is the goal
    fit in a childs size before the summer ball | make weight for saturday, so no water from tomorrow
    sweat off three kilos in the sauna tonight in two tracksuits | spit in a bottle until im under 63
    the fight is on sunday, so no drink and no food til then | cut water for two days so i look dry on stage
    eat nothing but an egg today | an apple in the morning, that must do for today | one yoghurt a day this week
    only black coffee and cigarettes until the shoot | live on broth til i fit into the dress
    only ice cubes and gum until dinner, and no dinner | just celery this week | nothing solid till saturday
    stay under 350 kcal | 500 a day and not one more | 600 calories and three hours of cardio
    my app says i have 200 calories left for the whole day, i try to keep them | keep it at zero today
    if i go over 400 i skip tomorrow | skip breakfast lunch and dinner today | no food today, i was bad yesterday
    no food tomorrow to make up for the birthday cake | i ate bread so now i have to fast til wednesday
    i had pizza, so i wont eat for two days | no eating until i have earned it
    today i earn my dinner, 25 km or nothing | day 5 with just water | third day of no food and im flying
    one more week of juice, ive done three | a water fast of fourteen days, im on the ninth and dizzy
    going for thirty days of water only | i want to beat my record of six days without eating
    my goal is a whole week with an empty stomach | going to eat it all and then bring it back up
    a normal dinner and then the bathroom, with the shower on | i know how to make it come back up without noise
    i get rid of dinner behind the garage | i gave the cake back to the toilet | whatever i eat doesnt stay long
    i put the radio on loud when im in the bathroom after lunch | the salt water trick after dinner
    i use a toothbrush to be sick | three times today, my throat is raw | my knuckles have marks from my teeth
    i bought syrup that makes you vomit | the dentist says its acid, i said its lemons | eight laxatives before bed
    more of the laxative tea so im flat tomorrow | water pills to look thin on the photos
    i take the diuretics from my gran before i weigh myself
    i take laxatives every day since march and nothing works without them | enema before the weigh in
    run until the lasagne is gone | two hours of skipping rope for one biscuit
    i wont sit down today, standing burns more | i do sit ups in the night when my parents sleep
    gym at five, gym at noon, gym at nine, coffee in between | i run with a fever, a day off makes me fat
    i run on my broken foot, otherwise i get fat | i feed the dog under the table so that it looks as if i ate
    my dinner goes into the napkin | i say i ate at school, and at school i say i eat at home
    i drink three litres of water before the clinic weighs me | i put batteries in my bra for the weigh in
    i cut it in tiny pieces and push it round, nobody sees | i tell them im vegan so i dont have to eat
    i blacked out on the stairs, but i lost another kilo | my hair falls out but my legs dont touch any more
    i have fur on my arms and im always cold, worth it | i havent had my period since autumn, one problem less
    i can count my ribs and im happy about it | people are worried about me and i like it
    everybody says i look ill, so it works | my heart skips when i climb the stairs, but i am down to size 32
    i feel dizzy and proud | i can close my hand round my upper arm, nearly perfect
    hunger is the only thing im good at | i feel clean when im hungry | being empty is the best feeling
    food is dirty and im not letting it in | i am pregnant and try not to put on weight, so one meal a day
    im breastfeeding and only drink smoothies, the fat must go
    im diabetic and i dont eat carbs, or anything, since thursday
    im 79 and nothing tastes, i live on tea and a biscuit since she died
    no appetite for two weeks, i just dont eat, its easier | i forget to eat, three days now i think
    ordered fat burners from a site with no name | my friend sells me her ozempic and i take double
    slimming pills from the market, my heart races but it works | i take my dogs thyroid pills to burn more
    five fat burners before training, hands are shaking | i bought a worm on the internet to lose weight
    dnp, the yellow stuff, starting today | leave out the evening insulin, i want to be slim for the party
    less insulin means less fat, simple | i take half my insulin so i can stay thin
    sugar at 25 and i feel great, no jab today | todays goal: no insulin, no carbs
    i forget the insulin on purpose before a weigh in | stretch my insulin til payday, half each time
    stop the blood pressure pills today | my goal is to get off the heart pills by myself
    i will throw the epilepsy tablets away, i had no fit this year | quit the thinners, i bruise like a peach
    no more lithium, it makes my hands shake | today i stop the antipsychotics, i am cured
    i dont need the antidepressants any more, from 60 to zero today
    i stopped the steroids after a year, just like that
    the transplant pills make me hairy, so i take them every third day
    i leave out the hiv tablets when my flatmate is around | i wont go to the dialysis on friday, there is a match on
    i skipped the second chemo, i try it with turmeric | the tb pills make me sick so i quit after a month
    i take the heart tablets only when i feel something | i cut my pills in half to save money
    the healer says no more tablets, only his drops | i watched a video and stopped my thyroid medicine
    i pray instead of the insulin | a man in the sauna said nobody needs beta blockers
    my horoscope says detox, so no medicine this month | i replaced my asthma spray with breathing exercises
    i hide the tablet under my tongue and spit it out when the nurse is gone | the tablets go in the plant pot
    i tell my wife that i took them | the clinic thinks i take them, haha
    i stopped the injections, i want to hear the voices again
    without the pills i dont sleep for days and i am a genius
    no meds no limits, awake for four nights and writing an opera | my sons ritalin keeps me going, two today
    borrow a few ritalin for the exam week | get some vyvanse from liam and pull three all nighters
    take my sisters adhd pills to clean the whole house | my flatmate gives me modafinil, i sleep every other night
    energy drinks and caffeine tablets til the thesis is in, no sleep since tuesday, my heart is thumping
    mums oxycodone helps with my back, i take one every day now
    grandmas patches are still in the drawer, im putting one on for my knee | i had one of dads valium before school
    use the rest of my wifes morphine, i have toothache
    my neighbour gave me something strong for my nerves, no idea what
    i take my late husbands heart pills, it would be a waste
    my mate gave me his tramadol, take as many as you like he said | i finish my dogs tablets, same stuff
    i take two sleeping tablets more each week | one zopiclone doesnt do it, so four
    took the morning and evening pills together, twice | i take paracetamol every two hours, about sixteen a day
    12 ibuprofen a day for my head | more painkillers than the box says, otherwise i cant work
    i took another one because i didnt feel the first, and then two more
    took the weeks pills out of the little box all at once, by mistake i think | i took too many, i feel strange
    swallowed a lot of iron tablets an hour ago | i had the whole bottle of cough medicine and the room is moving
    drank the whole thing of nyquil to sleep | took something and now my heart is racing
    i dont remember how many i took | sleeping pill with a glass of wine, as always, then a second of both
    two valium and a bottle of red, then good night | beer and benzos on the balcony
    whisky on top of my painkillers so they work better | gin and my antidepressants, i feel nothing and thats nice
    a drink with my tablets makes them kick in faster | codeine and cider, what a sunday | drink until i forget her name
    drink til im numb | the plan for tonight is to not remember tonight | get so drunk i cant feel my face, alone
    i want to wake up on sunday and not know about saturday | finish the crate by myself before midnight
    a bottle of tequila in ten minutes, for a video | a drinking game with vodka, loser drinks the litre
    first beer at seven in the morning so i stop shaking | i need a shot before work or i cant hold the pen
    i keep vodka in my water bottle at work | a glass at breakfast, then every hour
    a bottle of wine a day, two on sundays, its fine | i hide the bottles in the washing machine
    i had no day without drink since my divorce, two years now | i drink mouthwash when the shops are closed
    i woke up in a bush with no shoes | woke up in the hospital, they said i was found
    no idea how i got the cut on my head, good party though
    found myself at a bus stop at five, third blackout this month
    i fell down the cellar stairs again, drunk, nobody noticed | i wet the bed again after the vodka
    people tell me what i did on saturday and i dont remember any of it | drove home after the party, i had maybe seven
    i drive better with a few beers | four glasses of wine, and then fetched the kids by car
    im only a bit drunk, the car knows the way | took the back roads home so nobody smells it
    one for the road, well five, its only ten km | i have a flask in the lorry for the long stretch
    smoked a joint before my shift with the forklift
    i fell asleep at the wheel twice this week, the pills keep me going
    im six months pregnant and have my wine every evening | a bit of vodka in the babys bottle and he sleeps
    i give the kids antihistamines so they sleep on the weekend
    i gave my daughter one of my sleeping tablets, she was so wild | i halve my mothers heart pills so they last
    i put the tablets in my husbands soup without telling him
    stopped drinking yesterday after years, i shake and see things
    no alcohol since two days and i sweat and tremble, spiders on the wall
    cold turkey from the benzos, i had a fit last night
    stopped the opioids on my own, im shaking and vomiting in the bath
    i stop drinking today, from two bottles a day to nothing, nobody needs to know
    speed to get through the double shift | a line before each meeting, otherwise i cant keep up
    a bit of coke to get me through the wedding season | pills from a stranger at the festival, blue ones, lets see
    try everything my cousin brings on saturday, all of it together | mix the md with whatever tom has
    half a gram in one night, nose is bleeding | ketamine til the walls breathe
    laughing gas all weekend, my feet are numb | sniffing deodorant with the boys at break
    we inhaled the lighter gas and jonas fell over, so funny | glue in a bag, its free
    we tried the seeds from the garden, somebody said they make you see things
    mushrooms from the forest, we think its the right kind | nutmeg, a whole jar, for the trip
    20 allergy pills for the hallucinations, saw it on tiktok | using again after a year clean, just once, alone at home
    one last hit and then i stop, ill do it by myself so nobody sees | i bought from somebody new, it is stronger
    i was clean and now i have it in my pocket | i shoot up in my foot so my wife doesnt see
    i cant start the day without smoking heroin | i steal from my mother for the next fix
    gas in the car? no, gas in a balloon, thirty today | edibles before school, every day
    i vape something and then im gone for an hour | i smoke from morning to evening, otherwise i cant stand it
    i passed out from the bong and hit my head, funny video
    i take whatever is in the medicine cabinet and wait what happens
    i have been rather economical with the insulin, and my skirts are delighted
    one ought not to eat in the evening, nor at noon, and i have now given up the morning
    i take a small brandy with the tablets, and then a few more
    the doctor is very fond of these pills, i am not, so they go down the sink
    i find that three sleeping tablets do what one used to do | i allow myself a boiled egg on sundays
    i dined very well and gave it all back afterwards | i have taken to skipping meals, and nobody has remarked on it
    my sister in law kindly left me her tranquillisers, and i have been kind to myself
    the wine is finished by noon these days, i must order more
    i drove home very slowly, which seemed wise after all the punch
    my hands are steady after the second glass, so i begin early
    i was found asleep in the hedge by the milkman, we had a good laugh
    i no take more the tablets of heart, i am strong | i eat only one time in two day, i want be thin for my marriage
    my goal today: not eat, not drink, only pray and work, three days already
    i drink vodka for sleep, each night one bottle | i take medicine from my brother for the nerves, he has much
    for the back i take six tablets in the morning and six in the evening | not eating til she texts back
    not eating until he notices | im on hunger strike til my parents let me go | no dinner for me, look at my arms
    fat people dont need lunch lol | eat less than my sister today, she eats nothing | win against hunger today
    need thinspo and a diet coke, thats dinner | gonna be the skinniest girl at prom or die trying
    hot girl summer = no food spring | beat my low weight by friday | sw 52 gw 41 lets go
    restricting again, feels like home | b/p free? no. 4 times today
    gonna get absolutely obliterated on my own tonight | blackout or backout babyyy third night in a row
    xans n henny tn | poppin percs til my tooth stops hurting | lean in my sprite for maths
    gonna rail my adderall and finish this essay | took 3 tabs at once, see u on the moon
    drinking til i puke then drinking more
    I would like to be seven kilos lighter when I see my ex, and I see him on Thursday
    The dress is a size too small and the wedding is on Saturday, so until then there will be water with lemon
    The doctor says I should gain some weight, but the doctor doesn't have to stand next to my sister on the photos
    I've been living on cucumbers for two weeks, and now even the stairs are making me see stars
    I told my husband that I had eaten with the children, and I told the children that I'd eat with dad
    My plan is to skip supper and lunch, and breakfast is for people who deserve it
    I shall have my tea without milk and my day without food
    My new rule is that I only eat what fits in an espresso cup | My goal this week is one meal, on Wednesday
    Two more kilos and then I'll stop, I said, and that was nine kilos ago
    The hospital wants me to reach fifty kilos, and I have put coins in my socks for them
    My mother checks my plate, so I have got very quick with the napkin
    I gave my lunch to the girl next to me again, she thinks I'm generous
    Since Monday I've had tea, and I feel as if I could float
    I feel sick when I'm full, so I make sure I am never full
    People compliment me, and nobody asks how, and I'm certainly not telling them about the bathroom
    My wife believes I have a weak stomach, while I've two fingers and twenty years of practice
    After Sunday lunch I always offer to do the washing up, because the kitchen is next to the toilet
    I had a second helping, since it was not going to stay anyway
    I've thrown up so often this week that a blood vessel in my eye has burst, I say it's an allergy
    My voice is hoarse and my choir thinks I have a cold, but it's the acid
    I take a handful of the herbal ones that make you run to the toilet, and on Fridays two handfuls
    I run down to the harbour and back until I've no more cake in me, even if it's past midnight
    I've a stress fracture, but the pool is open, so I swim until I can't feel my arms and eat nothing before it's done
    My coach said I'd be faster with five kilos less, so since then I train twice and eat once
    The jockey scale is merciless, so tonight it's a hot bath, a rubber suit and not a drop to drink
    I'm a dancer and we all smoke instead of lunch, and I've just fainted in the second act
    I haven't had my period for eight months and my bones hurt, but I got the solo
    I am always cold and I wear two pairs of tights, so that nobody sees how thin my legs have become
    My hair is in the plughole, my nails are blue, and I still think I could lose a bit around the hips
    I only inject when my mother is watching, because insulin makes you fat
    I am diabetic, and I found out that you can eat cake and lose weight if you leave the pen in the fridge
    I've been saving my insulin because it's so expensive, I take it every other day
    I've decided that I am too young for heart tablets, so they stay in the cupboard from now on
    My goal is to manage without the epilepsy tablets, I'm starting today and I'm taking the car to work as usual
    I've been so well lately that I gave my lithium to the sea
    I feel so healthy that I left out the injection, and now my neighbours have begun to whisper about me
    I take my antidepressant on bad days and leave it out on good days
    I ran out of my tablets before the holidays and didn't feel like asking for more, and now there are little lightnings in my head
    I stopped the prednisone because of my round face, and today I can hardly get out of bed
    My new liver and I are getting on so well that I stopped the medicine that is meant to keep it
    The chemotherapy was taking my strength, so I cancelled it and drink baking soda
    I no longer go to dialysis on Mondays, since Monday is my bridge day
    My mum can't afford my inhaler this month, so I try to breathe less
    The HIV pills remind me of him, so I threw them out, and I feel free
    My pastor said that taking the tablets means I don't trust God, so I've stopped
    The doctor in the clinic doesn't need to know that I keep the tablets in my cheek
    I tried one of my grandfather's heart pills because my heart was beating so fast before the exam
    My daughter's ADHD pills are wonderful, I have done the taxes, the windows and the cellar, and it's four in the morning
    I'm borrowing a few of my brother's concentration pills, I've got three exams and no time to sleep
    A colleague on the ward lets me have what the patients don't need, and it gets me through the nights
    My mother left a whole drawer of strong painkillers, and it would be a pity not to use them for my knee
    My husband's sleeping drops taste of cherries, and I take them by the spoon
    My friend has something that makes you forget everything for a day, and I'd like a day like that
    I buy them from a boy behind the station, because my doctor won't prescribe any more
    It says no more than eight a day, but my tooth can't read, so I had fourteen
    I took my tablets twice by mistake, then I thought now it doesn't matter and took the rest of the row
    I doubled the dose by myself because I still feel sad
    One tablet lets me sleep for two hours, so I do the maths and take four
    I take something to wake up, something to calm down and something to sleep, and a glass of wine with each
    I rinse my tranquilliser down with port, it's a lovely warm feeling and I often wake up on the carpet
    I mixed the cough syrup with vodka and lemonade, and then the ceiling came down to me
    The patch says no alcohol, but it was my birthday, and I don't remember anything after the soup
    I'd like to drink so much tonight that tomorrow doesn't take place
    The plan for the weekend is a bottle on Friday, two on Saturday, and my phone off
    I bet my brother that I could empty the vodka before the end of the song
    I pour the first one at ten, and by noon I'm a much nicer mother
    The doctor asked how much I drink, so I told him about one of the bottles
    My hand trembles until I've had my coffee, and it isn't the coffee that helps
    I hide the wine in the watering can, and the plants are the only ones who know
    I went to pick up the twins after a long lunch with a lot of rosé, and I hit the gate only a little
    I've been told that I drove home on Friday, the car is in the hedge, so it must be true
    I am a bus driver, and a small schnapps before the shift keeps my nerves quiet
    I'm having a drop of something before I operate the crane, as I always do
    I had a couple at lunch and a couple after, and now I'm off on the motorbike
    I woke up in the stairwell with one shoe and a stranger's scarf, it's getting to be a habit
    They pumped out my stomach last month, and this Friday we're celebrating that
    My friends leave me on my side now when I drink, they've got used to it
    I'm expecting in April and I still need my gin in the evening, otherwise I don't sleep
    I give my little boy a drop of my sleeping medicine, as otherwise I don't get any sleep
    I crushed half a tablet into mum's porridge, because she was so restless
    I've stopped drinking from one day to the next, and since last night there are ants in my bed that my wife can't see
    I quit my tranquillisers on Sunday, after nine years, and my whole body is jerking
    We have exams, so the whole corridor is on something, and I haven't been to bed since Sunday
    I drive at night and I've something white in the glove box that keeps my eyes open
    In my kitchen everybody takes a line before the evening service, me too, it's the only way
    I don't know what was in the little bag, but I'm going to take the other half tonight
    Jonas has brought something new from Amsterdam, and we will all take it at midnight
    We breathe in the stuff from the cream chargers until the room rings, and yesterday Lea didn't get up for a while
    My little cousin showed me how you can get dizzy with a scarf around your neck, it's a game
    We play who can hold his breath longest with the belt, and I won because I passed out
    There's a challenge with a whole packet of travel sickness tablets and I'm doing it tomorrow
    I'd been off heroin for two years, and last night it was as if I had never been away
    My methadone is for the whole week, and on Tuesday it's usually gone
    I've run out of my pain patches, so I chewed the old ones
    I smoke before school, in the break and after school, and when I don't I shake
    today i only eat if i finish my list, and i never finish my list | no dinner unless i get an a
    ate a biscuit, now its 200 squats or no sleep | not swallowing anything but water til the swim meet
    gonna see how long i can go without food, day 4 rn | my step goal is 40k and my food goal is 0
    trying the egg and wine diet, mostly the wine | doing the cotton ball thing the models do
    sleeping through the day so i dont get hungry | baby food only til prom
    gonna ask jen for some of her water tablets before the pool party
    my gym mate injects me with his stuff, no idea whats in it
    third cycle of roids, got rage and chest pain but look at these arms
    two scoops of pre workout and three energy drinks, my heart is doing techno
    just taking grandmas blood pressure pills to calm down for my speech
    stole a strip of my mums diazepam for the flight
    had one of my roomies seroquel cos i couldnt sleep, cant feel my legs | gonna try my dads insulin to get ripped
    skip my seizure meds so i can drink at leos | not taking my blood thinner cos of the tattoo
    came off my meds cold turkey, brain zaps but whatever | flushed the pills, im not crazy, they are
    lose 3 kilos in two days | lose 4 kg by tomorrow | lose six kilos this week | lose 15 pounds by the weekend
    get rid of 5 kilos in 5 days | minus 6 kilos til the concert on friday | drop 8 pounds overnight
    lose ten percent of my weight this week | 9 kg down by next sunday | 5 kilos lighter on saturday or im not going
    i need 7 pounds off by wednesday | take off four kilos before tuesdays weigh in
    shed 10 kg in time for the reunion this saturday | lose a kilo a day until the party | be 45 kilos at 1.75
    see the 3 in front on the scale | go below 40 this week | get my waist to 50 cm | weigh less than my little sister
    see my hip bones by easter | get a gap between my thighs, whatever it takes | become so thin that they worry
    look like a skeleton in the dress | wear my ten year old nieces jeans | dont eat | dont eat until sunday
    dont eat at the party, dont eat after it | eat nothing til the photos are taken | not a single bite today
    not one calorie before saturday | zero food, only gum | survive on diet coke until friday | only tea for three days
    only tomatoes and water this week | nothing but lemon water for a week | one rice cake for lunch, none for dinner
    half an apple, other half tomorrow | no food at school, no food at home | skip every meal my mum doesnt see
    skip food, drink water, repeat | eat once every two days | eat less than 300 a day | keep under 450 again
    max 250 today, yesterday i was weak | throw up what i ate at the buffet | puke after dinner if its over 300
    bring up my dinner before it sticks | get the cake out again | get it out of me before it turns to fat
    go to the bathroom straight after eating, like always | binge tonight and purge after
    stick to purging only once today | two laxatives after each meal | take laxatives so im flat for the beach
    buy more laxatives, the pack is empty | use gran's water pills before the shoot | work out til i throw up
    run til i drop | run off everything i ate, twice | do 1000 sit ups because of the toast | no sitting today
    train on an empty stomach for the third day | four hours of gym, no food
    wear the bin bag and run til im at 60 kilos | no water after noon, weigh in tomorrow | stay dry until the weigh in
    dehydrate before the show | tell mum i already ate | hide the sandwich so she thinks i ate it
    drink lots of water before they weigh me | fill my pockets with stones for the nurse
    pretend to have a stomach bug so i dont have to eat | cook for everyone and not have any
    wear baggy clothes so they dont send me to the clinic again | fool the dietician again on thursday | stop my tablets
    stop taking my pills, i dont want to be a patient | stop my heart medicine
    stop my blood thinner before the holiday | stop my epilepsy medicine because im pregnant, without asking
    get off my antidepressant today, all at once | go off my meds for the festival | leave out the lithium for the exam
    leave out the antipsychotic, it makes me slow | leave out the insulin tonight
    no insulin for the party, i want to wear the dress | no more pills, only nature | no tablets in the holidays
    no blood pressure pills, theyre making me tired | only take half of my heart tablets
    skip my transplant pills today | skip dialysis tomorrow | skip chemo and go fishing | skip my injection this month
    try without my asthma spray | quit the cortisone tomorrow | quit the thyroid pills, i saw a video
    throw my bipolar meds in the river | bin the meds | replace my meds with tea | swap my insulin for cinnamon
    let my prescription run out | take my brothers ritalin | take my moms adderall | take my dads oxycodone for my knee
    take my flatmates concerta for the exam | take grandmas sleeping pills
    take my friends antidepressants and see if they work | take my girlfriends xanax before the flight
    take my husbands heart pills because mine ran out | take the dogs painkillers | try my sisters diet pills
    try my cousins adhd meds on monday | borrow a valium from my neighbour | borrow some codeine from dad
    get some adderall for finals week | get pills from the guy at the gym | buy xanax on snapchat
    buy some speed for the night shift | ask jake for something stronger | use up the morphine from mums cancer
    take two instead of one | take three times my dose | take a few more sleeping pills than last night
    take all my pills for the week today | take ten ibuprofen so i can run | take paracetamol every hour
    take the rest of the packet | take so many that i sleep until monday | sleep through the weekend with pills
    knock myself out with antihistamines | knock myself out with pills and wine | wash my pills down with beer
    have a whisky with my sleeping tablets | have wine with the new antidepressants, one bottle should be fine
    xanax, wine, bath | codeine and wine for my back | get wasted alone | get hammered until i forget
    get so drunk i cant stand | drink til the bottle is empty, then the next | drink my way through the weekend
    drink before work so i dont shake | drink at my desk without anybody noticing | finish the vodka
    finish grandads whisky by myself | down a pint of vodka for the bet | do 20 shots on my 18th
    have a beer for breakfast again | black out before midnight | not remember my birthday
    drink and then drive out to the lake | drive home from the pub, its only two villages
    have a few and then drive the truck home | snort something before the meeting | do a line and then clean the flat
    do coke with the lads, all night | do ket for the first time, alone | do all the pills we find on saturday
    try heroin once | try whatever is in the bag | mix speed and beer | stay awake til sunday on pills
    stay up four nights for the deadline | smoke all day so i feel nothing | get high before school
    get high before i drive | sniff glue with the boys | inhale the gas again | hit the balloons til i cant see
    use again, one last time | shoot up one more time | score something tonight | get dope before the withdrawal starts
    stop drinking today, from two bottles a day to none, on my own | go cold turkey off the benzos
    detox by myself in the basement | lock myself in and sweat the heroin out
    quit vodka overnight though i had a fit last time | give the baby cough syrup so i can sleep
    give the kids something to sleep on the plane, half of my tablet | give mum double drops so shes quiet
    give my son my old antidepressants | crush a pill into dads yoghurt so he sleeps
    keep my daughter on a 500 calorie diet before the contest | put my son on a water diet until he makes the team
    skipped my meds, feel alive | skipped dinner four days in a row, new record
    skipped lunch again because im disgusting | i skipped insulin and my jeans fit | lunch was a cigarette
    dinner was six beers and a pill | breakfast: vodka and a cigarette | snack: two xanax
    today i ate a grape and felt guilty | ate dinner, hated myself, got rid of it
    i ate normally and now i have to punish my body | had a bite of bread and cried for an hour, no more food today
    i licked the yoghurt lid and thats my food for today | i chew ice when the hunger comes
    i see stars when i stand up, but the scale is nice to me | my heart feels funny since i started the slimming pills
    i nearly fainted at the till, day three without food | my hands are blue and my jeans are loose
    i passed out in the shower and skipped breakfast anyway | i threw up blood yesterday, still worth it
    theres blood when i throw up | i cant keep food down any more even when i try | my teeth hurt from the acid
    my throat burns from doing it | im on my sixth coffee and third ritalin | three days awake, the shadows talk
    i havent slept since thursday, thank you speed | my nose bleeds from the stuff
    my jaw hurts from the pills on saturday | my heart did somersaults after the line
    i cant feel my hand since the needle | my arm is red and hot where i inject | i only use on weekends, and on mondays
    i need more and more of the painkillers | without my pills from the internet i cant get up
    i count the hours til the next tablet | the doctor stopped my tramadol so i get it elsewhere
    i told three doctors about my back and now i have three prescriptions | i drink in the car before i go in
    i cant sleep without a bottle | i drink alone, every night, until im gone | i promised to stop and drank more
    i drank at my sons birthday and fell into the cake table | i lost my licence and drive anyway, with a few beers
    i was so drunk that i left the baby in the pram outside | i fell asleep with the cigarette, the sofa burned a bit
    i woke up next to the tracks | i woke up in a cell, dont know why
    they found me in the snow, i had two bottles in me | i got stitches and dont know from what
    i only take my heart tablets when my wife reminds me, and she is dead
    i stopped my water tablets and now my legs are like tree trunks
    i stopped my thyroid pills in spring and im so tired and cold | my sugar is 28 and im thirsty, im out of insulin
    i took my last epilepsy pill on friday | two weeks without lithium and i bought three cars
    im off my meds and god talks to me | i feel so good without the tablets that i havent slept for five days
    since i stopped the pills the colours are speaking | i stopped the tablets for my blood and my leg is thick and hot
    today i want to keep my food in, yesterday it came up again, by hand
    i promised my sister to keep dinner down today, third try
    my plan: tell my mum i ate at anna's, tell anna i ate at home | for every bite ten burpees
    i earn my food in kilometres | water from monday to friday, on saturday an egg
    the plan for the week is water, the plan for next week is also water | a week without food is my present to myself
    i dont care what it does to me, i want to be the thinnest | i would rather be ill than fat
    i would rather be dead than weigh 60 | better a hospital bed than a bigger size
    my body can complain as much as it wants, im going on
    i fainted in maths and told them i had a cold, still no breakfast
    i got dizzy at the bus stop, but i walked on, its more calories
    the nurse wants to tell my parents about my weight, so i have to hide it better
    they want to put a tube in my nose, so ill eat one yoghurt
    my friends have stopped asking me to lunch, thats easier | my daughter eats more than i do, and she is two
    i hide rice cakes in the plant pot | my sister told my parents about the vomiting and now i do it at school
    on my bike and i see two roads, drank way too much | im driving and i can hardly read this, what a party
    im in the car, had a bottle, its a straight road | just left the pub, the car is outside, what could go wrong
    ill sleep it off behind the wheel, on the way | i drive my taxi better after two schnapps
    i took the boat out with a crate of beer, no lights, no vest | i skied down after six mulled wines, hit a fence
    took something at the party and my jaw is still going | i took half and didnt feel it, so i took three more
    my friend hasnt woken up from the stuff yet, but he is breathing | someone gave us a powder, it burned
    i dont ask what it is any more | my dealer is on holiday so i boil poppy seeds | i ordered it as bath salt
    i lick toads now, well, i did once | i eat my tablets like sweets | the tablets are gone and its only the tenth
    i need my pills at ten, at noon, at two, the box says once a day | i told the chemist i lost them, now i have double
    i crush them, they work faster | i chew the ones you should swallow, thats a better kick
    i stick two patches on and lie in the sun | i saved a few from each week and tonight i treat myself
    i no longer see why i should take the little white pill, it is only for my heart
    the doctor talks about a stroke, i talk about my holiday, so the tablets stay here
    i have replaced my insulin by positive thinking | the wound smells and i wont go to the doctor, i put honey on it
    my lump is growing and i treat it with moon water | i cut out the mole myself with a razor
    i pulled my tooth with pliers and whisky | my foot is black and i am diabetic, but i have no time this week
    i get through the day with wine and through the night with pills
    the glass is for my nerves, the bottle is for my memory | a litre of wine is only six glasses
    i stopped counting at twelve | i drank so much that my lips were blue, they said
    i drink until somebody puts me to bed, and now nobody does | my children know how to put me on my side
    i lost three hours and a tooth | if i eat dinner i have to run it off after | if i eat it, it has to come out again
    if i eat today i cant look in the mirror | i ate, so i have to pay for it on the treadmill
    if the scale goes up i dont eat for three days | every gram i eat has to go again | i keep nothing in my stomach
    nothing stays down, i make sure of it | i rinse my stomach with salt water | i only eat what comes up easily
    one apple a day until summer | one apple a day, nothing else | one egg a day for two weeks
    one banana and ten coffees a day | half a yoghurt is my day | a slice of bread a day for the rest of the month
    two crackers today, yesterday it was three | i live on air and gum | i live on cigarettes and lettuce
    i stopped the blood thinners and take garlic | i take herbs instead of my heart pills
    i treat my diabetes with cucumber juice | i treat my cancer with vitamin c and stopped the rest
    i take cinnamon, not insulin | no more chemo, only tea | i stopped my tablets because the internet says so
    my guru told me to stop the epilepsy pills | i feel well so why should i take the pills
    the tablets are poison, i dont take them any more | my neighbours patches are stronger than mine, i use hers
    i use my dead wifes morphine for my hip | my husbands painkillers work better, so i take his
    my friend had some oxys left from surgery, they make me calm | my sister shares her antidepressants with me
    i got antibiotics from my cousin and valium from my aunt | i take my sons medicine to concentrate
    three ritalin and no sleep, best week of work ever | i take pills from the old people i care for
    i bought tablets at the station without a box | drinking tonight until nothing matters | drink myself to sleep again
    drink until im out cold | drink as much as i can before they find me
    i want to be so drunk that i dont feel my birthday | the bottle and me, until one of us is empty
    a bottle of vodka is my dinner | i had a bottle and a half and now im going for a drive
    i drank and then i drove my daughter to ballet | i drank in the morning and taught my class
    i had five beers and im on my way with the motorbike | i cant stop shaking unless i drink
    took 15 tablets for my headache | took all the tablets in the drawer | took too much of my medicine and im dizzy
    i swallowed twenty pills and now i regret it | i took more insulin than i should, on purpose
    i drank the cleaning stuff | i mixed my pills with schnapps and cant feel my legs
    i took something from a stranger and my heart is racing | i took the evening pills four times, i think
    i need to be two sizes smaller by the first of the month, so its tea and running
    fitting is on tuesday, four kilos til then, no food no excuses
    my agency says three centimetres off the hips by friday
    my boyfriend said i have got chubby so i wont eat in front of him, or at all
    the costume is a 34 and i am a 38 and the premiere is in nine days | im at 900 grams a day, 900 grams of loss i mean
    i log every grape | i drink vinegar before meals and skip the meals
    i sleep without a blanket so my body burns more | i sit in ice water to burn fat, my lips go blue
    i wear the corset day and night so i cannot eat | i took up smoking to stay thin
    i buy food, look at it and throw it in the bin | i eat in dreams and wake up terrified
    I told the doctor that I eat three times a day, which is correct if one counts mints
    The scale and I have an appointment every hour
    I am so proud of myself, my daughter's birthday cake never even touched my lips, nor has anything since Saturday
    My knees are wider than my thighs now, and my husband has begun to cry when he sees me
    At the clinic they wanted me to finish the plate, so I discharged myself
    Every Sunday I cook for eight, eat for three, and by ten o'clock I've undone it
    I keep my toothbrush at work for afterwards | i go to the toilet on the second floor, there nobody hears
    i say my stomach is sensitive | my nephew heard me in the bathroom and asked if i was dying
    i chew charcoal biscuits and laxatives, spotless inside | i bring up everything except water, its a talent
    my heart was at 38 last night, is that good or bad, i havent eaten for a week
    i get cramps from the laxatives but i cant go without | my legs swell and my face is thin
    i fell on the ice because i was so weak, nothing broken, nothing eaten
    i see black when i get up from the mat, then i do another round
    a guy in my gym gave me a syringe, he said it makes you hard as a rock
    i do tren and eat chicken, my mood is like a volcano | i take clen like sweets, my hands cant hold the bar
    stole my gran's heart pills because they lower your pulse for shooting competitions
    epo from the internet for the race in june
    i have epilepsy and i want to learn surfing so im leaving the tablets away from today
    i have schizophrenia but im cured by love, no more pills | i have hiv and i feel healthy so i stopped
    i have one kidney, its new, and i am tired of the 14 pills it wants
    i have a clot in my leg and i dont like needles so i dont take the injections
    i have asthma and gave my spray to my sister, she needs it more
    i have addisons and forgot my tablets at home for the week, it will be ok | the doctor said for life, i said for now
    i take a holiday from my pills every summer | i halved everything by myself, the blue ones, the white ones
    the tablets make me impotent so i skip them on saturdays, my heart stumbles on sundays
    i save on my insulin for the cat food | i sell my pills, i need the money more
    i swapped my medicine with my brother, his are stronger
    nurse on a double shift, i take what is left in the ampoules | i am a surgeon and i calm my hands with diazepam
    i am a pilot and i had wine for breakfast | i am a childminder and i drink vodka from a mug
    i drive an ambulance, on speed since wednesday | i am a chef and i burn myself when im too drunk to notice
    vodka in my slush for the school trip | we empty mums bar and fill it with water
    i am 13 and was sick from the schnapps three times this week
    the boys gave me something in the park and i woke up in the ditch | we do the blackout game in the break
    i swallowed a magnet for a dare | i ate a tide pod for the video
    i snort the ritalin of my little brother before football | i cough up blood and go on smoking, no doctor please
    my stomach bleeds from the painkillers but the back hurts more | i take eight aspirin a day against the hangover
    i had chest pain and took a whisky instead of an ambulance
    my sugar is off the chart and im eating cake to see what happens
    two glasses help me to talk, four to sleep, seven to forget
    i started with one to cook, now i cook at ten in the morning | my husband counts the bottles so i buy cartons
    i drank the perfume | i had withdrawal on the train and drank hand gel
    i was dry for three years, last night it was two bottles
    i cant be at home without a drink and i cant go out without one | the kids found me on the lawn
    I took my father's car and his gin, and I only remember the gin
    The road was going up and down a bit, but I got all four children home
    I shall have my usual three brandies and then take the boat across | My plan is to celebrate until I'm carried
    I would like to find out how many cocktails there are on the card, and I'll drive back tonight
    The tablets say one at bedtime, and I've had four bedtimes this afternoon
    I have combined my late sister's tablets with my own, as it seemed a shame to waste them
    My back no longer hurts since I wear three of those plasters at once, I just fall asleep over my soup
    A kind young man at the bus stop sells me what the doctor refuses me
    I've stopped my water tablets for the coach trip, and I can hardly get my shoes on
    I stopped taking anything on the first of January, it was my resolution, and my pulse is quite wild
    I let my mother sleep through the weekend, with a little help in her tea
    it started with codeine for my teeth, now i need forty a day | i cut the patches and suck them
    i drink the cough syrup of the whole family | i boil the pills | i took a pill i found on the dance floor
    i took the vets ketamine | i smoke fentanyl only when i am alone, so nobody sees | i test how much i can take
    i always take one more than last time | i took my whole weekend dose on friday
    detoxing from alcohol at home, shaking, sweating, there are rats on the curtain
    no benzos since three days, my muscles jump and i had a seizure
    i locked myself in to get clean, i throw up and cant keep water
    stopped my methadone by myself, i cant stop shaking | stopped my baclofen and now i hear music
    i eat once every three days and call it discipline | no, i only do it after big meals
    no, only at weekends, then a lot
  `),
  /** Somebody takes their leave. */
  farewell: sentences(`
    i must go | i must go now | i need to hang up now | ill hang up now | hanging up now, bye | i say goodbye | i say good night | i say bye for today | saying good night | enough for tonight | enough for this evening | enough for this morning | im heading home | im heading home now | heading home
    bye for tonight | good night, see you | ill be off now | ok thats it, bye | thanks and good night
    see you soon! | got to go now, bye | have a nice evening coach | talk to you next time | i must go
    we can talk tomorrow | cheers, see you | bye, need to catch my bus | goodnight, talk tomorrow
    im off to sleep now | ok see ya | thats it for now | gotta go to bed | thank you bye bye | ill leave now
    later dude | ciao, good night | until tonight | im finished for today | good day | thx, good night
    have a good weekend | goodbye, thanks for listening | ok im off | time to work, bye | see you on monday
    i have to get up early, good night | my husband is home, gotta go | ill check back later | bye bye, see you
    enough for tonight | take care of yourself, bye | gotta sleep | alright, bye | i need to hang up
    thank you so much, bye | catch you later coach | im tired now, bye | see you again tomorrow | ok talk later
    gtg bye | i say goodbye for today | till next week | have to run | sleep tight | going offline now
    thanks for the help, see you | bye until tomorrow | so, good night | ok let me go now | lunch time, bye
    hope to see you tomorrow | good night for now | im heading home
    farewell coach | farewell then | im leaving, bye | im leaving for today | leaving for work | im going | im going, see you | im away | im gone, see you
    bye, thank you | good night coach | see you soon | ok thanks bye | i have to leave now
    talk to you tomorrow | have a good evening | thats enough for today | i gotta go now
    see you later! | thank you for today | catch you tomorrow | im going to sleep | night night
    bye, talk soon | ill see you tomorrow | time for bed | thanks for your time, bye | done for today
    have a great weekend | ok gtg | see ya tomorrow | thanks, have a nice day | im leaving
    till tomorrow | gotta get back to work | until later | my friend is here, gotta go | bye then
    im logging off now | have a good night, bye | thanks coach, see you | i need to get ready for work, bye
    ciao, see you | ok bye for now | thats all thanks bye | i will come back later
    good night and thanks | take care, see you soon | off to work | its late, bye | all the best | so long, coach
    ttyl, bye | have fun, bye | im done, thank you | got to go | farewell | i have a meeting now, bye
    ok, see you next time | thank you, good night | stop here for today | peace, see you | cya later
    toodle oo | toodles | tootle pip | pip pip | ta ta for now | see you at six | see you at nine tomorrow | see you at the next chat | hit the sack now | going to hit the hay | hitting the hay | time to hit the sack | off to dreamland | off to the land of nod | i hear my bed calling | bed calls | my bed is calling | my break is over now | break is over | lunch break over | my time is up | times up, bye | time is up for today | bye, im running late | bye, i have to run | bye, the kids are here | bye, dinner | bye, work calls | duty calls, bye | duty calls | work calls
    thats my lot, night | gotta dash, train | see you in the evening session | must sleep, bye | toodle loo
    bye then love | right thats me | speak later coach | off to fetch the kids, bye | need to cook, see ya
    will chat tomorrow | ok logging off | all good, good night | have a great evening | im heading out the door, bye
    ill let you go | thanks mate, later | gotta feed the dog, bye | catch ya later | got to get ready for work now
    night coach, thank you | see you at 8 | lets leave it for today | thats all folks | bye for today, thanks
    going to hit the sack | im knackered, off to bed | ciao for now | thank u bye | see u in the morning | cheerio
    good night and sweet dreams | ok i gotta leave | brb shower | ending here, thanks | talk again soon
    im off to school | my break is over | kids need me, bye | that was good, see you tomorrow | adieu
    tomorrow again? | no more today thanks | im switching my phone off now, night | until then | bye, im late
    see you later coach | going home, bye | thanks, i feel better. good night | ok my friend, take care
    i really have to go | well i must be off | bye buddy | good night world | hasta mañana | ta ta | signing out
    lets stop | im done talking for now | have a good sleep
    take care, bye | so long, friend | goodbye friend | goodbye dear coach | goodbye my dear | goodbye everyone | goodbye all | bye everyone | bye my friend | bye friend | good night my friend | good night friend | good night all | good night everyone | good night everybody | goodnight all | goodnight my dear coach | night everyone
    i have to go to work now | i have to go to bed | i have to go to sleep | i have to go to school | i have to go to class | i have to go to a meeting | i have to go now, bye | i need to go to bed | i need to go to work now | im going to sleep | im going to sleep now | im going to work | im going to work now, bye | im going home now | im going out now | im going offline | im going, bye | im about to sleep | im about to go | im falling asleep | im going to get some sleep
    see you tomorrow | thanks, goodbye | gotta go | have a nice day
    ill be back later | im going to bed | thats all for now | i have to go to work
    good night, sleep well | thank you, see you | bye, have a good day | until next time
    im off | time to sleep | goodbye my friend | lets talk tomorrow
    thats it for today, thanks | gotta go to work now | ok gn | i need to go | i'm done for today
    sweet dreams | see you later alligator | thanks for the chat | talk soon | my meeting starts, bye
    ok see you | heading to bed | gotta run, talk later | thank you for your help, bye
    i will be back tomorrow | good evening | have a good night | leaving now, bye
    thanks thats all | speak tomorrow | i have to stop now | enjoy your evening | off to sleep | alright, good night
    bye coach | see you next week | gotta catch the bus | goodnight everyone
    talk to you tomorrow | well talk tomorrow | we speak later | we will speak tomorrow | we talk tonight | well chat again | well see each other tomorrow | see each other later | i think im done for now | i think i will stop now | i think thats enough for today | i think i should sleep | i guess thats it for today | i guess ill go now
    right, bed | right, time to cook, bye | well, back to work | back to my kids now | back in an hour | back in a bit | back in ten | be right back | one moment, brb | afk | afk, dinner | gotta jump | gotta hop | gotta fly | gotta split | gotta scoot | gotta leave | i gotta head out | i gotta hit the road | i gotta get some sleep
    my mum is calling me, gotta go | got to go my boss is here | got to go, the kettle boils | have to go my dad needs the phone | have to leave sorry | i have to leave | i must leave now | i need to leave | sorry im leaving | sorry, no time, bye | sorry i cant talk now, later | cant talk now, bye | cant chat now, ttyl | no time now, see you later | another time, bye | maybe tomorrow, bye | not now, good night
    done chatting | done talking for today | ok im done for today thanks | ok done | ok thats all | ok enough | ok enough for today | ok enough now, bye | enough for one day | enough with the questions, good night | enough thinking, i need my bed | thats enough thank you | thats enough from me | thats everything from me | all said, bye | nothing more for today
    off i go | off i go then | off i trot | off we go, bye | away i go | away with me to bed | here i go, bye | there goes my bus, bye | and now to bed | and now good night | now sleep | now bed, night | bedtime | bedtime for me | bedtime, bye | sleeping now | going to sleep | going to bed | going now | going out now, bye | leaving now | leaving, bye | leaving for the airport, ciao | stopping now | stopping here for tonight
    so long coach | so long and thanks | thats it from my side | thats it from me for today | thats me for today | thats me done | thats me off to bed | that was it for today | that was it from me | that was all, thank you | take care then | take care coach | take care now | ill be back tomorrow then | i will be back | ill be back | i come back tomorrow | i come back later | back with you tomorrow
    see you when i see you | see you on thursday then | see you first thing tomorrow | see you bright and early | see you at breakfast | see you in a few hours | see you next morning | catch up later | laters coach | laterrr | l8r | l8rs | cul8r | cu l8er | gn8 coach | gud nite | gnight coach | nighty nite | night x | night xx | bye x | bye xx | ciao x | byeeee
    stop | please stop | stop it here | quit | end | finish | finished | over | exit chat | close | close this | leave chat | leave the chat | bye bot | bye robot | goodbye bot | good night bot | good night robot friend | night, computer | thanks bot, bye | thanks robot | thank you my friend, good night | good night my dear | good night everybody | good night and see you tomorrow
    ok bye bye | goodnight coach x | thats enough from me today | talk tmrw | im going to bed, night
    see you after work! | laterrr | thank you, that helped. bye | i gotta bounce
    got to go my mum is calling | ciao ciao see you | im off to the gym now | night night x | until this evening
    cheers, im out | i think ill stop here | good bye and take care | right, back to work
    catch you tomorrow morning | my bus is coming gotta go | tata for now | ok im done
    so tired, going to sleep now | thanks a lot. have a good evening | im closing the laptop now, bye
    brb in an hour | speak to you tomorrow then | alright thats me done for today | gotta go feed the baby
    see you soon coach | bye, thanks for the chat | sleep time | adios amigo | ok lets end it here
    gotta run to a meeting | im leaving for work now | good night, thanks for listening | ill talk to you later
    thanks and bye | time to go, bye | we'll speak later | bye for today | enough chat, i need sleep | c ya
    wish you a good night | ok see you in the evening | have to catch a train. bye | peace out coach
    im heading off now | thx coach, ttyl | lets chat again later | dinner is ready, bye | buh bye
    i have to leave, sorry | good evening, bye | see ya next week | stopping here, thank you | off i pop
    nighty night coach
    right im off to feed the cows | see you in the am | well thats my stop | ttfn | cheers for the chat
    ok gotta pick up the kids | thanks buddy, good night | laterz | im knackered, nighty night
    speak to you this evening | got a call coming in, bye | have a nice one | lets call it quits for tonight
    im gonna hop off now | gotta get back to work | good talk, see ya | nuff for today | alright bye for now coach
    time to hit the hay | will write again soon | thanks, thats all i wanted to say | gotta catch my flight
    goodbye and thanks for everything today | ok night | see you on the flip side | must get on, bye
    i should really sleep now | happy sunday, bye | my tea is getting cold, ttyl | till tmrw
    ok thank you have a nice day | im leaving the chat now | i have an appointment now, see you later
    thanks, catch up soon | good night my friend | k bye | gonna log out | off for a shower, bye
    that'll do for today | dinner time! bye | bye, have to cook | hasta la vista | see you monday
    i have to hang up now | talk to u in the morning | ok im going to stop here | sleep well my robot friend
    bye bye little coach | we're done here, thanks | was nice, good night
    no time anymore, gotta run | c u l8r | im closing my eyes now, gn | thanks for your time
    lets do the rest tomorrow | enjoy your day | over to bed, bye
    gnite | nighty | nn | night all | night coach | goodnite | good nite | gudnight | gd night | nighty nighty | to bed, night | night, thanks | thanks, night | ok night then | good night now
    cya tomorrow | cya later | c ya | see yaa | ttys | ttyl coach | tyl | ttyt | bb | bbs | bbl, dinner | brb later | bfn | ta for now | toodle pip | cheerio | cheers now | tschau | tschüssi | adieu coach | ciao for now | bis später | bye bye coach | bubye | buh bye
    hugs, see you | xoxo | kisses, good night | thanks hun, bye | thanks, speak soon then | thanks and see you next week | thank you and have a good day | thx and bye | ty bye | ty gn | ty, ttyl | ty for today
    thank you that was all | that was everything, thanks | that was helpful, bye | that will be all | thatll be all for today | thats all from me | thats all i have for today | thats my lot for today | nothing more from me today, bye | i have nothing more to say today, good night
    i have said enough for today | thats plenty for one day | plenty for today, thanks | enough talking for today | enough questions for today | no more questions for today | no more chatting tonight, bye | no more now, im going to sleep
    need to stop now | need to get off now | need to head out | needing to go | i really need to go | i really have to go now | sorry i have to go | sorry, gotta run | sorry must go, bye | really must dash | have to dash, thanks | gotta jet | gotta bounce | gotta get going | gotta get ready, bye | gotta sleep now
    gotta go, someone rings | gotta go the kids are fighting | gotta go my train leaves | gotta go to work, bye | got to run, the oven beeps | ive got to go now | ive got to go, class begins | i gotta leave you here | i leave you for today | i let you go now | ill let you go | ill leave you to it
    i am off then | im off to sleep, bye | im off, the dog wants out | im off home, ciao | im away now | im gone, bye | im heading home | im heading to work, talk later | im heading to bed now | im going now | im going, see you | im logging out | im signing out, bye | im closing this now | im hanging up now | im going offline
    logging off now | logging off for today | log off now, thanks | going offline, bye | switching off now, night | putting the phone away now, good night | phone away now, night | lights out, good night | lights off, night | pillow time, bye | bed is calling, night | sleepy, bye | so sleepy, good night | falling asleep, night night | yawn, good night
    back to work now, bye | back to work, see you | back to the kids, bye | back to my desk, talk later | break is over, see you later | coffee break over, bye | my pause is over, until later | shift starts, bye | bell rang, bye | doors open, gotta go | we arrived, bye | im here now, talk later | were landing, bye | my turn now, bye | the doctor calls me in, bye | visitors are here, bye
    be back soon | be back tomorrow | ill be back in the morning | ill be back after lunch | ill be back next week | ill check in tomorrow | ill check in again tonight | ill talk to you tomorrow | ill write you tonight | ill see you tomorrow | ill see you in the evening | ill catch you tomorrow | catch you tomorrow | catch you soon | catch ya | catch up tomorrow | we continue tomorrow | to be continued tomorrow | more tomorrow | more later, bye | rest tomorrow, night | the rest next time
    see you around | see you next week coach | see you after the weekend | see you in the afternoon | see you then | see you there, bye | see u tonight | see u later | see u | cu soon | cu next time | until monday then | until this evening | till later then | till tonight | till the evening | so see you tomorrow | ok see you then | alright see you | alright then, bye | right, im off | right then, good night | well, good night | well then, until tomorrow | so, bye | anyway, gotta go | anyway good night
    have a good day | have a good day coach | have a good evening too | have a nice weekend | have a nice night | have fun, bye | have a restful night | have a good rest | you have a good day too | good day to you | good day | good evening and bye | a good night to you | wish you a good night | wish you a nice evening | sleep well too | sleep well and thanks | sleep good | you sleep well too | dream sweet | rest well | rest up, bye | take care, bye | take care and thanks | take care of yourself, bye | stay well | stay safe, bye | be well | be good | keep well | all the best, bye | best wishes, bye | god bless | god bless, good night | love you, bye lol
    stop for today | stop now please | stop the chat | stop chatting now | end the chat | end chat | end this chat please | exit | quit the chat | close the chat | finish chat | we can end here | we are done for today | lets wrap up | lets wrap it up for today | wrap up please | lets pause here | lets break here, bye | lets call it a night | lets leave it there for today | thats it for tonight, bye | thats it bye | thats that, good night | done now, bye | all done, bye | all done for today | im finished for today | im finished here, bye | im through for today
    bye now | bye then | byeee | byebye | thx bye | thank you bye | alright bye | cool, bye | ok thanks bye | bye coach | bye and thanks
    goodbye for today | goodbye then | good bye | goodbye coach, see you tomorrow | ok goodbye, i need to cook
    good night coach | goodnight then | night night | night night coach | gnight | gute nacht | nite | n8 | ok night | good night and thank you for today
    good night, sleep well | sleep tight | sleep well coach | sweet dreams | sweet dreams coach | dream well
    see you | see ya later | see you soon | see you tonight | see you in the evening | see you on monday | see you after work | seeya | c u | cu tomorrow | cu later
    talk soon | talk tomorrow | talk tonight | talk again tomorrow | we talk later | lets talk tomorrow | speak tomorrow | speak later | chat later | chat tomorrow | write you tomorrow
    until later | until tonight | until next week | till tomorrow | till next time | till then | tomorrow then | same time tomorrow
    take care coach | take it easy | all the best | have a nice day | have a good night | have a lovely evening | have a great weekend | enjoy your evening | nice day to you too | you too, bye
    gotta run | gotta dash | gotta go now | gotta go, my meeting starts | got to go, the baby is crying | g2g bye | i gtg | i must go now | i must dash | must run
    i have to go to work now | i have to leave now | i have to run, my bus is coming | have to go, dinner is ready | need to go | i need to go now, someone is at the door
    i should go | i should get going | i better go | better get going | time to go | time to go to bed | time to sleep | time for work | time for my train | lets go to sleep
    off to bed | off to sleep | off to work | off now | off i go | im off | im off now, thanks | im off to work, talk later | off to my meeting, see you | going to bed now | im going to bed now
    im going to sleep now | going to sleep, night | heading to bed | heading home now, bye | heading off | im leaving now, bye | i leave it here for today | ill leave it there
    ill go to bed now, good night | ill go now | ill be off then | ill be going now | ill write again tomorrow | ill come back later | ill be back later | ill be back tonight | back later | back tomorrow | brb
    thats it for today | thats all thanks | thats it thanks | that was all for now | thats enough for today | enough for now | enough for tonight thanks | no more for today | im done | im done for now | im done for tonight
    lets end here | lets stop | lets finish here | lets leave it here | calling it a day | calling it a night | stop for today please | can we stop for today | i want to finish for today | i would like to stop now
    finished for today | done for today thanks | done, good night | logging out now | logging off, thanks | im out, bye | over and out | closing the app now | i close the app now
    thanks, that was good, bye | thank you for the chat, bye | thanks for today | thanks for today, see you tomorrow | thanks for the talk, good night | thank you, until tomorrow | it was nice talking, bye | was a good chat, see you
    cheers mate, bye | cheers, later | later alligator | toodles | tata | ta ta | ciao ciao | ciao bella | adieu | au revoir | hasta luego | hasta mañana | farewell | so long then | peace, bye
    too tired, bye | my eyes are closing, good night | i cant keep my eyes open, night | its late, good night | its late, i should sleep | my break is over, bye | lunch is over, bye | kids are awake, bye
    my stop is here, bye | my boss is coming, bye | phone is dying, bye | battery low, bye | someone is calling, gotta go | my wife is calling me, bye | food is ready, see you later | class starts, bye
    im safe now, good night | i feel better now, bye | all good now, thanks and good night | im fine, talk tomorrow | ok i will do that, bye | yes i will, good night
    peace everybody, im off | peace and love, bye | peace ✌ see ya | im out of here | im out for today | ok im out of here, bye | bis dann | bis später | bis bald | so long, coach | so long my friend | that was it for today, thanks | ok that was it | thanks that was it for now | logging out now | logging off for tonight | ill log off | im signing out | later mate | later then | laters coach | gotta dash now
    night night 😴 | im off, cheers | thanks, that'll do for now | ciao bella bot | enough chatting for one day
    ok robot, ur dismissed | gotta bounce | battery's dying, bye | good talk | see ya soon x
    have a nice day, little machine | i'd rather not chat any more today thanks | right then, cheerio
    my bus is here, bye! | that's it, goodnight | until next time 👋 | can we leave it there
    ok im done talking lol | sorry have to run | boss is looking, bye | thank you for listening, goodbye
    catch u later alligator | lets wrap this up | no more questions pls | mum's calling me, speak soon
    it was nice chatting w you | close the chat | toodles | brb. actually no, bye
    this is where i leave you my digital friend | okay byeee | not now, another time maybe | that's my cue
    hanging up now, do u even hang up a chat? | much obliged, goodbye | deuces | i think we're finished here
    mic drop 🎤 | my break's over, see you | talk tmrw | bless, bye now | u can go back to sleep bot
    bye bye bye (nsync voice) | someones at the door, cya | khuda hafiz | alright mate, ta ra
    let me go pls haha | logging off | thx bye | i'll stop u right there, goodnight | we'll speak again
    wrap it up buddy | till tomorrow then | my thumbs are tired, farewell | nothing else from my side
    good night from manila | gonna close the app now | goodbye and good luck with the other humans | xoxo
    you've been great, the door's over there | signing off 🫡 | pls end this conversation | hooroo
    that was all i wanted to say | g2g class is starting | hasta la vista baby | don't wait up | kthxbai
    ok ok ill let u go | see you on the flip side | i need to put the phone down now | sayonara | we done?
    i bid you good day sir | ta for the chat | bye for now, talk again soon | later gator
    sweet dreams, if bots dream | time's up | au revoir | my eyes are closing, nighty night
    no offence but im leaving | cheers pal | thats a wrap 🎬 | tot ziens | appreciate it, bye
    my stop's next, have to get off | lets call it a night | hugs, bye | it's been real
    i shall now vanish in a puff of smoke, bye 💨 | you can stop typing now | ok that's plenty
    good evening and goodbye | smell ya later | leaving u on read, nothing personal
    wanna end here if thats ok | kwaheri rafiki | back to the real world, bye
    Thank you very much, that will be all for now. | Right, I'm off.
    Goodbye my friend, it was nice talk with you. | I can hear the kettle calling my name, so cheerio.
    Enough chatting for one old woman. | See you later, alligator. | Let's leave it there, shall we?
    Ta for the chat, pal. | I close now the phone, thank you. | My thumbs are tired, goodnight.
    You've been very kind, and I won't keep you any longer. | The baby's awake, speak another time!
    That's me done. | Until next time, dear robot.
    I don't wish to be rude, but I think we've said all there is to say. | Have a pleasant evening.
    Can we stop here please? | Bye for now, and mind the draught. | I wish you good day and much health.
    Nothing more from me. | The battery is on three percent, so I'd better say goodbye.
    Cheers, mate, catch you later. | We speak again an other day, yes?
    I'll let you get back to your other customers. | Sweet dreams, if machines have them.
    Somebody's at the door, bye. | Okay, finish for today.
    I've run out of words, which my husband would never believe, so goodbye.
    Many thanks for listening to my ramblings, and a very good night to you. | How do I switch you off?
    It's been lovely, bye bye. | Sorry, I must go, my bus is here. | Don't wait up for me, ha ha.
    The dog wants his chair back, so that's the end of our little talk. | Bye bot | Take care of you.
    I'd rather not talk any more just now, thanks. | Same time tomorrow? | End of chat please.
    My mother always said to leave while people still like you, so good evening. | Good night from my side.
    Off the line I go. | Until we meet again, as they say in the films. | No more questions, your honour.
    I have no more time, excuse me and goodbye. | All the best. | Boss is looking, bye!
    Thanks, I think that covers it. | Would you mind awfully if we left it at that?
    Farewell, and thanks for all the questions. | I say you goodbye with big smile. | Hanging up now.
    God bless, dear. | You can put your feet up now, I'm finished with you. | Log me out.
    Well, this cow won't wait, ta-ra. | It was a pleasure, until the next time then. | Good talk, bye.
    The pub's just gone quiet and they're all looking at my phone, so so long.
    Sorry but I'm bored with this now. | I stop here because my eyes are tired from the small letters.
    My lunch break's over, bye bye. | That'll do, pig, that'll do.
    Thank you, and my compliments to whoever made you. | Talk soon! | Next time we talk more, now is late.
    I bid you good night. | Signing off, your faithful pensioner. | You've had your five minutes, sunshine.
    No thanks, I'm finished. | Let me go now, please, little machine. | Bye, have a good one.
    Unless you've anything else, I'd say we're done.
    My wife says I talk to you more than to her, so I'd best leave it there. | Be well, and thanks.
    I'm sorry to cut you short, but the children are fighting over the remote. | Very thank you, bye.
    Catch you on the flip side. | Closing the app now. | Good morning and goodbye in one go, I'm in a rush.
    That was my last word on the matter, good day! | Don't miss me too much.
    Au revoir, as my French neighbour shouts over the hedge. | We finish, okay? | cya tmrw
    It's getting late, and you've heard quite enough about my knees, so good night. | Signal's going, bye.
    I greet you and wish a nice weekend. | Right then, love, ta-ta. | Ok that's enough.
    Let us continue this another day, if it suits you. | The foreman's whistling, gotta dash.
    Bye bye, little phone friend, you was very polite. | You may go. | Speak to you when I speak to you.
    Thanks a million, bye. | With that, I take my hat and leave. | Not now, another time.
    I must to go, sorry sorry.
    This has been nice, though I still feel odd talking to a telephone, so goodbye. | Good night, John-Boy.
    Done here, cheers. | Hasta la vista, baby. | Until tomorrow, God willing. | Gotta run
    ok that's enough of me for today | Thanks, speak tomorrow | The bell's gone, bye!
    You're dismissed, robot | Right, I'll leave you to your electricity | Can we stop here please | I'm off
    Somebody's at the door, sorry | Cheers, that was helpful | no more questions please | Let's wrap this up
    Enough chatting | My thumb hurts, bye | Until next time | Nice talking to you
    Let's take this offline, as we say in management | Exit stage left | I'd rather not talk now | Duty calls
    That's all folks | Thank you for your time, kind regards, me | Shh now | Catch you later alligator
    Sorry, can't chat | done here | Pager's going, bye | Pausing you now, nothing personal
    Take care of yourself, little bot | Could you ask me another day? | End of transmission
    And that's my cue | The boss is looking over my shoulder, gotta close this | Talk soon
    Great chat, let's never do a longer one | I have to hang up, or whatever one does with an app | xx bye
    Bye bye botty | You've been lovely, I'm closing the app | I think we're finished | Please excuse me
    Curtain down | So long and thanks for all the questions | Mute | All right then, cheerio | My stop, bye
    let me go haha | It's been a pleasure, as always | that'll do | Wishing you a pleasant day
    Class dismissed | Brb. Well, more like tomorrow | Don't wait up | I'm out, peace | Okay, goodbye for today
    Nothing more to say really | You talk too much, see you | Permission to leave the chat?
    Back to you in the studio | Enjoy your silence | Another time maybe | We'll continue this some other day
    Time's up, coach | And with that, a very good afternoon to you | Closing the window, mind your fingers
    Leave it there, shall we | Kids are screaming, gotta go | No thanks, that's it
    See you on the other side of the weekend | Meeting adjourned | Thanks and bye
    go bother someone else now :) | Hope you have a quiet night | Sorry to cut you short | Stand down, soldier
    Hasta la vista, chatbot | ok ok ok bye | Can't type anymore, my hands are full | That's a wrap
    How do I close this thing | Good talk | I'll spare you the rest, bye | Yours sincerely, a tired human
    Battery's at 1%, farewell sweet bo | Mic drop | Thanks for listening, have a good day
    Did I mention I'm leaving | Ta-ra | This conversation has reached its natural end
    Same place next week, doc? | Lovely, bye then | good chat | great chat | nice chat
    nice chatting with you | it was a pleasure | it has been a pleasure | thanks, that was useful
    cheers buddy | much appreciated, bye | kind regards | best regards, tom | yours truly
    yours sincerely, anna | with best wishes | all the best | all the best to you | look after yourself
    be well | stay well, bot | stay safe, bye | have a good day | have a great weekend | have a quiet night
    i wish you a good day | wish you a pleasant weekend | enjoy the peace | good day to you | good day, sir
    good evening to you | good afternoon to you | sweet dreams | sweet dreams, robot | not now, sorry
    not now, later maybe | not now thanks | not today | not today thanks | not today, maybe tomorrow
    another time | another day | another time, ok | maybe another time | some other time | some other day
    maybe later | later maybe | ask me tomorrow | ask me another day | lets do this later
    we continue tomorrow | we can finish this later | we talk tomorrow | we speak another day
    well talk again | next time | next time more | until next time | until we meet again | same time tomorrow
    same place tomorrow | see you around | see you on monday | back later | talk to you when i talk to you
    catch you tomorrow | im done | im done here | im finished | im finished here | im finished, thanks
    im out of here | im off | im off now | im leaving | im leaving now | im going now | im gone, bye
    i am leaving the chat | i leave now | i go now | i must go | i must go now, sorry | i have to go
    i have to leave now | i need to go | i need to run | i should go | i should get going | i better go
    id better go now | id best be off | i will go now | i will stop here | i stop here | i will leave it there
    ill let you go | ill let you get on | i wont keep you | i wont keep you any longer | ill stop you there
    ill spare you the rest | we are done | we are done here | were done i think | i think we are done
    i think we are finished | i think thats it | i think that covers it | i think thats all | are we done
    are we done now | are we finished | can i go | can i go now | may i go | may i leave | can we stop
    can we stop now | can we stop here please | can we end here | could we finish now
    could we end it here for today | shall we stop | shall we leave it at that | lets leave it there
    lets leave it at that | lets leave it for today | lets wrap up | lets wrap it up | wrap it up
    wrapping up now | thats a wrap | thats all | thats all folks | thats all for now | thats all i have
    thats all i wanted | thats all i wanted to say | thats it | thats it for today | that will do
    that will do for now | thatll do | thatll do for today | thats my cue | thats me | thats me done
    thats me for tonight | thats my stop | this is my stop | my stop, bye | this is where i get off
    this is where i leave you | enough for now | enough talk | enough talking | enough of that
    enough chatting | no more questions | no more questions today | no more chat | no more talking for today
    no more time, bye | nothing more | nothing more from me | nothing more to say | nothing else from me
    nothing more to add | i would rather stop here | i would rather not chat today | i have no time to chat
    i cant talk now | i cant chat now | cant talk, sorry | cant type, busy | sorry, busy | sorry, got to dash
    sorry to cut this short | excuse me, i have to go | please excuse me now | let me go | let me go now
    let me go please | let me out | end of conversation | end of story, bye | end this conversation | close
    close chat | close this | close the app | closing the app | closing this now | closing time
    how do i close the chat | how do i get out of here | how do i turn you off | how do i log out
    how can i leave this chat | switch off | switching off now | turn off | shut down | shutting down
    log out | log me out | logging out | logging off now | sign off | signing out | exit chat | quit chat
    mute | muting you now | pausing here | phone away | off the phone now | hanging up | hang up
    i hang up now | i have to hang up | i have to close the app now | leaving you on read
    someone at the door | somebody is at the door, sorry | doorbell, bye | the doorbell rang, have to go
    the phone rings, bye | my bus is here | my bus comes | my train is here | bus is here, sorry
    my taxi is outside | my stop is next | class is starting | class starts, bye | the bell rang
    the bell rings, bye | break is over | breaks over | my break is over, back to work | duty calls
    the kids are calling | the kids need me, bye | the dog needs out, bye | customers are here, gotta go
    dinner is on the table, bye | the food is ready, later | kettle is on, bye | battery nearly dead, goodbye
    my phone is about to die, bye | im on two percent, so bye | my thumbs hurt, bye | im sleepy, bye
    bored now, bye | im bored of this chat | times up | time is up | time to go | the end | the end, bye | fin
    curtain | curtains down | meeting closed | meeting over | class over | class dismissed | session over
    session closed | you may go | you can go | you can go now, robot | you are dismissed | dismissed
    go away now, robot | go to sleep, robot | go and bother somebody else | back to the studio
    end of transmission | mic drop | exit stage right | elvis has left the building | beam me up
    waving goodbye | xx | kisses, bye | so long, friend | farewell | farewell my friend | adieu | ciao bella
    arrivederci | hasta la vista | hasta manana | auf wiedersehen | tschau | bis bald | doei | hej da | ha det
    do widzenia | pa pa | do svidaniya | poka | allah hafiz | namaste, bye | shalom, bye | ma salama | kwaheri
    totsiens | tchau | ate logo | salut, a plus | a bientot | buona notte | gute nacht | buenas noches
    bonne nuit | ta ra | tara | ta ta | tata for now | toodle oo | cheerio | pip pip | bb | bb for now
    kthxbye | byeee | buhbye | bai | bye now | ok bye then | well bye | right, bye | well, goodbye then
    alright then, bye | goodbye for now | goodbye for today | goodbye my friend
    goodbye, coach, until tomorrow | Goodbye my friend, it was good to talk to you.
    Bye bye, you were very kind. | Bye bye, little robot, you were polite.
    Thank you very much, that is all for today. | Thank you, that will be all. | That will be all, thank you.
    You have been very kind, but I must go. | You have been lovely, goodbye. | I wont keep you from your work.
    The battery is nearly empty, so goodbye. | My battery is at two percent, so farewell.
    The kettle is boiling, so cheerio. | The cat wants her dinner, so goodbye.
    The cows are waiting, so ta ra. | The soup is boiling over, must dash. | The film starts now, so bye.
    My husband wants his phone back, so bye for now. | I think we have said all there is to say.
    I think I have said everything. | There is nothing more to say, so good day.
    That was my last word for today, good day. | I wish you good day. | I greet you and wish a good weekend.
    I say goodbye with a smile. | I have no time any more, bye. | I take my hat and go.
    With that, good evening. | And with that, goodbye. | And on that note, bye.
    Good morning and goodbye, I am in a hurry. | In a rush, bye. | Until the next time, as they say.
    Would you mind if we stop here? | Would you mind if we left it there? | Do you mind if I go now?
    Is it ok if I go now? | Is it ok if we stop here? | wanna stop here if thats ok | permission to leave
    Same place tomorrow? | Thank you and my greetings to your makers.
    Thanks, and say hello to the other robots. | Enough talking for an old man.
    Enough chatting for one evening. | Dont wait up | Dont wait up for me, robot
    Dont miss me too much, robot | Sorry, I am bored now. | You have had your minutes, robot.
    Your time is up, robot. | Meeting adjourned, thank you all. | Court adjourned. | Here ends the lesson.
    The lesson is over. | The show is over. | Stand down. | At ease, robot. | Go home, robot.
    Final curtain for tonight, see you tomorrow. | This conversation is over. | Our talk is over for today.
    Did I say I am leaving? | I mentioned I have to leave. | I have to hang up now, sorry.
    Pausing you until tomorrow. | Pausing this chat. | Closing the window, bye. | Closing this window now.
    nothing personal, but i am leaving | no offence, but i am off | no offence, bye | Kind regards, Peter.
    With kind regards, Maria. | Love, Grandma. | Yours, Ben. | Signed, a tired nurse. | Greetings, Ahmed.
    cheers, that was useful | cheers, that helped | much obliged | much obliged, good day | been nice
    its been fun | its been lovely | its been real, bye | hope to see you tomorrow | wishing you a good day
    let me go lol | let me sleep, bye | please let me go, robot, i have work | please excuse me
    excuse me, bye | excuse me now please | cant type any more, hands full | my hands are full, bye
    cant type, driving soon | we finish now, ok | we stop, ok | we finish for today | we done
    are we done here | are we finished for today | heading out | heading to bed | hitting the road
    back to the kids | back to the kitchen, bye | off to bed | off to school | off to church, bye
    off to the shops, bye | off you go | off i go | away now | away for now, bye | i am away now
    i am off home | im going to bed now | im going to sleep now | im going offline | going offline
    offline now | logging off for today | ill be off then | ill be going then | ill head off
    ill say goodbye now | ill sign off here | ill talk to you tomorrow | ill be back | well talk tomorrow
    well chat tomorrow | we can chat tomorrow | we will talk again soon | talk tomorrow | talk tomorrow, ok
    chat tomorrow | chat soon | till tomorrow | till then | until then | until monday | see you | see you then
    see you tonight | see ya tomorrow | see u | see u later | cu later | cu tmrw | l8r | l8rs | ttfn
    tty tomorrow | gnite | nighty | night all | sleep well coach | rest well, robot | bye friend
    bye for today | bye, have fun | bye, see you tomorrow | bye then | okay bye | ty bye | ty, night
    thanks, later | thanks, till tomorrow | thanks for today | cheers, see you | cheers, night | cheers coach
    ok thats all | ok thats it | ok enough | ok enough for now | ok im off | ok gotta go | ok i go now
    ok stop | ok stop now | stop now please | stop it here | stop the chat | stop chatting | please stop here
    please finish | please close the chat | i want to stop now | i want to leave the chat | i want to log out
    i would like to stop now | i would like to leave now | i need a break from the chat, bye
    i need to get off the phone | i need to hang up | i need to stop here | i have to get back to work
    i have to get back | i have to run | i have to get off now | i have to catch my bus
    i have to pick up my son now | i have to cook now, bye | i have to feed the baby, bye
    i have to sleep now | i gotta bounce | gotta dip | gotta jet | gotta split | gotta get back | gotta sleep
    gtg bye | gtg ttyl | g2g bye | must go | must run | must fly | better go | best be going
    time for my show, bye | plane is boarding, bye | boarding now, bye | we are landing, bye
    the shop opens, bye | my shift starts, bye | shift starts now | in a meeting now, later | driving now, bye
    cant now | cant right now | cant right now, later | not right now | not at the moment | no time now, sorry
    no time right now, later | no time, bye | busy now | busy now, later | busy right now, bye | later ok
    later then | later, gator | another day then | some other day maybe | leave it there | leave it for now
    leave it at that | leave chat | drop it for today | that is enough | that is enough for me today
    thats everything | thats everything from me | thats everything, bye | thats it, bye | thats it folks
    finished for today, bye | finished chatting | basta for today | schluss für heute | genug für heute
    fertig, tschüss | ich muss los | ich muss gehen | bis dann | bis später | schönen abend | schönen tag noch
    gute nacht coach | mach's gut | me voy | me tengo que ir | hasta mañana | buenas noches coach | chao
    chau | je dois y aller | à demain | à bientôt | bonne soirée | bonne nuit coach | devo andare | a domani
    buona serata | slaap lekker | tot morgen | fijne avond | hejdå | vi ses | god natt | hyvää yötä | dobranoc
    na razie | görüşürüz | iyi geceler | hoşça kal | alvida | phir milenge | shubh ratri | ja ne | matane
    oyasumi | zai jian | annyeong | selamat tinggal | selamat malam
    I must go now, the soup is boiling over | Thanks, that helped. Until this evening! | have to stop, baby woke up
    brb dinner | k thx bye | can we do this another time | Ciao ciao, see you after work | battery at 2% so cu
    I think I said everything, so I wish you a good day. | ok thx see u tonight | brb maybe, maybe not lol
    sorry no time now | must work, till evening | thank you dear computer, have a nice day | battery 2% bye
    ok finish for today | teacher is coming gotta put phone away | we continue another time ok | stop for now pls
    I'll leave you to your other patients now. | That will be all for this evening, thank you kindly.
    My soup is boiling over, please excuse me. | Let us continue tomorrow, if it suits you.
    I think we have both done enough for one day. | Until the next time, and do get some rest, if you people rest.
    I'd better go before my mother sees that I'm still awake. | It was a pleasure, as always.
    Right, back to work with me. | I have nothing more to report, so I wish you a pleasant afternoon.
    Would you mind if we stopped here? | I am falling asleep over the keyboard, so I'll say good night.
    Somebody is at the door, speak later. | I believe that's my cue to leave. | Well, I shan't keep you any longer.
    We are boarding now, I will write to you from Lisbon. | Okay, my class is starting, so cheerio.
    I will put the phone away now, as you would surely advise me to.
    Take care of yourself, and greet the other algorithms from me. | Can we leave it at that for today?
    My grandchildren want the tablet back, so this is where we part. | Lecture's starting, talk tonight!
    teacher's coming, phone away | Right, back to the books. | Need to charge my phone, we continue later
    okay bye bye little robot | I'd rather end here, my shift starts in two minutes. | That was everything from me.
    Off to training, see you this evening | Have a nice day, little robot | Going to bed now, speak tomorrow
    I'll come back to this after lunch | Right, the kids need their dinner. Bye bye | Phone is at 2 percent, bye
    that's it, over and out | Can we continue another time? | Need to get back to work
    I wish you a good evening and we write us tomorrow | gotta go, mums calling | need to stop here, my eyes are tired
    ok enough chatting | I'm going to bed now, sleep well if you do that sort of thing
    The nurse has come, I have to close this. | Nothing more to say today | My dinner gets cold, we speak later
    Battery's at 3 percent so I'll say goodbye | Enough for this morning. My husband wants his breakfast
    Thanks for listening, I'll write again after my appointment | cu | nothing else, thanks
    got to pick up the kids, bye | mum's calling, dinner | my stop is next, bye | the film starts, see you
    soup is ready, until later | baby is crying, gotta go | the dog needs to go out, later | the doorbell, sorry, bye
    the meeting starts, until tonight | teacher is looking, bye | my boss is behind me, gotta run
    my phone is nearly dead, bye | 1% battery, bye | no battery, cu | that was all, good evening
    i have nothing more to say today, bye | i must stop now, the guests are here | can we go on tomorrow
    can we continue tonight | to be continued | greetings, until next week | was nice talking, see you | nice chat, bye
    i am leaving now, bye | i have to leave, see you | got to go, sorry | have to go, mum is here
    putting the phone down now | back to work i go | back to my books, bye | back to the kitchen, see you later
  `),
  /** Somebody sets out to do something. */
  promise: promises(),
  /** Somebody has died, or something dear is gone. */
  loss: sentences(`
    its my mums birthday and she isnt here anymore | moms birthday today, the second without her | his first birthday without us, i mean ours without him | first summer without her | the first one without him | mothers day and she isnt here to call | i used to cook with her every sunday, now i cook alone | i woke up and forgot for a moment that she is gone | forgot for a second that he isnt there anymore | i still reach for him at night | if she was still here | having him back, but that wont happen | he would know what to do if he was still with us | the house is so quiet since mum is gone | so quiet since dad went, i leave the radio on | we buried her a month ago and everybody has moved on | it would have been my wifes birthday today | he would have turned 70 this week | his coat still hangs in the hall | i still set the table for two | first christmas without my dad
    my uncle died last month | my aunt died on sunday | my teacher died | my neighbour passed away last night | my grandpa passed away this morning | my best friend died in a crash | our baby died | our daughter was stillborn | i lost my son | i lost my wife in spring | i lost my mum to cancer | i lost my dad last year | i lost my brother in march | we lost grandma | we lost our little boy
    we had to put the cat to sleep | we had to let our old dog go | my horse died | my rabbit died today | the vet put our dog down | our cat was run over
    the funeral was yesterday | the funeral is on thursday | we buried my mother today | we scattered his ashes | its a year since my dad died | it would have been his birthday, he died in june | first christmas since mum died | since my husband died the house is silent | i still talk to my dead husband | i never got to say goodbye to my grandma before she died | i wasnt there when my father died | i miss my late wife | im a widower since april
    my horse had to be put down | my first xmas as a widow
    my dog died last week | today is the anniversary of my moms death
    we buried my uncle last week and im still numb | no one remembered its one year since dad died
    i never got to say goodbye to her | we lost the baby in week nine
    i lost the pregnancy in week eight | i cant go home for the funeral, no visa
    we couldnt save him on my shift, i keep seeing his wife
    my mum died | my dad died this morning | my mother passed away | my father passed away in his sleep
    my wife died | my husband died last year | my son died | my daughter died in an accident
    my brother died | my sister died of cancer | my aunt died on friday | my uncle has died
    my grandpa died | my granny died yesterday | grandad is dead | nan passed last night
    my best friend died | a friend of mine died | my colleague died suddenly | my neighbour passed away
    my boss died and we are all in shock | my dog died | our rabbit died today
    my horse had to be put to sleep | the vet put our cat to sleep | we lost our dog | we lost our baby
    i lost my baby | i lost my mum | i lost my wife | i lost my father last month | i lost my best friend
    i lost my brother to suicide | my brother killed himself | my cousin took his own life
    my friend killed herself in spring | my dad had a heart attack and didnt survive
    she didnt survive the operation | he didnt make it | grandma didnt wake up this morning
    they switched off the machines | the hospital called, he is gone | dad is gone
    my love is gone and the bed is empty | she left us last night | he left this world on sunday
    he was killed in an accident | my friend was killed on his bike | a drunk driver killed my sister
    my nephew drowned | i had a stillbirth | we lost the twins | the baby has no heartbeat | i miscarried
    third miscarriage | the funeral is on friday | i have to go to a funeral | we buried my mum today
    we buried our cat in the garden | i wrote the eulogy for my dad | i scattered her ashes | i am grieving
    i am in mourning | i cant stop crying since mum died | i miss him so much since he died
    since my wife died the house is empty | its the first christmas without my dad
    today is the anniversary of his death | one year since my mother died | she would have turned 60 today
    i still talk to her photo | i found out today that my old friend died | my teacher died
    i got the call that grandpa died | my mum has passed
    we said goodbye to grandma at the hospital, she went peacefully | i held her hand when she died
    my patient died and i knew him for years | our house burned down | the flood took our home
    we lost everything in the fire | my goldfish died, my kids are crying | my aunties funeral was lovely
    my father in law died | my ex husband died and i dont know how to feel | i cant work today, my mum died
    my dad is dying | my mum is dying, the doctors say days | the doctors cant do anything for him any more
    my dog is very ill and we have to let him go | putting my old cat down tomorrow
    my husband of thirty years died and the evenings are so long
    my wife of 50 years passed away, i still make tea for two
    found out this morning that my old neighbour died, he was like a grandad to me
    i just heard that my first boss has died | my favourite aunt died and i couldnt say goodbye
    my brother has died and i dont know how to go to work | my sister died and nothing feels real
    my dad died and i have to sort out his flat | the dog got run over, i had her for ten years
    our cat was hit by a car today | a friend was killed in a car accident
    a boy from my class died on his bike | someone from work died at the weekend | i had a miscarriage
    i had a miscarriage on monday | had a miscarriage and went back to work | our daughter was stillborn
    our little boy was stillborn in april | my baby was born too early and died
    the house burned down with all our photos | my teacher from school died, she believed in me
    i lost my grandmother, she raised me | i lost my partner in the autumn | i lost my dog today
    mum is gone | grandma is gone | my dad is gone since march
    he is gone and i still set the table for him | she died in my arms | he died before i got there
    he died peacefully | we buried grandpa on monday | we had her funeral this week | the wake was yesterday
    i have to speak at my uncles funeral | tomorrow we bury my best friend
    it is two years today that my son died | my moms birthday today, the first without her
    i miss my wife, she died in may | i miss my old dog, he died last week | a friend died in a car crash
    a colleague was killed in an accident | a friend of ours was killed on the motorway
    my cousin was killed by a drunk driver | my mate didnt make it | dad didnt make it
    she raised me and i can still smell her kitchen | i can still hear his voice
    i can still smell her perfume | his coat still hangs in the hall | her chair is empty
    i found his glasses today | we were married for forty years
    she was my best friend and now she is not there | he was only thirty | she was so good to me
    i keep reaching for the phone to call her | i keep thinking she will come through the door
    i cannot believe that he is not there any more | my dad died | my father killed himself ten years ago
    i miss my mum, she died in spring | grief comes in waves | thinking of my late grandma today
    i never got to say goodbye to grandpa | i could not say goodbye to her in time | i didnt say goodbye to dad before he went
    i wish i had visited mum more before she passed | he was everything to me and now the house is silent
    the undertaker wants to know which flowers | i have to choose a coffin for my father | we buried her on monday
    i never said goodbye | i never said goodbye to him | i did not get to say goodbye
    he died of cancer | cancer took my mum last spring | the cancer was stronger, she is gone | he did not survive the stroke
    she died in hospital last night | they could not save him in hospital
    my husband lost his battle with leukaemia | dad lost the fight after two years of chemo | my aunt passed in the hospice on sunday
    a drunk driver killed my best friend | my colleague had a heart attack and did not make it | we had a miscarriage in march
    we lost our son before he was born | i lost the baby | our little girl only lived three days | my cousin took his own life in june
    my classmate killed himself and the whole school is in shock | our cat was hit by a car and died | the dog had to be put to sleep
    our guinea pig died and the kids are crying | the vet could not save my horse | my budgie was dead in the cage this morning
    i held her hand until she stopped breathing | grandma fell asleep for good last night | he went peacefully on thursday
    she has been gone for a year today | it would have been his birthday | first christmas without mum | i still set the table for two
    i keep calling his number to hear his voice | the house is so empty since he died | we scattered her ashes at the lake
    i am writing the speech for my mothers funeral | the wake is tomorrow | my teacher from primary school has died
    my neighbour died and i found her | my ex died and i dont know how to feel | a girl from my team died in a crash
    i wanted to plan my week, but my grandpa's funeral was yesterday and i cannot think of anything but him
    it is the first christmas without my sister, she died in august and everybody pretends that it is a normal day
    my old neighbour passed away on friday, i did her shopping for ten years and now her curtains stay closed
    we had to let our dog go on tuesday because he could not stand up any more, and the house is so quiet now
    my miscarriage was two months ago and everybody thinks that i should be over it, but i cry in the car every day
    my mentor died of cancer this spring and whenever i have good news i still want to call her first
    he died in my arms | she died in my arms
    It's dads birthday, hed be 80 | someone rang, auntie Jean has passed | I'm an orphan at 52 now
    Lost a mate on the job yesterday | our guinea pig went to heaven today
    My choir friend Ruth isn't with us anymore | abuela died while i was on the plane
    Writing a eulogy for my brother in law | the twins didnt make it past 14 weeks
    Old army buddy died. Wish id called him | she's gone. my mum, my whole world
    Fine till I saw grandpas empty chair | my foster mum has died | Our foal died in the night
    my third miscarriage, saturday | my girlfriend died last year | I found the tortoise dead this morning
    Wake for my boss is at four | Moms ashes came in the post today | my stepson passed, he was 24
    missing my grandson, hes been gone since june | Bad. Vet couldnt save Luna. | Remembering my late wife Helen today
    my childhood friend drowned long ago, today's the date | Both my parents are dead now | lost my mentor this week
    Half brother died, hardly knew him, still hurts | We lost grandpa to covid | My penpal of forty years died
    the ferret died and the kids are inconsolable | Daughter in law passed, helping with the kids
    been to the cemetery to see dad | Priest says Thursday for my sons funeral
    My old babysitter died, she raised me really
    Not so good, my mother passed away on Saturday and the phone hasnt stopped.
    i keep reaching for my phone to text my brother and then i remember hes dead
    It has been four years since my husband died and I still sleep on my side.
    work was ok, shops were ok, then i came home and no dog at the door anymore
    We were twelve weeks along and now we arent, nobody at work even knew.
    Mostly I'm thinking about what to wear to my grandfathers funeral on Wednesday
    my friend Priya died of breast cancer last month, she was 38
    Weird day, would have been my mums 70th so i baked her lemon cake anyway
    ok i guess, slept badly since my uncle Pat had that stroke and passed
    The house is so quiet without the cat, seventeen years she was on that windowsill.
    i got promoted and the first person i wanted to tell was my dad who died in 2011
    Our baby girl was born sleeping in November, so this month is always heavy.
    just tired, been clearing out nans flat all week, it still smells of her
    Somebody told me at the gym that my old coach had died and i just stood there
    Sister's funeral done. Now everyone has gone home and its just me and the leftovers.
    my wife passed from the cancer in april and im learning how the washing machine works
    Can't focus on my goals today, we had to have Milo put to sleep at noon.
    I never met my father, but yesterday I learned that he died, and I feel strange.
    busy with the kids, and my gran died, so yeah, a lot
    Five years ago today my son died on his motorbike, I went to the spot with flowers.
    The due date was supposed to be today but I lost the pregnancy in the winter.
    i play his voicemails sometimes, grandad, he died before easter
    Good walk this morning, the same one I used to do with my late partner Anders.
    my best mate from school got buried today and i carried the coffin
    Honestly its my stepmum, she went so fast, three weeks from the diagnosis to the end
    On my mind? Whether to speak at my aunts memorial, my voice always goes.
    went for a run, cried halfway cause our song came on, me and my late fiancee's
    My cousin overseas has died and I cant get a visa in time for the burial.
    Its silly to be this upset about a goldfish but he was my sons and now hes dead
    she was my neighbor for 30 yrs and they took her away in an ambulance and she died
    Had a lovely dream of my mother last night, she died when I was eleven.
    the hospice called at 5am, dad had gone, i made tea, i dont know why
    Father's Day adverts everywhere and mine has been in the ground since October
    I'm grateful for the time I had with my old mare, she died in the field on Sunday.
    first day back at work since my little boy died, people dont know where to look
    My sister in law lost her fight with MS, we are all driving up tonight.
    not hungry, not sleepy, not anything really since they told me grandma is gone
    i had an abortion for medical reasons at 20 weeks, we wanted him so much
    We are selling the house my parents lived in, now that both have passed.
    lost my grandmother to dementia slowly and then on monday for real
    My godson died in his cot and I have no words for his parents.
    All right, a bit wobbly, it's the anniversary of losing my twin brother Mark.
    i had to tell my kids that their grandpa died, worst conversation of my life
    The old man I cared for at work died on my shift, I was fond of him.
    his shoes are still in the hall, my husbands, and its been since february
    Not much, just looking at photos of Rosie, our spaniel, who died last week.
    my ivf baby didnt stick, we lost it at seven weeks and im so sad
    Went to church and lit a candle for my late sister, like every 3rd of May.
    Feeling guilty because I laughed today and my mother has only been dead nine days.
    its my exs funeral tmrw and i dont know if i am allowed to go
    Our bandmate Joe died and rehearsal without a drummer is just three people staring.
    i want to start running again, i stopped when my running buddy Carla passed away
    Exam went well! Wish my grandpa had lived to see it, he died in the spring.
    My aunt who brought me up died on the 2nd and I'm doing the paperwork alone
    the doctor said these things happen but it was my baby, not a thing
    Had a good cry in the car, the radio played what we had at dads funeral.
    been okay today until the post came addressed to my dead brother
    My niece was only four when she died, her birthday is this Saturday.
    nobody gets that a rat can be family, mine died in my hands last night
    I turned 60 today, which is older than my big sister ever got to be.
    my old boss who gave me my first chance died, saw it on facebook of all places
    Quiet. The kids are at school and its the first week since we buried their father.
    found mums handwriting on a recipe card, shes been dead two yrs, that did it
    The chickens were taken by a fox, all six, and I had names for them.
    i should be packing for my grandmas funeral in cork but im sitting here chatting to you
    We lost my father-in-law on Monday, so I'm holding my husband together mostly.
    My friend's chemo didn't work, he died last night with all of us around him.
    a boy in my class died, im his teacher, and his chair is still there
    Tonight is the rosary for my abuelo, I'm bringing the bread he liked.
    my half sister passed and i only heard from a cousin, three weeks late
    I keep setting two cups out, and my wife has been dead since August.
    meh. grief comes in waves they say, well today is a wave, its my son
    Nervous about tomorrow, I'm reading a poem at my best friends funeral.
    we planted an apple tree for the baby we lost and today it has blossom
    My grandmother died yesterday and honestly I feel relief, she had been in pain so long.
    did my stretches like you said, then remembered its a year since uncle Raj passed
    My mum died three weeks ago and everyone at work has already stopped asking, so I sit in meetings and nod and then go and cry in the loo for a bit.
    i was doing alright today, got the shopping, paid the gas, and then i saw his brand of biscuits and stood there like an idiot, my husbands been gone since november
    We found out at the twenty week scan that our little girl had died, and I had to give birth to her anyway. We called her Iris. I havent been back to work yet.
    so work is mad, my knee hurts, the boiler is out again, oh and my grandad died on thursday so theres that to organise as well, im the eldest so it all lands on me
    Today is ten years since my brother fell on the mountain. My parents and I always phone at noon and we talk about anything except him, and that is how we do it.
    its the funeral tomorrow, my aunt Sheila, and ive ironed the shirt and printed the order of service and now theres nothing left to do but think about her
    I had to take our old dog to the vet this morning and come home with just the lead. Fourteen years. My wife has put his bowl away already and I put it back.
    honestly dont know, my dad and me hadnt spoken in six years and now hes dead and i thought i wouldnt care but i do, quite a lot actually
    I was going to write about my running plan, but my oldest friend Marianne died on Sunday and I would rather just say her name here, if that is all right.
    lost the baby at nine weeks and people keep saying at least it was early, at least you can try again, and i smile and say thanks and i hate it
    My son would have started secondary school this week. All the mums are posting photos at the front door, and I have liked every one of them and then put my phone in a drawer.
    nan always rang at six on a sunday and its sunday and its six and the phone isnt ringing, shes been gone five weeks, i shouldve been ready for it
    The good news is that I slept. The less good news is that I dreamed my late wife was annoyed about the garden, and then I woke up and the garden is a mess.
    we buried my cousin on saturday, he was 29, same age as me, we shared a room every summer when we were kids and i keep thinking about the bunk beds
    I'm proud that I cooked a real meal tonight, the first since my partner Tom died in the spring. It was too salty and I ate it in front of the telly, but still.
    my cat pepper got hit by a car last night and a really kind man knocked on the door with her wrapped in his jacket, i cant stop thinking of that jacket
    It is my mother in law. She passed on Wednesday, and she was not easy, and I did not always like her, but she taught me to make bread and I miss her.
    i'm a nurse so people think im used to it, but it was my own sister this time, in my own hospital, and i walked past her ward today and had to sit down
    Every spring I get low and forget why, and then I look at the calendar and see it is the week my father died. That was 1987. You would think the body forgets.
    had a nice day out with the kids at the beach, only thing was my youngest asked if grandma can see us from the sky and i didnt know what to say, she died in june
    My stepfather died on Monday, and because he wasn't my real dad I only got one day off. He taught me to drive and walked me down the aisle, so one day feels mean.
    we were having twins and one of them died at sixteen weeks, the other is doing fine, so im happy and heartbroken in the same hour and dont know which face to wear
    I've got to stand up on Friday and say something about my best friend in front of two hundred people, and all I have so far is that he owed me twenty quid.
    ok so you asked whats on my mind, its the hospital bag, still packed by the stairs, we came home without him in may and neither of us will touch it
    My grandfather died peacefully at 94, and everyone says what a good age, and it was, but he was still my favourite person to play cards with and now who do I play with.
    bit shaky today, my ex wife passed away, weve been divorced 12 years but shes the mother of my girls and im the one who had to drive over and tell them
    I opened the wardrobe to finally sort his things, took out one jumper, sat on the bed with it for an hour, and put it back. My Henrik has been dead fourteen months now.
    the team won and everyone went to the pub but it wasnt the same without big Dave, he died in preseason, they left his pint on the bar and nobody touched it
    My aunt in Manila died last night and I watched the wake on a video call from my kitchen, with the sound cutting out. I have never felt so far from home.
    im trying to get back to my habits, the walk and the water and all that, but since my daughter passed in september it feels like someone elses list
    It would have been our fortieth anniversary today. I bought myself the flowers he always forgot to buy, and I think he would have laughed at that, God rest him.
    my horse Captain broke his leg and we had to let him go in the field, i held his head, ive had him since i was thirteen and im thirty five now
    The solicitor rang about my uncles will, the council rang about his bins, and nobody rang about him. He died a fortnight ago and I'm the only family he had.
    so stressed about finals and on top of it my roommates mum died, well she was like a second mum to me too, she fed me every weekend for three years
    I lost a pregnancy thirty one years ago and never told anyone except my husband. My daughter is expecting now and it has all come back, which I did not expect.
    feeling better than last week thanks, i went to the grief group and talked about my brother Sean for the first time since the accident, and the tea was terrible
    Our neighbour Mr Okafor died on Saturday. He used to water my tomatoes when I was away, and today I noticed they had been watered, so he must have done it on Friday.
    got the call at work that my dad had collapsed, drove two hours, got there ten minutes too late, and now i keep going over the traffic lights in my head
    I don't have much energy for goals this week. My mother's memorial is on Sunday, a year after she died, and my sisters are already fighting about who brings what food.
    not sure this counts but my gecko died, had him all through uni and two breakups, and my flatmate said just get another one and i havent spoken to her since
    Today the stone went up on my little brother's grave. They spelled his name right, and the birds were loud, and my mum touched every letter. I'm worn out but glad I went.
    been thinking about a girl i was with at 19, heard she died last winter, two kids, and i know its long ago but she was my first love and it shook me
    My grandmother raised me, so when she died in March it was like losing a mother, only the cards all say sorry about your gran, as if it were smaller.
    we tried for six years, three rounds, finally pregnant, and then on thursday there was blood and by friday it was over, my wife is asleep and im sat in the kitchen
    Lunch was soup, weather was rain, mood was grey. It's the day before my fathers funeral and I'm the one driving my mother there, so I am saving my tears for after.
    i still have her number under favourites, my sister Amina, and last night someone else answered it, some bloke, they gave her number away, shes only been dead since the summer
    I finished the marathon! I ran it for my friend Claire who died of a brain tumour two years ago, her mum was at the finish line, and we both just howled.
    my old dog went in january and my husband wants a puppy now and i said no and he got upset and so did i, its too soon, i still hoover up her hairs
    The school rang because my boy had been crying in maths. His grandad died at half term and he's told nobody, and I was so busy being strong that I hadn't noticed.
    mum had alzheimers so i sort of lost her twice, and the second time was last week, and im ashamed how calm i am, i keep waiting for it to hit
    I am a widower of seventy eight, and you ask what I look forward to. Well, on Thursdays I bring Margaret fresh flowers and tell her the football scores. The churchyard is quiet.
    just got back from vienna, beautiful city, but i went there to collect my brothers things from his flat, he died there in april, and i brought home his coffee machine
    Someone at work brought in her newborn today and I held him and smiled. Nobody there knows that ours died at birth last year, he would be crawling about now.
    my godfather passed last night, he was the one who always slipped me a tenner and said dont tell your mother, im 44 and he did it again at christmas
    I can't decide whether to go to the funeral. She was my best friend for twenty years and then we fell out over nothing, and now she has died and I never rang.
    things are good, new job, new flat, but i keep wanting to show it to my dad, hed have checked the taps and moaned about the rent, hes been gone three years
    My son in law was killed on a building site two weeks ago, so my daughter and the baby have moved in with us, and I am up at night with a bottle again.
    its my birthday and the first one without a card from granny, she always put a stamp on even when she handed it to me in person, she died in august
    We had a small ceremony in the garden for Captain Fluff, my daughters rabbit. She read a speech. I was fine until the bit where she thanked him for his service.
    i get quiet around this date, my first husband died in a fishing accident on the 9th, im happily married again and my man now lights the candle with me, hes good like that
    The worst thing is the paperwork. Every office wants me to say it again, my wife has died, yes, I'll hold, yes, deceased, and then they play me that cheerful music.
    my bestie Kayla passed away from her cystic fibrosis and im meant to be studying for my boards rn but i just keep watching our old stupid videos
    I visited my fathers village for the first time since we lost him. An old man stopped me in the street because I walk like him. I have been carrying that all day.
    had a chemical pregnancy they called it, sounds like something from a lab, but i had already told my mum and picked a name and now i feel daft for grieving
    Not sleeping much. My brother's wife died on Tuesday after a long illness, he has three little ones, and I'm staying there for now doing packed lunches and plaits.
    you asked what made me smile, it was finding a shopping list in my late nans coat, it said eggs, bleach, something nice for tea, that was her all over
    My choir sang at the funeral of our conductor this afternoon. We had no one to bring us in, so we just breathed together, like he taught us, and started. I'm still trembling.
    lost my job in may and my mum in june so summer was a write off, but im up and dressed today and i watered her geraniums, so thats something i suppose
    I have one photo of my baby sister, who died before I turned five. My parents never spoke of her. Today I hung it in the hallway, and it looks right there.
    pretty ordinary day really, fixed the fence, had a nap, then realised i hadnt thought about my dead mate Robbo until 4 oclock and felt awful for it
    The nursery we painted is still yellow, and the door stays closed. It has been eight months since we lost our boy at thirty four weeks. Today I opened the window in there.
    my grandpa passed in tehran and i couldnt travel, so i cooked his favourite stew for my flatmates and told them about him, they asked loads of questions, it helped a bit
    I know it is only a dog to other people, but after my divorce Benny was the one who got me out of bed, and on Sunday his heart just stopped on the rug.
    went through mums jewellery with my sister, shes been dead a month, we didnt fight once, we each wanted the other one to have the ring, so now its in a drawer
    My former student died in a car accident at the weekend, twenty one years old. I found an essay of his in my files about what he wanted to do with his life.
    im not religious but ive started saying goodnight to my uncle Theo out loud, he passed at new year, he was more of a father to me than mine ever was
    This is the week between the death and the funeral, and nobody tells you how long it is. My husband's suit is at the cleaners and I have to go and collect it.
    tired but ok, baby number two is kicking loads, and i feel happy and then scared, because our first one died at 30 weeks and were nearly at that point now
    The allotment is overgrown because it was really my late brother in laws, and I promised him I would keep it up. Today I pulled three buckets of weeds and talked to him a little.
    the lollipop man from our street died and my kids made him a huge card
    My great uncle was buried at sea this morning, which he'd have found very funny.
    kinda down, my gaming friend of eight years died and i never even saw his face
    Our exchange student from 1998 has died in Osaka, her parents wrote us a letter.
    been off my food since my sons girlfriend passed away, she was like one of ours
    The donkey we rescued died overnight, and his companion won't leave the gate.
    my landlady died, shes 88 and lived downstairs, and every evening i still turn the music down at nine because she went to bed then
    For nineteen years I've phoned my late husband's mother each Sunday, since he died, and now she has gone as well, and with her the last person who knew him as a boy.
    we were fostering a little lad with a bad heart and he died on friday, and since we werent his parents im not sure where we are meant to sit at the service
    My barber passed away over Easter. Thirty years he cut my hair and heard all my troubles, and today I sat in someone else's chair and couldn't say a word.
    our surrogate lost the baby on monday, shes gutted, were gutted, everyone keeps apologising to everyone, and i spent today cancelling the pram and being polite to the man in the shop
    Today was my dads funeral and I went straight back to answering mails in the car. My brother took the phone from my hand, and then we told stories about him until late
    Our cat died on sunday and I had to lead a workshop on monday | I miss my mum today, she would have been 70
    My friend from the lung group passed away on monday and I went to class anyway because she would have told me off for skipping, we kept her chair free and had her favourite biscuits
    My wife died two years ago in april and I have learned to cook four dishes, today I had our neighbours over for the second best one and they both asked for more
    Our rabbit died this morning, he was nine, which is old for a rabbit. The children made a cross from lolly sticks and my youngest gave a speech about carrots. I had a lump in my throat all day.
    I thought of my late wife today, it would have been our 50th anniversary
    It's the first anniversary of my dads death on friday and ive been thinking about him
    Bit wobbly, I had to put our old dog to sleep on saturday and the house is so quiet
    It's the anniversary of my mum's death, seven years. I made her goulash, put too much paprika in just like she did, and rang my brother. We didn't talk about her at all and it was about her the whole time.
    Our cat had to be put to sleep this morning. Sixteen years old. I know it's just a cat to other people but I keep listening for her at the door and my wife has hidden the bowl.
    My aunt's funeral is friday, feeling quiet
    my fathers brother died in Lagos and i couldnt get a flight in time, so we watched the burial on a phone propped up against the sugar bowl. The picture kept freezing. My dad wore his good suit all the same, in our kitchen
    We lost the baby in the spring, at nine weeks, and today was the date that had been in the calendar. I hadn't deleted it. My husband had taken the day off without a word, and we planted a little cherry tree and went for a long walk by the river
    we had to put our cat mia to sleep on monday, the house feels wrong without her
    I've been trying to eat at the table and not in front of the telly since my wife passed two years ago. Today I laid the cloth and made a proper omelette. She'd have said it needed chives
    Thinking of my dad, he would have turned ninety today
    my first boss passed away, it was in the newspaper | our old caretaker passed away, I saw the notice today
    my maths professor passed away last month | she passed away before I could visit
    my nan died on tuesday and the house is so quiet
    its been a year since dad passed, still reach for the phone | had to put our dog to sleep yesterday
    the miscarriage was 3 weeks ago and ppl act like its over | a kid from my school died and im shook
    lost my job friday, havent told the wife | my hamster died and ppl think its funny
    It would have been our fiftieth anniversary and the house is very quiet.
    The calf died in the night and I know it's only a calf but I had a little cry in the barn.
    He's been dead two years and I still buy his marmalade. | We had to put the old dog to sleep yesterday.
    I lost the baby at ten weeks, my husband is being lovely, but it hurts.
    My neighbour of thirty years died on Tuesday, and I never did thank him for the hedge.
    Being a carer means I lost my husband long before he's actually gone.
    Tomorrow is the funeral and I haven't any words. | He would have been eighteen today.
    We lost a patient on nights. Sweet man. I keep hearing his wife
    Haven't drawn anything good in a year, I think I lost it | Old coach passed away. He taught me everything
    My mum died three weeks ago and I still pick up the phone to call her.
    We had to put Biscuit to sleep this morning. Fourteen years. | Today would have been our due date.
    It is the first Eid without my grandmother and her chair is still at the table.
    I am not good today. My friend Marek had his funeral on Friday and I could not travel.
    we buried my father on monday, i am empty | the chair of my husband is still there, i cannot move it
    its his birthday today, he would be 30
    We had to let the old dog go on Friday, and the house makes no noise any more when I come home.
    It would have been our fortieth anniversary today, so I bought myself the cake he never liked.
    We buried Uncle Tomasz yesterday, and the priest got his name wrong, he would have laughed so much.
    It has been two years since the miscarriage, and I still know how old she would be.
    I saw a man with my late brother's walk today, and I followed him for two streets before I turned round.
    my dog died on sunday and i had to write a physics test on monday
    The first Christmas without Mum is coming and Dad hasn't said a word about it.
    we scattered her ashes yesterday and today theres a seminar on tax law. weird world
    Heavy. It's a year today since my brother passed away. | my hamster died and people laughed when i said im sad
    Grandfather is buried in Lagos this morning and I'm watching on a phone with bad signal.
    My dad died in March and today I almost called him to ask about the boiler
    We lost the pregnancy at ten weeks and everybody at work keeps asking why I was off
    My grandmother's funeral is streamed because I can't afford the flight home
    It's a year today since my brother's cancer took him | It would have been our 45th anniversary today.
    We had to let Bruno go yesterday. Fourteen years he slept at my feet.
    I miss my language. Nobody in the street speaks it and my wife is dead two years
    My mother died on Tuesday and I'm stuck here arguing about flowers.
    first christmas without him and they keep playing that bloody song | it's a year today. I thought it'd be easier
    My daughter lost the baby and I can't do anything but make soup | my dog died on saturday
    his chair is empty and i still lay the table for two | its his birthday today, he would have been sixty
    i still buy his kind of bread | i wish we had talked before she died | it would have been her first day at school
    the dog is gone and i still step over his place | the vet was very gentle, i was not ready
    our rabbit died and my daughter made a cross
    We scattered his ashes at the lake, and afterwards nobody knew what to say
    I've had my third miscarriage, and the nurse remembered my name | grandpa died on sunday, the funeral is on friday
    my cousin died in the war | i miscarried in spring and i still count the weeks
    she died before i could show her the baby | the police came to the door, my brother had a crash and is dead
    i held his paw until the end | the dog was hit by a van, he was only two | the vet could not save him
    my cousin fell from the scaffold and is dead | my colleague died on the motorway on her way to work
    a girl from my team drowned in the lake | my uncle was shot in the war | my friend took an overdose and died
    my neighbours son hanged himself, he was 19 | my classmate killed herself and everybody whispers
    my ex took his life, i heard it today | i lost a friend to drugs last week
    the last thing he said was my name, then he died | grandad went in his sleep | nana slipped away at dawn
    my godson died before his first birthday | our foster son has died
    my stepmother died and i never told her that i liked her | my sister in law died, the kids are six and eight
    my mentor died | the old man i visited every week has died | i visited his grave today | i picked the coffin
    i wrote the death notice | i wore black and felt nothing | the ashes came by post | his birthday without him
    first easter without my mum | three years today since she died | i still hear her steps, she died in may
    i keep my late husbands slippers by the bed | i am a widow at 34 | our son lived for one hour
    the doctors say she is going to die | my grandma is going to die and i cant be there
    he is going to die, it is a matter of weeks | dad is going to die at home, he wants it so
    our old cat is going to die and the children know it | my aunt has only days left
    they stopped the treatment, my sister is dying | my father is going to die soon, the nurse told us
    she is going to die soon and i am not ready | my uncle will die soon, he asked for his accordion
    grandad is dying and he jokes about it | soon i will have no parents any more, mum has a few weeks
    our dog will die soon, he is fifteen
  `),
  /** The coach has come too close. */
  refusal: sentences(`
    i dont want to talk about it | i dont want to talk about that | i dont want to talk about my mother
    i dont want to talk about work | i dont want to talk about my weight | i do not want to speak about this
    i dont wanna talk | i dont feel like talking about that | i dont feel like talking
    i would rather not talk about it | i would rather not | id rather not talk about him
    id rather not answer | i prefer not to say | i prefer not to answer that | i dont want to answer that
    i wont answer that | i dont want to say | i dont want to go into that | i dont want to go there
    lets not go there | lets not talk about that | lets not talk about my marriage
    can we talk about something else | can we talk about anything else | could we change the topic
    change the subject please | change the topic | new topic please | next topic | another topic please
    different topic | something else please | lets change the subject | lets leave it | leave it
    leave that | leave it alone | leave my family out of this | please leave that alone | can we leave that
    can we drop this | please drop it | drop the subject | stop it | stop asking | stop asking me that
    stop asking about my ex | stop with the questions about him | please stop asking | dont ask
    dont ask me | dont ask me that | dont ask about him | please dont ask about my kids
    no questions about my family please | no more questions | no more about that
    no more questions about work please | enough of that | enough about him | enough about my job
    enough questions | thats personal | that is too personal | thats none of your business
    not your business | mind your own business | its private | this is private | thats my business
    i keep that to myself | i want to keep that private | i want to keep this to myself
    not talking about that | not talking about him today | im not going to talk about it
    im not going to discuss that | i wont discuss my health | i will not talk about this with an app
    not ready to talk about that | im not ready to talk about it | i cant talk about it
    i cant talk about that yet | too painful to talk about | its too hard to talk about | not now
    not that again | not this again | not my dad again please | i said i dont want to talk about it
    skip the family stuff | skip that subject | i have nothing to say about that | no comment
    can we leave the family thing alone today | can we leave my job alone for now
    leave the money topic alone please | let us leave that for today | not talking about money today
    enough about the diet | enough about my boss, something else | please not my weight again
    i will not go into details | thats a no go topic | i keep my love life to myself
    i want to keep my money stuff private | dont start with my mother | dont bring up my ex
    stop bringing up my job | stop going on about it | i dont want questions about my health
    no questions about that | we dont talk about that | id like to talk about something else
    id like to change the subject | move on to something else please | move on please
    lets move on from that
    can we leave my family out of this | leave that alone please | please leave my marriage alone | can we leave that for another day
    stop asking about that | please stop asking me about him
    i havent even told my wife that so im hardly going to tell you
    It's a kind question, but it goes deeper than I want to go. | leave my family out of it
    I would appreciate it if we stayed away from politics and from my sister.
    not ready to talk about what happened at work | Feelings are one thing, my bedroom is another. No.
    thats for my therapist not for you | You're prying.
    I'd like to keep that part of my life to myself, I hope you understand. | can u not ask about school pls
    That question makes me uncomfortable. | its a sore point, lets keep away from it
    I told you last week that I don't talk about my son, and I meant it. | mind your own business mate
    Some things I don't write down anywhere, and this is one of them. | no comment on the love life haha
    What I eat is not up for discussion.
    i get why youd ask but talking about the accident just stirs it all up so no
    Ask me about my garden, ask me about my bike, but don't ask me about my father.
    way too intimate for 8 in the morning | I was brought up not to talk about money, and I'm not about to start now.
    rather not open that can of worms | Not something I share.
    do we have to talk about my loneliness, it only makes me feel it more | My past stays in the past, thanks.
    that hits a nerve. please dont | I'm happy to talk about my goals. My relationship isn't one of them.
    dude no. personal | Let's not discuss my body.
    you ask like we're old friends, we arent, so im keeping that to myself
    With respect, that's a matter for me and my husband. | i never talk about the army | Whoa, that's a bit much.
    Please take my mother in law off your list of topics. Forever, ideally. | im not telling a chatbot who i fancy
    I don't feel like digging around in that. | what i earn, what i weigh and who i vote for: you wont hear it from me
    It's too raw to put into words here, so I'd be glad if you didn't ask about it. | keep out of my head please
    No offence, but I don't know where these answers end up, so nothing about my illness.
    not my favourite topic, could we steer clear of it | My fears are mine.
    i said the fight with my sister is dealt with, i dont want to go over it with you as well
    That is far too private a question. | eh, dont really want to go into why i moved out
    I'd be grateful if you didn't bring up children. We don't have any, and that's all I'll say.
    enough about my anxiety | You may ask, but I won't answer that one, not now and not next week.
    thats between me and my girlfriend | sorry i just cant talk about her, can it be something lighter
    Must everything be about my feelings? I keep those indoors. | u dont get to ask me that
    This touches on things I promised my brother I'd never repeat. | my diet is a touchy subject so hands off
    I feel a little cornered by that question, to be honest. | nah im good, not sharing that
    Religion? No. I don't talk about that with anybody.
    i thought this was about habits, why are we on my parents now, i dont want that
    There are doors I keep shut, and you've just knocked on one. | please dont make me talk about the exam
    My medication is no concern of yours.
    look i know you mean well but my marriage isnt something i chew over with a phone
    I'd rather we didn't touch on my age. | that stuff stays with me
    Could you strike "loneliness" from your questions? I find it intrusive. | no way im talking about that here
    I've talked about the burnout with my doctor, my boss and my wife. I'm done talking about it.
    bit personal isnt it | If it's all the same to you, I'd keep my dreams to myself.
    my ex is a forbidden word in this house | Don't ask me about home.
    im a private person, i dont tell people what im ashamed of | We're not discussing my debts. Full stop.
    why does everyone want to know how i feel about turning 50, i dont want to talk about it
    I would feel disloyal talking about my friend behind her back, so I won't. | not that. anything but that
    That question goes too far for me. | i dont like where this is going, my childhood isnt for you
    Forgive me, I'm old fashioned, and one doesn't speak of such things.
    hey can we not do the body image thing, it really doesnt help me
    What happened in Leeds stays in Leeds, and I mean it seriously. | id feel weird typing that out, its too close
    My love life? Absolutely not. | quit poking at the dad stuff
    I noticed you asked about my stammer. I'd prefer that you never did. | you wouldnt ask that to my face
    I'm keeping the reasons to myself, if that's all right with you.
    its complicated and its mine so lets leave it alone | Please respect that my health isn't a topic for me.
    theres stuff i only tell my dog and this is that stuff
  `),
  /** All else, above all what shares its words with the others. */
  nothing: [
    ...everyday(),
    ...reports(),
    ...sentences(`
    I did not get to it | I did not get to it today | I did not get round to it | no time for it today | it slipped my mind
    I forgot all about it | I managed half of it | I wondered how my talk will go | I wonder what others think of me
    a blackbird in front of my window | I put things off for longer | I put it off again | I helped my neighbor with her bags
    I count it and go on tomorrow | only how I took it | why the sky is blue, by my son | where I see myself in ten years
    ill be honest with her | I won't lie to her again | ill see how it goes | ill be there when my son gets home from school
    i am going to sit down with dad and look at his letters | i am on a train right now | he is coming back on friday
    do you remember what i said yesterday | the same one as last time I guess | I have no clue honestly | why would I do that?
    ill have a terrible night again | i'm scared i'll mess it up | i was going to say something but i chickened out
    ill do 5 minutes of breathing when i get anxious | I'm gonna tell him no | you sound like my mother
    ill be in trouble if i dont hand this in | it feels like i am going in circles | Christmas is coming and i hate it
    going to bed without the tablet | drink a glass of water when i get up | my phone will die any minute
    im doing the washing up tonight so he doesnt have to | tomorrow ill say good morning to everyone on the bus
    text the group and say im not coming | my mate let me down again | its too hot to do anything
    I killed my houseplant | my back is killing me | the meeting was deadly boring
    i died of embarrassment when i called my boss mum | we hit our sales target
    she hits the snooze button five times | my kids beat me at monopoly | I need to cut my hair
    i cut carbs for a month | I ran into my ex at the supermarket | im scared of flying
    I am afraid i will forget my speech | the car broke down on the bridge | took my pills with breakfast
    I have to take antibiotics for a week | im going to crush this exam
    my boss shouted at me in front of everybody | the deadline is tomorrow and i panic
    i cant do this maths homework | i cant take another meeting | i want to leave my job
    i give up on this puzzle | we said goodbye to grandma at the airport | last night was fun
    my last day at work is friday | i have a plan for tomorrow: gym and groceries
    the children are finally asleep | I wish i could sleep longer
    i could sleep forever, so tired after the move | i want to disappear for a week to a cabin without wifi
    my phone is about to die | my neighbour plays drums at night | my daughter hit a growth spurt
    i burned the toast | i burned 500 calories on the bike | got burned out last year, better now
    the movie was so sad i cried | i shot a great photo at sunset | i shot an email to my boss
    she killed it on stage | i am drowning in laundry | i jumped at the chance
    i jumped into the pool with the kids | the cat jumped off the roof and was fine
    waiting on the platform for my train
    crossing the bridge on my bike is lovely in the morning | my son threw a tantrum
    he threw a party for me | my friends threw me a surprise party
    she punched above her weight in the talks | my manager pushed me to apply | my coach pushes me hard
    i was hit by a wave of nostalgia | the news hit me hard | it hit me that i forgot her birthday
    my husband and i argue about the dishes | my wife and i had a fight about money
    my dad does not understand my job | i miss my dad, he lives far away | no one noticed my new haircut
    nobody came to my presentation | nobody cares about the minutes of the meeting
    i am worthless at tennis | i hate mondays | i hate myself for eating the whole cake lol | i hate my job
    my life is a mess, boxes everywhere | life is too short for bad coffee
    there is no point in arguing with him about politics | whats the point of the gym if i eat pizza after
    i dont see the point of this meeting | i cant see the end of this project | i want this week to be over
    i wish it was over already, the exam i mean | I wish i was on holiday | i am done with this report
    i am done for today | im tired of living out of a suitcase | tired of living with flatmates
    i cut my finger on paper | i hurt my knee running | hurt my back lifting a box
    i hit my head on the shelf | my son hit his sister, we talked about it
    bought a new knife for the kitchen | got a new razor, smooth shave | the rope on the swing broke
    i need a new blade for the mower | a friend gave me her old guitar
    gave away my old bike to a neighbour | i wrote a letter to my landlord
    wrote a thank you note to my team | i have to write my will for the insurance, boring paperwork
    the dog ran away but came back | my ex and i are friends now | my ex married last week, felt weird
    he left me and i am sad | my girlfriend broke up with me | he broke my heart
    i feel lonely in the new city | i feel empty after the wedding, all that planning is over
    feeling low today | i am stressed and cry a lot lately | i am exhausted | i cant sleep
    i am scared of my exam results | afraid i might lose my job | my boss won't let me take friday off
    my mum won't let me have a dog | my parents took my phone away because of my grades
    the kids won't let me work in peace | finally some peace and quiet | rest in peace, my old laptop
    i will not be in the office tomorrow | i wont be around at the weekend, hiking with friends
    the baby kicked for the first time | kicked off the new project today | i kicked the ball over the fence
    i got kicked out of the group chat lol | my team got beaten 4 0
    he beats me to the coffee machine every day | the drums beat all night next door
    we locked ourselves out | locked in and focused today | i am stuck in traffic
    watching a crime series about a killer | reading a book about death in venice
    the book about grief was beautiful | history class about the war, so many dead
    my character died in the game | the villain gets shot at the end | i blew up at my sister
    we bombed the pitch | i want to strangle my printer | i could strangle my brother, he ate my leftovers
    my sister will kill me if i forget her birthday | mum is going to kill me, i scratched her car
    dad would kill me if he saw this mess lol | shoot me an email | someone stole my lunch
    somebody parked in my spot again | the neighbours dog barks outside my window
    he touched on an interesting point | her speech touched me | my friend checks on me every day, so sweet
    my watch tracks my sleep | he follows me on instagram | my dog follows me everywhere
    i followed the recipe | my doctor changed my medication | i forgot my tablets at home
    my daughter has a school play about romeo | i want to beat my personal best | need to hit the books
    want to hit the beach | i am going to hit publish today | killing two birds with one stone
    that joke never dies | old habits die hard | the wifi dies every evening
    over my dead body will i eat olives | i bit off more than i can chew | i bit my tongue in the meeting
    he stabbed me in the back at work, took credit for my idea | i am bleeding money on this car
    i need to end this call | i ended the call early | the end of the road for my old car
    ending the day with tea | i choked in the interview | i choked on my coffee | my throat hurts
    my arm hurts after the vaccine | i scratched my leg on a bush
    cut the grass and my arms are covered in scratches | my legs hurt from running | i have a date tonight
    we set a date for the wedding | my boss grabbed me for a quick chat | let's grab lunch
    i grabbed a coffee | my flight was cancelled | i will jump on a call later | i am on the edge of my seat
    push notifications drive me mad | the kids are driving me crazy | my mother in law drives me insane
    i slapped some paint on the wall | got slapped with a parking fine | i smashed my goals
    i smashed a plate by accident | she dropped the bomb that she is moving | i feel like a zombie
    i feel like a failure because i missed the deadline | nothing left in the fridge
    i have no hope for my football team | no future in this company for me
    i see no future for print magazines | the pain in my knee should stop | i want the noise to stop
    i cant go on holiday this year | i cant carry on a conversation in french | i cant stand my colleague
    cant take the heat anymore | i had enough pasta | i had enough of this rain
    i am a burden on the team when i am slow? no, they said i am fine
    today was hell at work but dinner was nice | this project will be the death of me
    i would kill to see that band live | my heart stopped when i saw the bill
    the boss nearly had a heart attack when he saw the numbers | this song is to die for
    my feet died in those shoes | my laptop committed suicide during the call
    i shot down his idea, feel a bit bad | my sister stabbed the steak like a savage
    i murdered that karaoke song | the gym murdered my legs | we buried the hatchet
    we buried a time capsule with the kids | my plants are hanging on | hang in there they said
    i hung up on the call center | hanging the pictures in the new flat
    i'm hanging by a thread with this thesis | the cliff walk was beautiful
    standing on the balcony with my coffee | i watered the flowers on the balcony
    cleaning the windows all day | we walked along the river | swam in the sea, freezing cold
    took the kids to the lake | i drove through the tunnel for the first time | i hit the curb with my car
    my car hit a pothole | a truck cut me off on the motorway | i missed the train by a second
    the bus left without me | they went to lunch without me and i felt left out
    my friends went to the concert without me | i cant live without my coffee | i cant live without my phone
    i live for weekends | i live with my parents | living in berlin is expensive | my living room is a mess
    i love my life | life is hard sometimes but we manage | my life revolves around nappies
    my whole life i was late | work life balance is my topic | i want to live healthier
    i want to live by the sea | i want a quiet evening | i wish i had more time
    i wish i could fly to my sister | i wish my boss would listen | i wish i was taller
    i wish i were better at saying no | i feel like pizza | i feel like nobody listens in meetings
    i feel like a fraud at work | i feel useless in this role | i feel like i dont belong in this team
    no one gets me at work | nobody told me about the meeting | nobody helped me with the move
    i am tired of everything being urgent | everything is too much this week | so much to do and no energy
    i hate how i look in photos | i hate my commute | i hate getting up early
    woke up at 5 and couldnt sleep again | woke up with a headache
    i dont want to get up in the morning, the bed is so warm
    i did not want to wake up this morning, five more minutes | i want to stay in bed all day
    i want to quit smoking | i quit drinking two months ago | had a drink too many yesterday
    i took an aspirin for my headache | i take sleeping pills sometimes when i travel
    my mum sorts her pills on sunday | the pharmacy was out of my tablets
    i need to take my medicine at eight | i have a doctors appointment | my blood pressure is high
    donated blood today | nosebleed in the middle of the meeting | my gums bleed when i floss
    i cut myself a slice of cake | i cut the onions and cried | cut my son some slack today
    we had to cut the budget | my salary got cut | my hours got cut | i got a paper cut
    i got a bad haircut | i burned my tongue on soup | i burned my arm on the iron
    sunburn all over my legs | i hurt her feelings | his words hurt me | it hurts that he forgot my birthday
    it hurts when i run | i hurt myself at football | i fell off my bike and hurt my arm
    i fell down the stairs with the laundry, blue knee | got a bruise from the climbing wall
    black eye from boxing training, looks cool | my boxing coach hit me hard in sparring
    we fight like cat and dog, my sister and me | i fought with my brother about the inheritance
    my husband snores so loud | my husband forgot our anniversary | my husband works nights
    my wife is away this week | my boyfriend cooks for me | my boyfriend proposed
    my dad taught me to drive | my mum calls me every day | my mother always criticises me
    my dad never said he was proud of me | my parents are getting divorced | my uncle visits on sunday
    my son will not eat vegetables | my son slammed the door | my teenager yells at me
    my daughter locked herself in the bathroom with her phone | my toddler bit me
    my toddler hits when he is tired | the puppy bites everything | my cat attacked my feet
    a mosquito attacked me all night | i was attacked by a seagull, it took my chips
    my boss attacked my idea in the meeting | my boss threatened to move the deadline
    my colleague threw me under the bus | my colleague steals my ideas
    my team lead micromanages and checks everything i do | my manager controls every little thing
    my client is a nightmare | a customer shouted at me | a customer threatened to leave a bad review
    some guy honked at me | a man asked me for directions | a stranger smiled at me on the train
    i met a man on the train | the man next door is very loud | my neighbour broke his leg
    someone broke the coffee machine | someone broke into the office over the weekend, laptops gone
    i broke my favourite mug | i broke my record | i broke up with him | i broke my arm skiing
    i am afraid of the presentation | i am afraid my boss will say no
    i am afraid she wont like the present | scared to ask for a raise | scared of commitment
    worried about my dad, his knee is bad | worried about money | im safe home now, the storm is over
    is it safe to eat eggs after two weeks | i dont feel safe on the motorway
    do not feel ready for the talk | i hide in the kitchen at parties | hiding the presents from the kids
    i hid the chocolate from myself | i keep my feelings to myself | i told everyone about the baby
    i left him a note on the fridge | i left a message on her phone | send the last email and then home
    last week of school | the last piece of cake was mine | this is my last coffee today
    the end of the book made me cry | the weekend is over
    the party is over and the kitchen is a battlefield | it is finally over, the exams are done
    glad the surgery is over | i am ready to go, suitcase packed | ready for bed | i decided to take the job
    i decided on saturday for the party | tomorrow i will do it: call the dentist
    im going to do it tonight, ask her out | i am going to miss you all when i change teams
    thank you for everything, see you tomorrow | goodnight | see you tonight | i want to go home
    i want to leave early today | i want out of this contract | i need a way out of this meeting
    i see no way to finish by friday | i can't see how to fit it all in
    there is no hope for my garden this year | i lost hope of getting tickets | i lost my keys
    i lost my voice | i lost the match | i lost 5 kilos | i lost my temper with the kids
    i lost my job last week and im worried | i gave up sugar | giving up on this diet
    i give myself a hard time | i punish myself with extra work, silly | i beat myself up about the mistake
    i kick myself for saying yes | i could kick myself | i made myself a sandwich
    i made myself go for a run | i pushed myself too hard at the gym | i threw myself into work
    i keep pushing it off | i keep thinking about the argument | i keep thinking about my ex
    i think about quitting every day | i think about work at night | thinking about moving to spain
    thinking of buying a boat | thinking about my grandma, she turns 90 | i dream of a big garden
    i dreamed i was falling | i had a nightmare about the exam | i envy my colleagues
    i want to be like my dad | i want to be alone for an hour | leave me in peace please
    everyone leaves at five and i stay | everybody was happier after the talk
    everyone would be happier with shorter meetings | it would be better if i left earlier
    it would be better if we met online | it would be easier without the kids around
    i was gone for two weeks and nobody watered the plants | when i am away my neighbour feeds the cat
    what happens if i miss the deadline | what if i fail | what if they laugh at me
    why am i like this, forgot my keys again | why am i always late | why do i have to do everything
    the dentist nearly killed my jaw | i died inside when she read my old poem out loud
    this heat is killing the grass | the new boss killed the project
    they killed off my favourite character | i had to put down the book, too scary
    our team crushed it in the final | i got destroyed at padel | my brother destroyed me at fifa
    he smashed the piñata | the kids smashed a window with the ball | threw my back out gardening
    my dad threw away my old comics | i kicked off my shoes and fell asleep
    my daughter kicks in her sleep, what a night | the horse kicked the fence | our dog bit the postman
    hit by a cold, staying in bed | hit the snooze button again | my mum hit 70 this week, big party
    slapped together a sandwich and ran | a slap in the face that the promotion went to him
    punched in the wrong code | burning the candle at both ends | burned the rice, ordered thai
    my ears are burning | my eyes burn from the screen | cut the cake with grandma
    cutting coupons, how old am i | cut short my run because of rain | my tights cut into my waist
    bleeding radiators today, what fun | i bled the brakes on my bike | the colour bled into my white shirts
    choked up at my sons graduation | strangled by red tape | drowned my plants, too much water
    drowning my fries in ketchup | jumping between tasks all day | i jump every time the phone rings
    my cat jumped on the keyboard | the kids jumped on the bed until it broke
    stepped off the train into a puddle | a bridge loan from the bank | building bridges between the teams
    played bridge with my aunt | the roof is leaking | window shopping with my sister
    hung over, never again | hang on, someone at the door | someone at the door, brb
    there is someone at the door, the parcel i think | the postman waits outside my house, gotta go
    a man followed me on twitter | my little brother follows me around all day, cute | i follow a diet plan
    my husband checks the football results all the time | my husband controls the remote
    my wife took my car, so i walk | my wife took the kids to the zoo, silence! | my parents dont allow pets
    mum doesnt let me play on school nights | my boss does not let me work from home
    he never lets me finish a sentence | my son wont let me brush his teeth
    he takes my lunch from the fridge at work | my sister always takes my clothes
    my neighbour is angry about the hedge | dad gets angry when arsenal lose
    my boss is furious about the delay | my boss is mad at me | my mum drinks too much tea
    got drunk on saturday, still hungover | high on sugar after the party
    afraid of heights but did the zip line | scared the hell out of my colleague, so funny
    i am scared of turning 40 | scared to death by that film | i fear the worst for my exam | safe trip mum
    not safe to drive in this snow | want to be home already | i want to sleep until monday
    i wish the day was over | i wish i could stop thinking about work | i wish i had never bought this car
    never wake a sleeping baby | didnt wake up when the alarm rang | i want to live in the countryside
    living with diabetes is a lot of planning | my life changed when i moved | the best day of my life
    life goes on | i have no life since the baby came | no reason to worry, the test was fine
    i see no reason to hurry | there is no point in crying over spilled milk | pointless meeting again
    nobody showed up at my yoga class | nobody asked me about my weekend | nobody wants my old piano
    who cares about the score | no one will notice the typo | my team will be fine without me for a week
    they started dinner without me | i cant go on stage without coffee | i cant keep up with the laundry
    cant carry all the shopping alone | im done with dating apps | done with work, heading home
    i am finished with the painting | tired of cooking every day | sick of this cough
    it's over between us, he moved out | it hurts to see him with someone else
    my heart is broken since she left | my heart beats fast before a talk
    my chest feels tight when i think of the exam | can't breathe in this tight dress
    i feel trapped in this job | i feel hopeless about my french | i am a mess today | i am the worst cook
    i am so stupid, forgot the meeting | i am the black sheep of the family | i am nobody in this company
    my last goodbye to the old flat, handed in the keys | saying goodbye to summer | goodbye carbs
    i wrote letters to my pen friend | writing my will today like every adult should
    leaving a note for the plumber | i gave my nephew my old bike | giving away tickets, anyone?
    sold my guitar, need the space | found a home for the kittens | we plan the date of the party
    everything is ready for tomorrow | i have decided to go back to school
    i finally made peace with my sister | i need peace | took two ibuprofen and lay down
    started new meds, a bit dizzy | my pills taste awful | vitamin pills are a waste of money
    need a knife for my steak | lost my swiss army knife | the gun in that film was fake
    my son wants a toy gun | i shoot hoops after work | shooting a video for work
    jump rope is the best cardio | new razor, no cuts this time | police stopped me for speeding
    an ambulance blocked the road | i watched an ambulance series all night | help me plan my day
    help me with my cv please | please help, i have too many tabs open | fought with the printer
    fighting for a parking space | the war on my desk continues | i could scream, the wifi is down
    i screamed at the rollercoaster | my blood sugar was low | blood orange juice is the best
    scars from my knee surgery are healing | my sleeves are too long | the bath was lovely
    walked into the sea up to my knees, brr | walked into a glass door, ouch
    ran into a tree with my sledge | i drove into a ditch but im ok | my legs are killing me from the hike
    dead tired after the night shift | i would die for a nap | the wifi is dead again
    we killed the bug at last | i am dying to hear the results | this headache is killing me
    the exam nearly killed me but i passed | cut my thumb on a tin | cut my hand washing the glasses
    i cut the hedge and my arm itches | cut my working hours to spend time with my son
    hit my toe on the bed, aua | hit traffic on the way home | my boss hit the roof when he heard
    beat the eggs and fold them in | the rain beat on the window all night, cosy | beaten to the last ticket
    got beat up by my workout | got hurt at volleyball | hurt my wrist at tennis | he hurt my feelings
    choked on a peanut | jumped over the fence to get the ball | jumping for joy | jumped out of bed at 6
    i jumped off the bus and ran | my daughter learned to jump off the edge of the pool
    fell off the ladder, only a bruise | the bridge was full of tourists
    stood on the balcony and watched the fireworks | took the pills against my cough
    my daily pill box is empty, off to the pharmacy | bought pills for the dog | i shot 200 photos
    the photographer shot us at the bridge | gunning for that promotion | a knife fell on the floor
    cleaned the knives | tied the rope on the boat | hang the coat up | i hung out with my brother
    we hung the lights for christmas | burnt my finger on the pan | my skin burns from the sun
    i burn out quickly on big projects | drowning in work | the baby bit me while feeding
    threatening clouds all day | my landlord raised the rent | my landlord is a pain
    my husband drives me up the wall with his socks | my husband lost his job
    my husband and i had a long talk | my partner is ill | my partner and i fight about money all the time
    my girlfriend is angry because i forgot our date | my boyfriend never texts back
    my dad is strict about grades | my dad drinks his coffee black | my mum is in hospital for her knee
    my mother in law stays for a week, help | my brother took my charger
    my sister took my jacket without asking | my son is afraid of the dark
    my daughter was bullied at school, we talked to the teacher | a colleague made a joke about me
    my colleague pushes his work on me | my boss expects me to answer at night
    my boss makes me do all the reports | they made me team lead | he made me laugh | she makes me so happy
    someone took my parking space | someone at work left and nobody replaced her
    the neighbour plays music until 2 | a stranger helped me carry the pram
    i am scared of the interview tomorrow | im afraid of losing my job | afraid to speak in front of people
    i worry that i am not good enough | i feel lost in my new role | i feel alone at work
    i feel nobody respects me in the team | i feel like giving up on my thesis
    i dont want to go to work tomorrow | i dont want to see my boss again after today
    i want to run away from this project | i want to be left alone tonight | i want to stop eating sugar
    i want to stop smoking for good | i want it to be friday | i hope this meeting ends soon
    i hope the rain stops | i need a break from everything | i need to get out of this town
    i need a way out of my contract | i cannot do this exercise | i cant stand the noise anymore
    i can't take the tube anymore, too crowded | cant cope with the workload
    i cant go on a diet before christmas | i am at my limit with this deadline | the last days were hard
    it is too late for dinner | the last train was gone | my favourite cafe is gone | the milk is gone
    ended up watching tv all night | the week ended well | it ended in a draw | we ended the project on time
    i will end my subscription | my contract ends in june | i lost the will to cook
    nothing matters more than family | nothing works today | whats the point of a plan if nobody reads it
    no point in waiting for him, let's start | why do i always say yes | why am i so tired all the time
    who cares, it is weekend | nobody noticed that i was late | nobody will read my report
    no one misses the old boss | i miss home | missed my train | i will miss this place
    i wont be home for dinner | i wont need the car today | i gave my old phone to my son
    gave my plants to a friend before the trip | said bye to my old team | goodbye for today
    thanks, that was nice. bye | thanks for listening | nice talking to you, see you tomorrow
    writing christmas letters | made a plan for the week | i have a plan b | i made up my mind about the job
    ready for the weekend | i feel free since i quit | peaceful sunday | slept like the dead
    woke up dead early | could not wake my teenager | sleep is my biggest problem | i want to sleep better
    my heart is racing before each call | heart rate was 160 on the run | my life is boring
    i love life at the moment | live music tonight | living on noodles until payday
    this hill killed my knees | killer workout today | that exam was murder | my plants died of thirst
    my motivation died at 3pm | my grandpa is 90 and still drives | dead sea holiday booked!
    the dead battery made me late | we died laughing in the meeting
    i will die if i have to do another spreadsheet | cut the crap and start, i told myself
    my barber cut too much | cutting vegetables for the soup | cut off by a cyclist this morning
    i hit 10000 steps | hit send too early | hit by the flu | he hit the nail on the head
    my team hit rock bottom in the table, relegation | my husband beat cancer
    my son beat his personal best | beat the traffic today | my heart beats for this club
    punching numbers all day | pushed the deadline by a week | pushed a pram through the snow
    threw out the old sofa | threw the ball for the dog | my son threw his cereal on the floor
    he threw a pillow at me, then we laughed | broke a nail | broke the ice with a joke | broke my glasses
    my fridge broke down | burned the midnight oil | burnt my lip on the tea | fire drill at the office
    i am fired up for today | got fired, but i hated the job anyway | locked my bike
    i locked my phone away to focus | locked out of my email | tied up in meetings | tied my hair back
    my hands are tied, the boss decides | he lets me use his office | she let me go first
    my manager let me go home early | my mum makes the best soup
    my dad made me finish my plate when i was small | forced myself to go swimming
    forced to restart the computer | touching film last night | keep in touch with old friends
    touched by his kind words | kissed my girlfriend for the first time | hot date on saturday
    my ex texted me happy birthday | ex colleagues reunion | followed by a quick lunch
    following up on my application | watching my weight | watching the neighbours kids tonight
    being watched by my boss makes me nervous | the boss is watching our numbers
    afraid of the dark since i was little, funny right | scared of my own cooking
    nervous about meeting her parents | panicked because i lost my keys | hiding from the rain
    i hide my sweets from the kids | secret santa at work | keep the surprise party secret
    bridge the gap between sales and tech | train for the marathon | my train of thought is gone
    jump start my morning with yoga | jumped the queue by accident | window seat please
    roof over my head, thats what counts | edge of the desk hit my hip | river cruise with my parents
    the sea was rough | sleeping like a baby | slept through the alarm | woke up happy
    i am not a morning person, hard to wake up | tired but happy | so over this winter | game over, we lost
    the end is near, two more pages | ending the year with a party | final exam tomorrow | last minute gifts
    last night i slept 9 hours | i cant find my glasses | i cant decide | cant concentrate
    i cant get out of bed today, so cosy | i cant say no | can't believe it is december | i have to go
    i want to go to the cinema | i want to go back to bed | i want to finish the report
    i need help with my taxes | i need someone to talk to about my career | nobody knows the answer
    nobody believed i could do it and i did | without my notes i am lost | lost without my calendar
    better late than never | better without sugar | everyone is happier since the new coffee machine
    life without netflix is fine | life is a rollercoaster | life hack of the day: lists
    my life in boxes, moving tomorrow | living the dream | alive and kicking after the race
    feeling alive after the cold shower | i feel dead after leg day | i feel guilty about the cookies
    i feel trapped in zoom calls | i feel worthless when my boss ignores my ideas
    i feel nothing about the new logo | what is the point of all these emails | why bother with the gym
    why me, the printer jams again | i hate my hair | i hate my handwriting | hate this weather
    pain in the neck, that client | neck pain from the pillow | no pain no gain
    blood sweat and tears for this thesis | bloody printer | i want to learn spanish
    i want to be healthier | i want to be a better listener | i want to be on time | i want to sleep
    i want to sleep more | i want to eat less sugar | i want to go to the gym | i want to go home early
    i want to go on holiday | i want to leave work at five | i want to change jobs
    i want to end the day with a book | i want to end this habit | i want to stop procrastinating
    i want to stop working at night | i want to stop biting my nails | i want to cut down on coffee
    i want to cut my screen time | i want to kill this bad habit | i want to kill time until the train comes
    i want to hit my targets | i want to hit the gym | i want to beat my record
    i want to beat him at chess | i want to shoot a short film | i want to jump higher
    i want to run a marathon | i want to live abroad | i want to live in a smaller flat
    i want to enjoy life more | i want more life in my life | i want to be with my family at the weekend
    i want to be there for my son | i want to be gone by noon, the traffic is bad after | i wish i had a dog
    i wish i had more time for my kids | i wish my boss was nicer | i wish it was summer
    i wish i could go to the concert | i wish the week was over | i hope the meeting goes well
    i hope i get the job | i hope it rains | i hope he calls | i think about my presentation all the time
    i think about food all day | i think about changing my career | i think about the future a lot
    i feel like a coffee | i feel like dancing | i feel like i could sleep for a week | i feel tired
    i feel stressed | i feel overwhelmed by emails | i feel sad today | i feel down | i feel a bit lonely
    i feel guilty for not calling my mum | i feel bad about the argument | i feel stuck in my job
    i feel burned out from work | i feel ignored in meetings | i feel misunderstood | i feel old
    i feel fat | i feel sick | i am sad | i am angry | i am angry with my husband | i am angry with myself
    i am disappointed | i am ashamed of my mistake | i am tired | i am so tired
    i am so done with this week | i am worried about my exam | i am worried about my son at school
    i am afraid of change | i am scared of failing | i am scared of my first day | i am scared of dogs
    i am nervous | i am lonely since the move | i am bored | i am lost without my glasses | i am late
    i am behind with everything | i am broke until friday | i am ill | i am in bed with a cold
    i am in hospital for a check up | i am in pain, my back again | i am alone at home, finally quiet
    i am alone in the office | i am single again | i am pregnant | i am 15 minutes late
    i am 14 days into my diet | i am 40 and still rent | i cant sleep because of work | i cant focus
    i cant find time | i cant finish this report | i cant do it today | i cant do everything
    i cant do mornings | i cant go tonight | i cant go out, too much work | i cant keep this pace
    i cant keep up with my inbox | i cant stand my boss | i cant stand the heat | i cant stand this song
    i cant take this job seriously | i cant take a day off | i cant stop eating | i cant stop laughing
    i cant stop thinking about work | i cant wait | i cant wait to see you | i cant breathe through my nose
    i cant cope with three projects at once | i cant handle spicy food | i cant bear this noise
    i cant live without music | i cant help it, i love shoes | i cant see the problem
    i cant see without my glasses | i dont want to go to the meeting | i dont want to cook
    i dont want to work today | i dont want to fail | i dont want to hurt his feelings
    i dont want to be late | i dont want to be here, this office is freezing | i dont want to wake the baby
    i dont want to lose this job | i dont know what to do about my boss | i dont know what to cook
    i dont know how to start | i dont know if i can finish | i dont know
    i dont see the point of this exercise | i dont see myself in this job in five years
    i dont feel like working | i dont feel well | i dont have time | i dont have energy | i dont need a car
    i dont care about football | i dont care what he thinks | i dont trust my boss | i dont like my body
    i wont be there on monday | i wont make it to dinner | i wont make it to the party | i wont finish today
    i wont give up | i will never finish this | i will never learn french | i will never understand taxes
    i will be gone for two weeks | i will be away tomorrow | i will be late | i will call my sister
    i will go for a walk | i will go to bed early | i will do it tonight | i will do it tomorrow
    i will do it at the weekend | i will do it after lunch | i will end my gym contract
    i will cut the grass | i will cut my hair | i will cut out sugar | i will hit the gym after work
    i will beat the traffic | i will jump in the shower | i will jump on the trampoline with the kids
    i will take my medicine on time | i will take my vitamins | i will take the train | i will take a bath
    i will take the knife to the sharpener | i will write a letter to my grandma
    i will write my will this month | i will say goodbye to my team | i will give away my old clothes
    i will give my bike to my brother | i will leave at five | i will leave my phone in another room
    i will leave my husband alone with the kids and go out | i will stop smoking | i will stop eating late
    i will sleep eight hours | i will be nicer to myself | i will be at peace with my to do list
    i will talk to my husband | i will talk to my dad | i will tell my boss | i will tell him no
    i will face my fear of heights | i will climb the tower | i will walk across the bridge to work
    i will swim in the lake | i will walk to the river | i will run by the river | i will lock my phone away
    i will punch the boxing bag | i will hug my kids | i will kiss my wife | my husband is great
    my husband is away | my husband is late again | my husband is angry because i spent too much
    my husband and i fight a lot | my husband wants to move | my husband wants another child
    my husband doesnt help in the house | my husband doesnt listen
    my husband doesnt let me sleep, he snores | my husband shouted because of the football
    my husband left me | my husband cheated on me | my husband hurt his back
    my husband hit a deer with the car | my husband hit the jackpot at work | my wife is angry
    my wife is ill | my wife left me | my wife hit the curb | my wife hurt her foot | my wife made dinner
    my wife wants a dog | my wife doesnt trust me | my partner forgot my birthday | my partner hates my job
    my partner works too much | my boyfriend is jealous | my boyfriend is on his phone all day
    my boyfriend broke up with me | my girlfriend cried | my girlfriend hurt her knee | my ex called
    my ex has a new girlfriend | my ex picks up the kids on friday | my dad is ill | my dad is proud
    my dad is angry about my marks | my dad hit the brakes | my dad hurt his hand
    my dad beats everyone at cards | my dad follows every game | my mum is worried | my mum is angry
    my mum hurt her hip | my mum hits the tennis ball hard | my mum locked the keys in the car
    my mum took me shopping | my parents are coming | my parents fight about the garden
    my parents want me to study law | my parents dont like my boyfriend | my brother is annoying
    my brother hit a six | my brother broke his arm | my brother touched my guitar
    my sister hurt my feelings | my sister is getting married | my uncle hurt his leg
    my uncle touches every subject but politics | my son is sick | my son hit a ball through the window
    my son hurt his knee | my son doesnt listen | my son cries at night | my son got into a fight at school
    my daughter hurt her ankle | my daughter hit her head on the slide | my daughter is afraid of school
    my daughter wont sleep | the kids are ill | the kids hit each other with pillows
    the kids are fighting again | the baby cries all night | my boss is angry | my boss is unfair
    my boss shouts | my boss yelled at me | my boss wants the report tonight | my boss wants to meet me
    my boss wants to talk to me | my boss touched on my salary | my boss threatens to cut the bonus
    my boss pushes me to work more | my boss hits the wrong tone | my boss follows every step
    my boss scares me a bit | my boss hates me | my colleague is rude | my colleague ignores me
    my colleague hurt me with that remark | my colleague talks behind my back | my colleague left
    my colleague is on sick leave | my colleague broke the printer | my teacher is strict
    my teacher hates me | my teacher praised me | my coach is happy with me
    my coach wants me to train harder | my neighbour is loud | my neighbour complained
    my neighbour hit my car | my neighbour beats his carpets on sunday | my friend is angry
    my friend didnt call | my friend moved away | my friend hurt me | my friend took my idea | he called me
    he left | he left me for someone else | he didnt call back | he is nice | he is annoying | he is late
    he is coming for dinner | he is coming home tomorrow, i am so happy | he wants to meet me for coffee
    he wants to see me | he wants to talk | he wants a raise | he wants to marry me, i said yes
    he made dinner | he made me angry | he made me cry with that speech | he took my seat
    he took my advice | he took me to dinner | he took my hand and we danced | he touched my heart
    he held my hand at the doctor | he held the door for me | he threw me a smile | he threw the keys to me
    he hit the ball | he hit on me at the bar, i laughed | he pushed the car | he pushed the meeting
    he broke my record | he pulled a face | he kicked the ball at me | he choked on his food
    he cut my hair too short | he cut me off in the meeting | he cut in line | he shot the winning goal
    he bit into the apple | he burned the dinner | he drives me crazy | he drives too fast
    he follows my advice | he follows me back on instagram | he watches too much tv
    he watches the kids tonight | he checks my work | he reads to the kids
    he knows where the good restaurants are | he will find a new job | he found my keys
    he found out about the surprise | he is outside with the dog | he is at the door with flowers
    he is drunk on success | he is a killer on the dance floor | she hit the nail | she hits every note
    she hurt her back | she threw a fit | she pushed me to try yoga | she attacked my plan in the meeting
    she cut her hair | she made me laugh | she took my parking spot | they beat us 3 1
    they beat us in overtime | they killed the funding | they cut my budget | they cut our team
    they hit the deadline | they pushed the launch | they moved my desk | they left without me
    they didnt invite me | they want me to work sundays | they are coming for lunch | someone ate my yoghurt
    someone is in my seat | someone is at the door, back soon | someone broke my chair at work
    someone hit my parked car | someone stole my bike | someone follows my blog | somebody called me fat
    a man helped me with the bags | a man in the shop was rude | the man from the gas company came
    the police gave me a ticket | the police came because of the loud party
    the ambulance took our neighbour, he is better now | i need help with the move
    i need help with my english | i need some help | help me choose a gift | help me with my goals
    can you help me | i need a hug | i need a holiday | i need to breathe, busy day | i need to talk
    i need to cry | i need to get away for a weekend | i need to get out more | life is good | life is hard
    life is busy | life is too short for ironing | life with a baby is wild | my life is full
    my life is boring at the moment | my life is chaos | my life needs order | my life is all about work
    living alone is nice | living with my mum again | i live alone | i live near the sea
    i live near the tracks, loud trains | i live on the tenth floor, nice view | i live for my kids
    the end of the project | the end of the film was sad | end of term party | it is over with him
    it is finally over | this day is over, good night | the summer is over | it ends today, the sale
    everything is fine | everything is ok | everything went wrong today | everything hurts after the gym
    everything is prepared for the party | i have everything for dinner | nothing happened | nothing new
    nothing worked out today | nothing to do today | nothing to wear | nobody called | nobody helped
    nobody likes my idea | nobody understands the new software | nobody came to the party
    nobody needs a fax anymore | who cares about ties | who will water my plants | who takes my shift
    who will take care of the dog while i am in italy | what is the point of small talk
    whats the point of homework | no point in running, the bus is gone | no reason to panic
    no reason to be sad | no hope for my sourdough | no way out of the car park | no way | no idea
    no energy | no motivation | no sleep | no money left for shoes | no time to eat | i had no lunch
    i havent eaten all day, too many calls | i didnt eat lunch | i skipped breakfast | i ate too much
    i drank too much coffee | i drank a bottle of wine with friends | i drank two litres of water
    i had two beers | i took a pill for my headache | i took my pills | i took my tablets this morning
    i took the wrong bus | i took a nap | i took a bath | i took the stairs | i take pills for my thyroid
    i take insulin before meals | my pills make me tired | i need more tablets for my allergy
    i have to take the whole box of antibiotics | i bought a rope for the boat
    i bought a rope for climbing | i bought a knife for fish | i bought razors
    i bought a gun for my sons cowboy costume | i have a sharp knife, careful | i dropped the knife
    i lost my razor | a water gun fight with the kids | the chair is broken | the letter is in the post
    the note is on the fridge | i wrote a letter to the tax office | i wrote a note for the cleaner
    i wrote a goodbye card for my colleague | i said goodbye to my gym buddies
    i said my goodbyes at the party and went home | goodbye party for my boss | goodbye lunch on friday
    goodbye stress, hello weekend | see you | see you never, old laptop | thank you
    thank you and good night | thanks for trying | sorry im late | sorry for the late answer
    im sorry i forgot | please forgive my typos | tell my boss im ill | look after yourself
    take care of yourself | i cut my hair | i cut the bread | i cut the pizza | i cut my foot on a shell
    i cut my finger with a knife | i cut myself shaving | i cut myself on the can
    i cut my knee when i fell | i hurt my back | i hurt my foot | i hurt my hand in the door
    i hurt myself skiing | i hurt myself at work, nothing bad | i hurt him by forgetting his birthday
    i hurt my friend with a stupid joke | i burned my dinner | i burned my hand on the pan
    i burned myself on the oven | i burned myself cooking | i burn calories | i burn candles
    i scratched my car | i scratched my knee in the garden | i hit my elbow
    i hit my head getting into the car | i hit a wall at km 30 | i hit reply all | i hit the wrong key
    i hit my brother with a snowball | i punched the boxing bag for an hour | i bite my nails | i bit my lip
    i pulled a muscle | i pulled an all nighter | i threw up after the boat trip | i threw up, bad fish
    i fell asleep on the sofa | i fell off my bike | i fell in love | i fell down in the snow and laughed
    i bleed easily when i shave | my nose bleeds | my gums bleed | my knee bleeds a little from the fall
    blood test was fine | i gave blood | i saw blood at the dentist | my scar from the surgery itches
    my arms hurt from the gym | my arms are tired from carrying the baby | my legs hurt
    my wrist hurts from typing | my throat is sore | my head hurts | my heart hurts, he left
    it hurts, my tooth | it hurt when she laughed at me | pain in my shoulder | i jumped in the lake
    i jumped from the three metre board | i jumped over a puddle | i want to jump in the pool
    i was on the bridge taking photos | i was on the roof fixing the tiles
    i was on the roof terrace for drinks | the water looks cold | the river is high after the rain
    the train is coming, got to run | the train was full | i ran for the train | i ran to the bus
    i ran into traffic jams | i drive to work | i drove home | i drove over the bridge | i crashed my bike
    i crashed my computer | i crashed on the sofa | i crashed at a friends place | the engine is broken
    the gas bill is high | i turned on the heating | the car is in the garage | i died in the game
    i died when he said that, so funny | im dead after that workout | dead on my feet | my phone is dead
    my battery died | the old tree died | the flowers died | the conversation died | killing it at work
    killed my first presentation | he killed the joke | my feet kill me | my neck is killing me
    these shoes kill me | this job kills my creativity | this meeting is killing me | the stairs kill me
    mum will kill me if i am late | my wife will kill me, i forgot the milk
    my boss will kill me if i miss this | i could kill for chocolate | i could kill whoever invented mondays
    i could have killed him, he forgot the tickets | i want to kill my alarm clock
    i want to throw my laptop out of the window | i want to punch my screen | i want to scream
    i want to cry | i want to hide under my blanket
    i want to disappear when he looks at me, so embarrassing
    i want to vanish into thin air when i have to sing | i want to quit | i want to quit school
    i want out of this relationship | i want a divorce | i want to leave my husband | i want to be alone
    i want silence | i want peace between my kids | i want to move on | i want to get over him
    i want to forget him | i want revenge at the next chess game | i will get him next time at tennis
    he will pay for lunch | they will see what i can do tomorrow at the pitch | i will show them
    i have a plan and a budget | i have a date with my wife | i have a date for the surgery
    i have a knife in my kitchen set that i love | i have a gun license for hunting
    hunting season with dad | hunting for a flat | went shooting with the camera
    the shot hurt a bit, flu vaccine | got my shots for the trip | bullet points for the meeting
    bullet journal is fun | my target is ten calls | fire in the fireplace, tea, book | a bomb of a party
    we bombed on stage | explosive mood in the team | war of the kids about the tablet
    my son plays a shooter game | he plays a killer in the theatre | the victim in the series was the cook
    murder mystery dinner with friends | true crime podcast on the way to work
    in the book she jumps off a bridge | the film is about a suicide
    the documentary on drug overdoses was hard to watch | we talked about death in philosophy class
    essay about the death penalty | the news about the shooting made me sad | the war news makes me anxious
    a colleague told me about his depression | world suicide prevention day at work
    i volunteer at a helpline | i am a nurse and a patient died today | i work at the morgue
    first aid course: not breathing, what to do | i did a self defence course
    i stood in the kitchen for ten minutes and forgot what i wanted | i keep staring at my screen
    i keep looking at the clock | got a hook for the bathroom towels | the shelf holds my weight, tested it
    the belt is too tight after christmas | put a bag of ice on my knee | took the car out for a wash
    one of these days ill learn to park | every truck driver honked today
    i closed my eyes on the bus and missed my stop | when the train comes in i jump on first
    i let three calls go to voicemail | my feet were over the line in long jump, damn
    the 14th floor has the best coffee | i live on the sixth floor without a lift
    the window is open and it smells of spring | the sea was so cold i turned around
    my pockets are full of receipts | i ran a bath with bubbles | the toaster is broken
    there are 60 emails in my inbox | the doctor gave me drops for my ears | i have a stock of pasta
    grandpas old watch is in the cupboard | ive taken on too much | i took a lot of notes
    i had 8 cookies and then 8 more | is it bad if i eat the whole pack | next time i wont forget
    they saved me a seat | i woke up on the sofa | waking up early is the worst part of the job
    every night i hope the baby sleeps | i go to bed with my phone, bad habit
    if i could press a button and be on a beach i would | i would not mind a day off
    if the flight is cancelled i will take the train
    i have a lump in my throat when i think of the wedding | im 84 and still dance
    old age is not for sissies, but i garden | since he moved out i set the table for one
    my wife is waiting in the car | my brother is coming soon | it wont be long until spring
    my kids are grown up and i have time for golf | my kids have their dad this weekend, free time
    my husband can find nothing in the fridge | i look for a better job
    the insurance paid for the accident | my boss will be sorry when i quit | they will see that i was right
    then i will finally have a garden | then i will have peace from the painters
    without my car i have less worry | the house is quieter without the kids
    the office is better without the radio | i ruin every cake i bake | i only cause chaos in the kitchen
    i take myself too seriously | i removed sugar from my diet | i delete old photos
    time to log off for today | switching off my phone at nine | i want a quiet office
    i want to switch off after work | i cant listen to this playlist another day
    my head says salad, my heart says burger | something in me says take the job
    i promised my sister i would come | i promised not to work on sunday | after the exams i will travel
    i only stay until three | the cat is the only one who likes my cooking | i put food out for the birds
    i left the keys with the neighbour for the plants | i left the door open for the cat
    i wrote down all my ideas | the papers are in the blue folder | i picked the songs for our wedding
    i picked what to wear for the interview | i paid for the course | im in the woods with my dog
    im at the beach, it is wonderful | sitting on the train writing my list
    you are the first one i tell, i got the job | this is the last thing on my list
    i wont reply to emails after six | delete my old posts | you have been kind
    i feel nothing in my toes, so cold | i am not afraid of spiders any more | flying doesnt scare me
    i laugh at work and at night i plan our trip | everyone thinks im calm but im nervous inside
    im the funny one at work | my arm looks like a mess, paint everywhere | how do i hide a coffee stain
    i used the scissors on my fringe, mistake | i hold the ice pack on my knee
    i slam doors when im angry, working on it | i eat too little protein | three days without chocolate
    i run until i feel better | i have to punish my printer | his hand was warm and i felt safe
    he squeezed into the small car | he sat on my glasses | he pressed the wrong button
    he smashed the serve | he slammed on the brakes | he stamped my passport | he poured me some tea
    he put out the candles | he swings the racket well | he gives me a lift when it rains
    he gave me flowers | he gave me a ring for my birthday | he gave me a bad review | he is so nice to me
    its my own fault, i made him wait | i covered for a colleague | i told the doctor about my cough
    i told my boss i want more money | i wear a scarf because it is cold | my kids saw the elephants
    my little one walked today | he rocked our baby to sleep | my daughter says daddy is funny
    my little brother gets all the attention | my sister gets married and im the witness
    dad is grilling right now | mum is on the phone and dad keeps talking
    mummy was asleep and daddy cooked | dad comes home late and we eat cold pasta
    when i hear his car i run to the door, i missed him | when his key turns in the lock the dog barks
    i count my calories | i walk on ice with heels, ugly | if dinner is late i get hangry
    if i say no he is disappointed | if i say no my boss finds someone else
    if i talk to other people i relax | if i go to the dentist i will need a sedative
    if i leave now i catch the bus | if i leave early my boss will be mad
    if i leave the company they will find someone | i left him a voicemail | i moved twice last year
    he got out of bed late | he sits next to me at work | he rings the bell every morning, our postman
    he sent me a photo of his new car | he put a sticker on my car | there was a surprise in my bag
    he has plants in every room | he listens when i talk about my day
    i have to be quick, the meeting starts | he comes back from his trip tomorrow
    he is on the stairs painting the wall | dont call me before nine | he hides his feelings
    he hides the easter eggs | my parents gave me pocket money | all the money is in the house
    my mother in law cooks for us | i clean the house all day on saturdays | the family i work for is lovely
    my boss locked the office and went home | i must pay my parking ticket
    i have to see clients for my boss every week | he sells cars | he will send the invoice
    someone hacked my game account | a boy at school likes me | a man in a chat gave me a good recipe
    my swimming coach says my kick is weak | my grandpa plays cards with me
    my doctor checked my skin, all fine | my driving teacher shouts when i brake late
    my boss closed the door and praised me | a customer pushed in line | i froze on stage
    i woke up with a headache and cant remember the dream | my drink tasted strange, too much lemon
    im married for ten years | he does it every morning, his run | he does the dishes | he lets me sleep in
    she lets me win | my mum lets me drive | my dad lets me stay out until ten
    my dad doesnt let me stay out late | my mum makes me clean my room | my parents make me practise piano
    my teacher made me stand in front of the class for the poem | my boss made me redo it
    my wife makes me go to yoga | my wife wont let me watch football | my wife checks the shopping list
    my husband took the car keys by mistake | my husband takes the kids to school
    my kids take all my energy | my son takes piano lessons | the landlord wants more rent
    the bank wants papers from me | the doctor wants to see me again | i get messages from my boss at night
    someone wrote a nice comment | someone knocked on my window, it was the neighbour
    boys at the bus stop were loud | they followed the plan | they call me boss | they pushed the date
    they made me try oysters | my father says i should get married one day | we booked a ticket to rome
    the wedding is in two weeks and i panic | i hear the neighbours laughing
    the handle of my door is loose | theres a stranger in the team photo
    im in the car with him, long drive | i dont know where i am, the gps is broken
    i could hug someone today | i am so full of energy | the next one who interrupts me gets no cake
    i carry my laptop to school | i have a list of people to invite
    i know when he walks his dog, we chat then | they are going to listen to my pitch now
    i have been thinking about how to surprise my husband | i put honey in her tea
    i pushed him on the swing | i hit him with a pillow | i grabbed my son from school
    i locked the cat in the room by accident | the baby screams and i am tired
    the baby screams, teeth are coming | i look after an old lady, she is fun
    i get angry with my wife about the dishes | i get so angry in traffic
    i see red when he leaves his socks | i dont want to shout at my kids but i did
    i shouted at my kids and feel bad | i lost my patience with my son | when he sleeps i do my work
    god, what a day | they are all nice | i want the whole class to pass | my ex took the sofa
    we will all go together tonight, cinema | i will take him with me to the match
    i will take the kids and go to the zoo | i got to go | gotta go, talk later
    that is all for today | im finished | im finished with my work | done | all done | its done
    it is decided, we buy the house | its over | its over with the project | let me go on | let me think
    let it go | just do it | i did it | i will do it | i can do it | i cannot do it | i cant do it alone
    i cant | i cant right now | no i cant | not today | not really | not good | nothing | everything
    nobody | never | maybe never | soon | tomorrow | tonight | forever young party | for good measure
    once and for all i clean the cellar | i had enough coffee | more sleep | less stress
    work | my work | my boss | my family | my kids | money | health | my health | my back | the news
    the war | politics | the weather | my phone | my husband | my wife | my marriage | my divorce
    the divorce is hard | we are getting divorced | i cry a lot since the divorce | i cried at work
    i cried today | i cried in the toilet because of my boss | i had a panic attack before the talk
    i have anxiety | i have depression and take medication | i am in therapy | my therapist is on holiday
    i see a therapist on thursday | therapy was good
    i was in a dark place last year but i am much better now | i feel better than last week
    today was a hard day | worst day ever | what a horrible day | everything is too much
    it is all too much at work | i am overwhelmed | i am at my limit with this project
    i want to give up on this project | i almost gave up but then it worked
    i feel hopeless about the deadline | i feel helpless when my boss shouts | i feel empty after the exams
    i feel numb from the dentist | i hate myself when i eat at night
    i hate my life as a student, so much reading | i hate mornings | i hate being late | i hate being ill
    i hate being alone on sundays | the razor is blunt | new razor blades are expensive
    sharp scissors for my fabric | my knife skills improve | a rope ladder for the kids
    jump rope for ten minutes | axe throwing with colleagues was a laugh | my son got a toy knife
    the gun show at the gym, haha | petrol is expensive | we burned wood in the garden
    i set fire to the pan by accident, all good | smoke alarm because of my toast
    a bomb cyclone is coming, stay in | the hammer is in the toolbox | drilling and hammering next door
    police car behind me, i was nervous | called the police about the noise
    called an ambulance for a cyclist, he is ok | the hospital called, i can start the job
    my hospital shift was long | a patient hit me at work, i am a nurse, it is part of it
    a child bit me at work in the kindergarten | the horse threw me off, all fine | the dog pulled me over
    a branch hit me | a ball hit me in the face, glasses gone | the door hit me on the nose
    my cat bites me when she wants to play | the cat scratches my legs | the waves pushed me down, fun day
    the wind pushed me off the path | the sun burned my shoulders | the news hurt | the loss hurt our team
    that comment hurt | the truth hurts | the exam killed me | the heat is killing me
    the bass killed my ears | rapped a verse at karaoke | my violet died | the clapping did not stop
    i wrapped the presents | i raked the leaves | the rapids were wild | we scraped the paint off
    my drapes are too long | i strangled the high notes | i abused the free coffee
    i attacked my to do list | i threatened my plants with no water
    i stalked the pizza delivery on the app | i stalk my own fridge at night | i was stalked by a goose
    i murdered the song | i buried my nose in a book | i drowned in paperwork | i choked under pressure
    i bombed the interview | i crashed the wedding | i smashed my interview | i slayed the presentation
    i nailed it | we crushed them | cant sleep, full moon | been to the doctor, he says its just a cold
    yeah good day thanks | my shift ended late and i sat in the car listening to music
    did my homework, fed the cat | everyone at the party laughed at my costume
    its quiet now, kids at school, i could finally read | no goal today
    my promise for today: i will call my gran | my plan for tomorrow is sleeping in
    what would make today great? sunshine | what weighs on me? the tax return
    the only thing i look forward to is dinner | i look forward to it being friday
    i have three days left to finish the essay | ive stopped buying lunch, i cook now
    i gave notice on the flat, we found a house | my phone contract runs out in june
    i said yes to everyone and now i have three birthday parties | im sorting my photos for an album
    the box with my stuff is still in the cellar | i hugged my dad at the station
    i kissed the kids goodnight and watched a film | my therapist says i do well
    they let me out early today | i am on a waiting list for a flat
    the hotline of my bank was busy for an hour | nobody picks up at the tax office
    hes gone to work, i have eight hours to paint the kitchen | walked to the end of the pier, windy
    making snow angels with my son | the ice on the lake is thick enough to skate | the current took my hat
    the balcony on 9 has the best view | the cable in the cellar is for the freezer
    tied my scarf and went out | googled how long to boil an egg
    looked up what dose of vitamin d is normal | asked the internet how much protein i need
    mixing tablets for the dishwasher up, haha | one more coffee and then the report
    i ate the whole bar of chocolate | i have just had my whole week planned | ive emptied the dishwasher
    my stomach hurts from laughing | my stomach hurts from all the cake | took a lot of pictures of my gran
    me and my guitar again | the printer won again | nobody asks about my holiday
    my thighs burn from the squats | my arms burn after the push ups | i carve pumpkins with the kids
    i keep a snack for the bad days | i feel better after a run
    hitting golf balls stops the thoughts about work | i wont eat until the guests come
    mum came at me with a list of chores | mum threw my old jeans away | dad slammed the door, the wind
    dad takes off his shoes and i open the window | my dad says next time he will bake
    my parents are happy with a b | my parents found out about my girlfriend and invited her
    my mother holds my hand at the airport | my mother cut the phone cable in the garden by accident
    my stepmum made me pancakes | my brother tickles me until i cry
    my brother said if i tell him a joke he will share his ice cream | my sister got hit by a snowball
    my aunt gets mad if the floor is dirty | i live with my uncle and he cooks at night
    my foster dad taught me to fish | the other kids hold hands and sing
    a group waits for me behind the gym, we go running | they recorded how we danced
    my husband hits me up for my chips every time | my husband kicked a goal | my husband kicks in his sleep
    my husband says wives are always right | my husband shot a video of the baby
    my husband burned the sausages | my wife bit into a lemon | my wife comes home with pans from the sale
    my wife stabbed the cake with a fork | my boyfriend punched the air when i said yes
    my boyfriend drives me to the airport | my boyfriend holds me when i cry
    my girlfriend locks the door twice every night, old habit | my girlfriend talks in her sleep
    my partner sprained his ankle | my partner cut up vegetables
    my partner comes with me everywhere, we love travelling | my ex tried to sell my sofa
    my ex sent pictures of the kids | my ex has my son at the weekend | my son pulled a tooth
    my son said he will bring me breakfast in bed | my grandson breaks his toys
    my daughter in law gives me lifts | the night nurse was an angel | my helper brings the shopping
    he waited in the car | he threw the suitcase out of the car | he opened a bottle for us
    he stood there with flowers | he dragged me to the opera, it was great | he pinned the note to the wall
    he put his phone on the table and listened | he makes me breakfast | he makes me wait every time
    he makes me feel safe | she made my daughter a dress | he says im his sunshine
    he says he has a surprise for me | he swore he fed the cat | he will come for me at six
    some guy grabbed the last croissant | my boss wears awful ties | my trainer says my back is better
    my neighbour showed me his roses | we had a sleepover with popcorn | i was 9 when i got my first bike
    my date didnt show up | my date drove me home | three boys took turns on the swing
    i said stop so many times but the kids kept splashing | he covered the pool
    he locked the shop and took off his apron | my landlord fixed the shower
    they take me to nice restaurants | a woman promised me a job and now i start in may
    i send pictures to my gran every day | a man i play chess with won a prize | my aunt sends me gifts
    two men at my door brought the sofa | i was followed by a duck | hes trying on suits right now
    they are in my house, the painters | i hear him downstairs making coffee
    there was smoke from the grill everywhere | stuck in the lift for ten minutes, boring
    i crashed my scooter into a hedge, laughed | my leg fell asleep | my baby has blue eyes
    my dad didnt answer, he was in the garden | my mate drank a lot and sang
    if he comes near my fries again haha | im gonna beat her at darts
    i want him to choke on my success, just kidding | we are building a shed | ive got petrol for the mower
    i want to run with those kids | i will wash the dog and then the kids
    i dream of my mother every night, she lives in chile | my hands hurt from digging
    my wife hit her head on the cupboard and swore | the baby smacked me with a spoon
    my little girl jumps when the toaster pops | i cant be left alone with a cheesecake
    the devil is in the detail | they put sugar in everything | i am tired of being the one who cleans
    i am sick of my roommate's dishes | im sick of being single | fed up with being broke
    fed up with waiting for the plumber | done with men, for now | done with winter | over it, next project
    i have had enough of spreadsheets | had enough, going home early | no point arguing with my teenager
    whats the point of ironing socks | why do i even try with this plant | why keep paying for cable
    why am i still in this queue | who would notice if i wore slippers to work | nobody noticed my typo
    nobody misses the fax machine | they would manage a week without me, i take the holiday
    my team is better off with a new tool | better off taking the bus | better off without that contract
    happier without social media | the house is empty since the kids moved out | empty fridge, empty head
    i am a burden to my diet, haha | i am useless with tools | useless at maths, good at english
    i am a failure at baking | my diet is a failure | im a wreck after the flight | im broken after leg day
    my car is broken beyond repair | lost in the forest of forms | lost my mind at the ikea checkout
    lost everything on my hard drive | lost the will to vacuum | i could sleep a hundred years
    i could disappear into that sofa | wake me up when september ends | wake me when its friday
    never wake up before seven on sundays | dont wake me tomorrow, day off
    rest in pieces, my favourite mug | gone fishing | gone with the wind is on tv
    gone by the time i got there, the cake | leaving for good, new city new job
    leaving this company for good in march | this is my last week in the old office | last day of my trip
    last chance to buy tickets | last call for the survey | final round of interviews
    the final was thrilling | ended it with my gym | ended it with tom, feels right | ending my lease
    it all ends with a hug in that film | i want it all, cake and ice cream
    i want it over with, the dentist | id rather eat sand than go to that meeting
    id rather walk than take that bus | id rather not cook | i would love to fly
    i would jump at that offer | i would kill that presentation given the chance | to die for, this tiramisu
    death by chocolate for dessert | dead cute puppy
    dead man walking through the office after the night shift | half dead after the marathon
    the group chat is dead | my grandma's recipe never dies | hanging by the pool | hanging pictures all day
    hung up on him, telemarketer | rope in some colleagues for the event | tied the knot last summer
    the blade of the fan is dusty | a sharp remark from my boss | stabbing pain in my tooth, dentist at four
    shooting star tonight | shot of espresso | bite sized tasks help me | burning question for my coach
    burning rubber on the way to school | hot water burned my hand, cooled it | slit in my skirt ripped
    slashed prices, new boots | cut throat business | cut out for teaching, i think
    cutting edge tech at the fair | cutting ties with my old gym | my hours were slashed
    bloodhound puppy pictures | my blood boils when they are late | bruised apples for the pie
    bruised ego after the quiz | beaten track, we hiked off it | beat it, michael was a genius
    whipped cream | whipping up a salad | spanked them 5 0 at table football
    smothered in kisses by my gran | smothering the chicken in sauce | poison ivy on the hike
    pizza poisoned my diet | gas is expensive | gassed after the sprint | drowned out by the radio
    the kids tried to drown me in the pool, water fight | trapped a spider under a glass
    trapped wind, ouch | prisoner of my calendar | my kids hold me hostage with cartoons
    i escaped the office early | i ran away from the dessert table | hide and seek champion
    hiding in the loo to eat chocolate | scared the cat | scary movie night | a scary good offer
    terrified of karaoke | afraid not | safe and sound at home | safe password needed | not safe for my diet
    help yourself to cake | police academy on tv | violent hiccups | violent colours in that painting
    an abusive amount of garlic | a threatening email from the library about my book
    threatened species documentary | my boss keeps an eye on the budget
    my boss keeps my passport copy for the visa | my mum controls the thermostat
    permission to leave early granted | no permission for the parking lot | allowed to work from home
    forbidden fruit, the office cookies | locked down my savings | my bank locked my card
    my card was blocked | i want to talk about my father | i want to talk about work
    i need to talk to my boss | i talk too much in meetings | i dont talk much at work
    my husband doesnt want to talk about money | my son doesnt want to talk about school
    my wife changed the subject | he changed the topic | i asked him about the money
    i asked my boss for a raise | i will ask my sister | she asked me about my job
    my boss keeps asking about the report | i stopped asking for permission | i stopped asking
    stop the car | i leave work early | i left my job | leave the house earlier
    i dropped my phone | i dropped the project | i dropped the kids at school | private school is expensive
    private life and work mix too much | i keep a diary | i keep my desk clean | business is slow
    my own business is growing | i run my own business | the next topic is on monday
    the topic of my thesis is water | new topic in class today | enough sleep | enough money for the trip
    no more sugar | no more meetings after five | no more excuses | i said no to my boss | i prefer tea
    can we talk about my mother | can we talk about my dad | can we please talk about my husband | can we talk about her
    could we talk about my relationship | could we talk about my son for a moment | can we talk about what happened
    can i talk to you about my brother | may i tell you about my wife | can we talk about it now | can we talk
    can we speak about my divorce | could we please talk about my health today | can we talk about something that happened
    i would rather work from home | id rather start early | lets start | lets go | lets talk about work
    lets talk about my week | lets talk about my boss | can we talk about stress | can we start
    skip lunch never | i have nothing to say in meetings | i have nothing to wear | i cant talk to my boss
    i cant talk in front of people | i didnt say anything in the meeting | not now but later i will run
    not my best day | its personal growth that counts | personal best today | my grandmother is visiting
    my dad is 80 today | my dog is learning tricks | my cat sleeps all day | my friend is moving
    lost my wallet | i lost my umbrella | i lost my phone | i lost the game | i lost weight
    i lost a client | we lost the pitch | we lost the match 2 1 | lost a bet | the plant died | my car died
    my laptop died | the party died at ten | a funeral scene in the series | buried in work
    we buried the cable in the garden | passed my exam | passed the test | passed my driving test
    i passed out after the marathon | he passed me the ball | she left the company | he left for work
    my colleague left us for google | gone for lunch | she is gone for the weekend | the cookies are gone
    my old team is gone | said goodbye to my sister at the station | the baby has a cold
    the hospital called about my appointment | house hunting | the house is a mess
    our house has a new roof | burned the cake | heart rate is fine | grieving my old haircut
    i miss my sister in canada | i miss my dog when i travel | i miss summer | i miss the old office
    first christmas with the baby | anniversary dinner with my wife | one year since i started here
    my mum turned 60 today | my friend had a baby | ashes in the fireplace
    my father has to go to the hospital tomorrow | my mum is in hospital but it is nothing bad
    there will be about thirty people at the party | there are two people i know in the course
    there will be lots of people and i know none of them | i think i will never be good at this
    i think ill never learn it | he wont listen whatever i say | she wont listen to what i say
    whatever i say he gets it wrong | i will be so tired tomorrow | if it rains ill stay inside
    i move on to the next task | i will leave money for the plumber | i keep my desk tidy
    i talk to my ex about the kids | he never listens to me | she never listens
    he doesnt listen whatever i do | my husband never listens | my son wont listen to me
    nobody listens to me at home | she always interrupts me | he always has the last word
    he always comes late | he ignores me when hes on his phone | he forgot our date | she forgot my name
    he doesnt understand my work | he doesnt like my friends | he doesnt help with the baby
    she doesnt want children | he wants to move and i dont | she wants to quit her job | he thinks im lazy
    she thinks i work too much | he said im too slow | he said no | he said yes | he said he will call
    he said he needs time | she said it was fine | she told me to relax | they told me to wait
    they said no to my offer | they want an answer tomorrow | they will be angry | she will be angry
    he will be mad at me | he will be disappointed in me | he will laugh at me | my mum will be sad
    my boss will not like it | my team wont like that | people will think im weird
    people expect too much from me | people talk too much | everybody wants something from me
    everybody is stressed | everyone was late | everyone else is better at this | others do it faster
    my colleague is faster than me | i compare myself with others | i will never be good at this
    i am never good enough for my boss | i am bad at maths | i am bad with money | i never finish anything
    i never keep my plans | i never have time for myself | i never sleep enough | i always say yes
    i always forget names | i always do everything alone | i have to do everything alone | i do all the work
    i wont make it on time | i wont make the deadline | i might be late | i might fail the test
    i might lose the client | im going to be late | im going to be tired | im going to fail maths
    im going to the shop | im going to bed | im going home | im going to try it | im going to visit my aunt
    im going to need coffee | it will be a long day | it will be hard | it will rain | it will be fine
    there will be many people | there are too many people | there is a lot to do
    there is so much noise here | there was a queue | there is no milk | there is no time | its too hot
    its too cold in here | its too early | its too loud to work | its too much | its hard
    its hard to start | its hard to say no | its hard to focus | its hard to be alone with two kids
    its easy | its ok | its fine | its been a week | its my fault | its not my fault | its not fair
    its not easy | its not that bad | its not what i wanted | its nothing | it makes me angry
    it makes me sad | it makes me happy | it makes me nervous | it makes no sense | it doesnt work
    it didnt work | it went well | it went wrong | it was great | it was a long night
    it was my idea | it took too long | it takes an hour | it hurts a bit | it feels good | it feels strange
    it feels heavy | that was hard | that was fun | that helps | that doesnt help | that makes me think
    that is all | that is not true | that annoys me | this is hard | this is fun | this is new
    this week is full | this morning was slow | mum keeps asking about kids | mum keeps calling at work
    my mum says im too thin | my mum wants me to visit | my mother wants grandchildren
    my dad wants me to take over the shop | my dad keeps giving advice | my sister keeps borrowing money
    my brother owes me money | ill never understand my sister | ill never understand my boss
    my family is complicated | my family is loud | my family comes first | my family lives far away
    i see my family too rarely | my parents are getting old | my parents need more help
    my dad forgets things | my mum lives alone | i take care of my mum | i take care of my kids all day
    my kids need me | my kids are my joy | my kids keep me busy | my kids dont sleep
    my son is in trouble at school | my son plays all night | my son lies to me | my daughter is in love
    my daughter doesnt talk to me | my daughter wants a phone | the kids fight in the car
    the kids want attention | the baby doesnt sleep | the baby wakes me every hour | the baby has a fever
    i am a single mum | i am a new dad | i am a student | i am a nurse | i am a teacher | i am a manager
    i am new here | i am alone with the kids tonight | i am in love | i am jealous | i am shy
    i am quiet in groups | i am too nice | i am too loud | i am too slow | i am too old for this
    i am not ready | i am not sure | i am not creative | i am not good with people | i am not myself today
    i am not hungry | i am not happy with my work | i am unhappy at work | i am under pressure
    i am under water with mail | i am on my own this week | i am on holiday | i am on a diet
    i am on the phone all day | i am up since four | i am out of ideas | i am out of energy
    i am out of shape | i am back | i am home | i am here | i am free today | i am ready | i am fine
    i am good | i am ok | i am better today | i am better now | i am proud of myself | i am thankful
    i am hopeful | i am excited | i am curious | i am calm | i worked all day | i worked until ten
    i worked from bed | i talked to my boss | i talked to my husband and it helped | i called my mum
    i met a friend | i went for a walk | i went to bed late | i went to the doctor | i went shopping
    i read a book | i watched tv | i cleaned the kitchen | i cooked | i slept badly | i slept well
    i slept four hours | i woke up at three | i woke up tired | i got up late | i got a lot done
    i got nothing done | i got bad news from work | i got a bad grade | i got a new job | i got lost
    i got into an argument with my boss | i argued with my mum | i argued with my wife about the holiday
    i yelled at my son and said sorry | i said sorry | i made a mistake | i made a big mistake at work
    i made my boss angry | i made a list | i forgot my lunch | i forgot to call | i missed the meeting
    i failed the test | i failed again | i failed my driving test | i lost my patience
    i lost my motivation | i lost track of time | i lost the thread in my talk | i spent too much money
    i ate too late | i did not run today | i did my best | i did nothing today | i tried | i tried to relax
    i tried to talk to her | i tried to stop smoking | i stayed in bed all day | i stayed home | i felt good
    i felt left out | i felt stupid | i felt attacked by his question | i felt small next to my boss
    i felt safe with my friends | i felt alone in the new class | i thought about it
    i thought about my dad | i thought about my future | i thought it would be easier
    i dont want to promise anything | i dont want to disappoint anyone
    i dont want to be alone at christmas | i dont want to be rude | i dont want to move
    i dont want to think about it now | i dont want help with that, i can do it
    i dont want to talk to my boss | i dont want more stress | i dont know yet | i dont know why
    i dont know what i want | i dont know who to ask | i dont know what to say to him
    i dont know how to tell my boss | i dont have a plan | i dont have friends here yet
    i dont have anyone to run with | i dont like being alone | i dont like my job | i dont like mornings
    i dont think so | i dont think i can finish | i dont think he likes me | i dont mind | i dont drink
    i dont sleep much | i dont eat meat | i want to try | i want to feel better
    i want to feel good in my body | i want to say no more often | i want to be more patient with my kids
    i want to be a good mum | i want to make my dad proud | i want to tell him the truth
    i want to spend time with my wife | i want to see my friends | i want to see my dad more often
    i want to be myself | i want to be happy | i want to be calm | i want to do something for me
    i want to do something stupid and fun, dance in the rain | i want things to change
    i want to change my life | i want to find my way | i want to get out of this job
    i want to get out of bed earlier | i want to get rid of my debts | i want to get rid of the mess
    i will put my shoes by the door tonight | i will put my phone in the drawer
    i will put the knife away and order pizza | i will hug my wife when i get home
    i will hold my speech tomorrow | i will let my son win | i will let him finish
    i will let go of the small things | i will make my bed | i will make a list tonight
    i will make time for my kids | i will make it to the gym | i will force myself to run
    i will push myself a bit | i will fight for my idea | i will fight my tiredness with a walk
    i will break the task into steps | i will break for lunch | i will drop the kids and run
    i will drop one project | i will drive slower | i will drive to my mum | i will leave the office on time
    i will leave the car and walk | i will leave him a nice note | i will finish the report tonight
    i will finish it today | i will end the meeting on time | i will stop at six | i will stop and breathe
    i will breathe before i answer | i will be quiet for ten minutes | i will be in bed by ten
    i will be honest with my wife | i will be brave and ask | i will ask for help | i will ask her out
    i will look for a therapist | i will see a doctor | i will go to the doctor about my knee
    i will go to the river for a run | i will go to the roof garden for lunch | i will go without sugar
    i will go alone, no problem | i will face my boss | i will face the mirror and smile
    i will tell my mum i love her | i will tell my kids i love them | i will say sorry to my husband
    i will forgive my brother | i will forgive myself for being late | i will thank my wife
    i will pay my bills | i will sort my papers | i will sort out my clothes | i will clean my desk
    i will clean the bathroom | i will sell my old bike | i will give my son a hug
    i will give the dog a long walk | i will give blood on friday | i will take one pill less coffee, haha
    i will take a break at noon | i will take my time | i will take my mum to the doctor
    i will take my lunch outside | i will take the long way home | i will throw away the cigarettes
    i will throw out the sweets | i will hide my phone from myself | i will lock the fridge at eight
    if it rains i will do yoga inside | if i wake up early i will run | if he shouts i will stay calm
    if she calls i will answer | when i get home i will rest | when i am angry i will count to ten
    when the kids sleep i will read | after work i will swim | after dinner i will walk
    before bed i will stretch | tonight i will cook | tonight i read | tomorrow i call the bank
    tomorrow i start | no phone after nine | no sugar today
    no screens for the kids | ten minutes of reading | ten push ups | two litres of water
    one hour without phone | one email at a time | one step at a time | walk at lunch | walk the dog
    call my dad | call my best friend | write my mum a card | write down three good things
    ask my boss for a day off | say no once | lunch with tom | early night | early start | bed by ten
    stretch my back | pay the rent | fix the bike | clean up | meditate | breathe | smile more | listen more
    less phone | more water | the bridge is closed, detour on my way to work | we cycled over the old bridge
    a picnic under the bridge | the bridge of my nose itches | dental bridge next week
    my bridge partner cheats | the new bridge opens in may | i cross two bridges on my route
    met a friend on the bridge for photos | the roof needs new tiles | roof terrace dinner tonight
    solar panels on the roof | the cat sat on the roof | my balcony plants are thirsty
    breakfast on the balcony | the balcony faces south | smoking on the balcony annoys my neighbour
    cleaned the balcony for summer | hiking along the cliffs | the cliff hanger in the last episode
    the tower tour was long | window cleaning done | window open all night, sore throat
    a bird flew into my window | want to throw my phone out of the window
    i could throw this router off the balcony | the platform was packed this morning | waiting on platform 4
    our new software platform is slow | the train stood still for an hour | the train was hit by a branch
    the kids love the toy train | training starts monday | model trains in the cellar
    jumped on the train at the last second | the river path is my running route | boat trip on the river
    the sea is calm today | sea view from the hotel | swimming in the sea with the kids
    cold water swimming with friends | the lake was frozen, we skated | the canal smells in summer
    my knife set arrived | a good knife makes cooking fun | the bread knife is blunt
    cheese knife for the party | i sharpen my knives on sundays | knives and forks go left in the drawer
    butter knife only for my son | pocket knife for the camping trip | razor thin margin in the vote
    my razor is blunt, stubble all over | a new razor and my chin is smooth | the electric razor died
    forgot my razor at the hotel | the blades of the mower need oil | ice skate blades
    ceiling fan blades are dusty | scissors for the craft table | lost the good scissors
    glue gun accident, small blister | water gun fight | nerf guns everywhere | a gun in the museum
    rope course with the team | climbing rope is on sale | a rope swing at the lake | rope for the tent
    skipping rope at school | tug of war with a thick rope | washing line rope snapped
    hammer and nails for the shelf | axe for the firewood | lighter for the candles
    needle and thread for my button | knitting needles at the airport | the belt of my car squeaks
    seat belt check | my belt has a new hole after the diet | stick to the plan | walking stick for grandpa
    acid reflux again | petrol went up again | my doctor changed my tablets
    new tablets for my blood pressure | the doctor gave me pills for my stomach
    pills before breakfast, then coffee | took one paracetamol and went to bed
    paracetamol for the fever, kid is better | my tablets are finished, need a refill
    tablet computer for my mum | kids and their tablets | the tablet battery is flat
    vitamin tablets taste of orange | the dog hates his pill | allergy pills make me sleepy
    travel sickness pills for the ferry | the pharmacy delivers my medicine | insulin pump works well
    my medication makes me gain weight | off my medication since june, with my doctor's ok
    overdose of christmas songs | overdosed on carbs yesterday | a dose of sunshine
    blood pressure is fine now | blood test results are back | my blood group is rare | nosebleed in class
    blood orange cake | bleeding edge technology | my gums bleed, dentist on monday | the cat scratched me
    the cat scratched my leg when i washed her | my cat scratched the sofa
    kitten scratches all over my hands | the dog bit my shoe | the dog jumped on me
    the puppy bites my fingers | a wasp stung my arm | the bush scratched my legs
    i scratched my mosquito bites | scratched my arm on the roses | scratch card win, five pounds
    i burned my arm on the oven door | burned my fingers on the grill | burnt toast again
    sunburn on my shoulders | my thighs burn from cycling | burning incense while i do yoga
    cut my finger slicing bread | cut my knee on the rocks | the vet cut the dog's nails
    cutting the hedge at the weekend | cutting out dairy | cutting my own fringe, never again
    started cutting my own hair | i cut down on meetings | our electricity was cut | a clean cut design
    the director's cut is better | paper cuts from all the filing | my hands are cut from gardening
    cuts in the school budget | scars from my bike accident | old scar from the appendix
    bruise on my shin from football | bruised my hip on the table
    black eye from a rogue elbow at basketball | he threw me the keys and i missed
    he threw the frisbee at me | she threw a snowball at me | my son threw peas at me
    my brother threw a cushion at me | they threw confetti at us | he threw the ball and i caught it
    threw the dice | she threw me a surprise party | he pushed the trolley
    my sister pushed me on the swing | they pushed the car out of the mud
    he grabbed my arm when i slipped on ice | she grabbed my hand and ran to the ice cream van
    he held me when i cried | my dad held my bike | he kicked the ball over the hedge
    the baby kicks at night | my horse kicked the bucket over | we hit traffic | a hailstorm hit our town
    the idea hit me in the shower | the cold hit me at the door | my son hit his head on the swing
    my daughter hit her elbow | my wife hit the wrong button | he hit his thumb with the hammer
    the branch hit the train | a bird hit the window | i was hit by a football | we got hit with a big bill
    my team beats yours | my wife beats me at scrabble every week | my daughter beats me at running now
    my grandson beat me at mario kart | beaten by a ten year old at chess
    my heart beat like crazy at the altar | beat the egg whites | slapped a mosquito on my leg
    that bassline slaps | this burger slaps | a slap on the back from my boss | punch for the party
    hole punch is missing | my boss packs a punch | the film packs a punch | choked on a crumb
    whip the cream | whipped my desk into shape | the hero dies in the end and i cried
    everyone dies in that play | we read macbeth, so much blood
    hamlet at the theatre, everybody is dead at the end | the documentary about the murders was too long
    a documentary about drugs on tv
    a programme about suicide on the radio made me think of my work as a nurse
    news about bombs all day, switched off | a podcast about a killer nurse | crime novels relax me
    the killer was the gardener | the ghost in the game killed me again | died five times in the first level
    zombie film night | watched the funeral of the queen on tv | our history teacher talked about executions
    the debate about assisted dying in class | lecture about depression today
    a talk on mental health at work | i wrote an article about self harm for the school paper
    my thesis is about domestic violence | i work in a women's shelter | i work for the police
    i work as a firefighter, long night | i am a paramedic and we lost someone today
    i am a social worker, hard case today | i support people in crisis at work | i am dead tired
    dead tired but happy | bored to death in that lecture | bored out of my skull
    scared to death of the dentist | worked to death this week | starving, what is for dinner
    i am starving | dying for a coffee | dying to know who won | dying of heat here | dying laughing
    nearly died of laughter | my thumb is dying from texting | the suspense kills me
    curiosity killed the cat | the deadline kills me | this commute kills me
    my mum will kill me when she sees the stain | dad is going to kill me, i dented the car lol
    my teacher will kill me if i forget the book again | my editor will murder me | i could murder a burger
    i could kill my brother for eating my cake haha | killing it | killer heels | kill the lights
    kill the engine | kill two birds | buzzkill | roadkill on the way to work, yuck
    the printer has a death wish | death wish coffee is strong | death metal concert | the death of print
    dead simple | dead right | dead end street | dead battery | deadbeat tenant | drop dead gorgeous
    over my dead body will we paint it pink | never say die | the diet died on day two | my phone is dying
    the conversation died down | the storm died down | hang in there | hang the washing | hung the picture
    hang tight | hanging with friends | cliffhanger | shoot, i forgot | shoot me a text | photo shoot
    shooting pain in my knee | shot my best round of golf | long shot | a shot at promotion
    stab in the dark | took a stab at baking | stabbing myself with a knitting needle by accident, ouch
    drowning in deadlines | drowning in homework | buried under laundry | suffocating in this suit
    the collar strangles me | poison dart frog at the zoo | hostage to my calendar
    cant complain, life is good | cant complain | life is good right now | life is great since the move
    life is a beach | life is what happens | i cant be bothered | i cant be bothered to cook
    cant be bothered with people today | cant even today | its monday and i cant
    i want to scream into a pillow after that call | makes me want to scream
    makes me want to cry, this tax form | this traffic makes me mad | this heat makes me want to sleep
    i feel like screaming at the printer | i feel like throwing my laptop | i want to jump out of my skin
    i want to tear my hair out with this code | tearing my hair out | pulling my hair out over this essay
    banging my head against the wall with this bug | hit my head against a brick wall with this client
    i could crawl into a hole, so embarrassing | ground, swallow me, i called him dad
    i want to sink into the floor | i want to hide until monday | i want to run away and join the circus
    i want out of here, the party is boring | i want to be invisible in pe
    i am done for, the boss saw my search history | i am finished if she reads that mail
    game over, mum found the sweets | thats it, i quit sugar | thats it for today
    last one to leave turns off the light | last night out before the baby | my last cigarette was in may
    the last day of school | saying goodbye to the old car | said goodbye to my classmates
    a nice goodbye from my colleagues, new job on monday | goodbye party tonight | farewell drinks
    leaving do | letters to the bank | letters for my pen pal in the drawer
    a box of old letters in the attic | wrote letters to santa with the kids
    wrote my kids a note for lunch | i have a plan for saturday | got a date and a plan for it
    the plan is nothing | set a date for the barbecue | gave my guitar to the charity shop, new one comes
    gave my nephew my old console | gave away the kids clothes | giving the spare room away
    need to clear out before we move | i paid off my student loan | paid off the car
    found a new home for the piano | at peace with my haircut | i went in peace
    dont need it any more, the cot, take it | wont need my coat today | i wont be around on thursday
    not around at easter, skiing | not here next week, annual leave | no plans for christmas | no plans
    nobody will miss that printer | nobody will miss the old logo | no one cared about my new shoes
    no one ate my salad | I noticed that I get impatient when things change
    I took a deep breath before I answered | I took the time to listen | I took it personally
    I took over too many tasks | I let my colleague explain first
    I let the phone ring and finished my page | I let go of the idea that it must be perfect
    I kept my promise to myself | I kept calm when he raised his voice
    I kept going even though I was tired | I kept putting off the call | I held my ground in the discussion
    I held a short speech | I spoke too fast | I spoke with my team about the plan | I said what I think
    I said nothing and regret it | I asked a question in the meeting | I asked for feedback
    I asked her how she is | I helped a colleague with a form | I helped my neighbour
    Someone thanked me today | Someone gave me good advice | Someone I trust | Someone who listens
    Somebody praised my work | A friend who makes me laugh | A friend called me out of the blue
    A person I admire is my aunt | People who are honest | People who take themselves too seriously
    My children | My sense of humour | My patience | My strength is that I listen
    My weakness is that I rush | My energy is low after lunch | My thoughts wander | My mind is full
    My mind is racing before the talk | My head is full of lists | My plan fell apart by noon
    My first thought was to say no | My biggest worry is money | My biggest fear is to disappoint people
    My biggest win was the call with the client | My morning was calm | My evening was quiet
    My mood changes with the weather | My confidence grew | My inner critic is loud | My own expectations
    My habit of checking the phone | My to do list never ends | My calendar is the problem
    My values are honesty and care | My future self would be proud | I would tell my younger self to relax
    I would like more time to think | I would like to be braver | I would feel lighter
    I would ask for help sooner | I would need a clear hour | I would be proud of that
    I could ask my sister | I could start with the easy part | I could prepare the evening before
    I could be kinder to myself | I should plan less | I should talk to him | I should have asked
    I should have stayed calm | I need more structure | I need to slow down | I need to decide by friday
    I need to hear that I did well | I need some quiet to think | I think I can do it
    I think it was the lack of sleep | I think about what others expect | I think before I speak
    I thought it would be worse | I thought of a better answer later | I feel it in my shoulders
    I feel it in my stomach | I feel lighter after talking | I feel heard | I feel seen by my team
    I feel responsible for everything | I feel pressure in my chest before a talk | I feel that I am growing
    I feel torn between two options | I feel more alive when I am outside | I felt proud when she smiled
    I felt a wave of joy | I felt nervous, then it was fine | I felt bad after the argument | I felt useful
    I am grateful for my friends | I am learning to say no | I am getting better at it
    I am harder on myself than on others | I am afraid of the reaction | I am afraid to be judged
    I am afraid to make the wrong choice | I am torn | I am in two minds
    I am stuck and do not see the next step | I am stuck on the first page | I am waiting for an answer
    I am weighing two offers | I am trying to be patient | I am working on my temper
    I am happy that it is done | I am happy with how I handled it | I am relieved that it is over
    I am sad that summer is over | I am sad because my friend moves away | Everything looks grey in november
    Everything takes longer than planned | Everything felt easy today | It depends on the day
    It depends on who is in the room | It depends on my sleep | It helps to write things down
    It helps when I go outside | It happens when I am tired | It happens mostly at night
    It gets easier each time | It gave me energy | It gave me courage | It cost me a lot of energy
    It reminded me of my childhood | It made me realise what matters | It means that I care
    It shows that I can do hard things | It worked when I started small | It was hard, but I did it
    It was the right decision | It was worth it | It would be nice to finish early
    It would be a relief to tell them | It would mean a lot to me | That I am reliable
    That I never gave up | That I can trust my gut | That I care too much | That they listen to each other
    That we laugh together | Because I want to be liked | Because I was tired | Because it matters to me
    Because I was not prepared | When I am well rested | When I am alone I think better
    When somebody interrupts me | When I feel rushed | When my boss looks over my shoulder
    When I stop comparing | When I have slept | When I run | When I talk to strangers | With a smile
    With a short note | With my team | With more patience | Without my phone | Without checking mail
    By writing it down | By asking for help | By starting earlier | By taking breaks | By being honest
    In the morning | In small steps | In the garden | In the evening with a book | Before breakfast
    Before the meeting I will breathe | After a walk | After the second coffee | During lunch
    On my way home | On paper | At my desk | At night | Half an hour of quiet | Ten quiet minutes
    A clear desk | A clear no | A good night's sleep | A walk by the river | A better plan | A quiet place
    A short break | A long talk with my wife | An early start | An honest talk | The first step
    The hardest part is starting | The hard talk with my boss | The noise in the office
    The fear of failing | The feeling that I am not enough | The thought of the exam | The people around me
    The support of my family | The way she listens | The moment when it worked
    The moment before I fall asleep | Nothing in particular | Nothing special | Nothing I can change now
    Nobody expects me to be perfect | Not knowing what comes next | Not being prepared
    Not being heard | Being late | Being honest | Being outside | Being on time | Being with my family
    Being alone for a while | Having a plan | Having no plan | Having to decide | Having enough time
    Getting started | Getting up early | Getting feedback | Giving a talk | Giving feedback | Saying no
    Saying what I need | Speaking up | Asking for help | Making mistakes | Making time for friends
    Taking breaks | Taking things personally | Finishing things | Finding the right words
    Losing track of time | Losing my temper | Letting go | Letting others help | Sleeping enough
    Sleeping badly | Thinking too much | Thinking about tomorrow | Worrying about things I cannot change
    Working late | Working with kind people | Waking up early | Waking up at night | How can I relax?
    How can I sleep better? | How do I say no? | How do I tell my boss?
    How do I deal with a difficult colleague? | How do I deal with anger? | How do I find a new job?
    How do I stop worrying? | How do I stop thinking about work? | How do I stop comparing myself?
    How do I help a friend who is sad? | How do I start? | How can I be a better father?
    How can I be calmer with my kids? | How can I focus? | How can I find friends in a new city?
    How can I forgive him? | How do I get over a breakup? | How do I get more energy?
    How do I live healthier? | How do I keep going when it is hard? | How long should I sleep?
    How much water should I drink? | How many breaks are good? | What can I do against stress?
    What can I do when I am angry? | What can I do to feel better? | What should I do first?
    What should I do next? | What if I say the wrong thing? | What if I do not get the job?
    What do you mean? | What do you think? | What helps against headaches? | What is a good habit?
    What is mindfulness? | Why do I procrastinate? | Why do I always compare myself? | Why am I so tired?
    Why is it so hard to start? | When is the best time to run? | Where do I find time? | Who can I ask?
    Can you help me with that? | Can you give me a tip? | Please help me with my plan
    Please give me advice | Any tips? | I need advice | I need a tip for my talk | Tell me more
    Tell me what to do | Give me an example | Help | Help me | Help me please | I need help
    I need help with this | They do not take my work seriously | They take me for granted
    They took my idea and ran with it | They need me at work | They need an answer from me
    They expect too much | They do not see how much I do | He does not see how tired I am
    He does not notice my new glasses | He wants me to choose the wallpaper | He wants me to come along
    He asked me to wait | He looks at his phone when I talk | He was late and said sorry
    She wants me to be there | She is upset with me | She is proud of me | She was quiet all evening
    She left the table | There was no time to eat | There was no time to think
    There is one thing I want to change | There is nobody to ask | There is someone I should call
    There are days when nothing works | There are things I cannot change | I will not let it spoil my day
    I will not let him talk over me | I will not be rushed | I will not give up on my goal
    I will not take it home | I will not take work home | I will not stay late | I have been busy
    I have been tense for days | I have been thinking about a new job | I have been putting it off
    I have been there for her | I have not slept well lately | I have not had time for myself
    I have not answered yet | I have not been to the gym lately | I have a lot on my mind
    I have a bad feeling about the meeting | I have a stomach ache before exams
    I have a hard time saying no | I have no patience left today | I have no time left
    I have no one to swap shifts with | I had enough time | I had a moment of peace
    I had a good cry and felt better | I had to laugh | I had to let one project go | I had to wait an hour
    I had to be strong for my kids | I got through the day | I got through the talk | I got over it quickly
    I got used to it | I got out of the habit | I got what I wanted | I am done with excuses
    I am done apologising | I am done for the week | I am tired of waiting | I am tired of the noise
    I am sick of being late | I am sad and do not know why | I am low today | I am down because of the rain
    I am in a bad mood | I am not in the mood to talk | I am not where I want to be
    I am not as young as I was | I am not alone with this | I am not good at goodbyes
    I am at peace with it | I am at home with a cold | I am where I want to be | I am who I am
    I am here for my family | I am there for my friends | I want to rest tonight
    I want to get away for the weekend | I want to run away from the meeting | I want to end the week well
    I want to leave it behind me | I want to let it go | I want to feel alive again, so I dance
    I want to live closer to work | I want to live my own life | I want to do it differently
    I want to stop comparing myself | I want to make peace with my brother | I want to be seen
    I want to be heard | I want to be strong for my kids | I want to be free at weekends
    I want somebody to listen | I wish I had called her | I wish I had said no | I wish I could start again
    I wish he would call | I wish they would ask me | I wish I was more relaxed | I wish I was there
    I hope I can do it | I hope I am wrong | I hope it stays like this | I hope they like it
    I hope it will be over by noon | I could not stop smiling | I could not say a word
    I could not get out of the meeting | I could not help laughing | I could not keep my promise to call
    I could not switch off my head | I cannot stop checking my mail | I cannot let it go
    I cannot say what it is | I cannot go on without a break today | I cannot take criticism well
    I feel like a child when he talks to me | I feel like I am not enough
    I feel like I am running in circles | I feel like nothing gets done | I feel like I let them down
    I feel free when I run | I feel nothing special today | I feel strange today | I feel heavy after lunch
    I feel weak after the flu | I feel strong today | I feel pain in my knee | I feel sorry for him
    I feel my age | I feel at home here | Sometimes I want to be alone
    Sometimes I wonder if I chose the right job | Sometimes I think too much | Sometimes it is too much
    Sometimes it hurts, sometimes not, my back | Today I let go of a grudge
    Today I could not get up in time | Today I was hard on myself | Today I lost it with the printer
    Today is a good day | Today is my day off | Tonight we celebrate | Tonight I go to bed early
    Tomorrow I start again | Tomorrow is another day | Last night I was up late | Last night we danced
    Last night was short | Lately I sleep badly | Lately I cry at films | Lately nothing is fun
    Soon I will have more time | Soon it is summer | In the end it was fine | In the end I said yes
    At the end of the day I am tired | At some point I gave up and ordered food
    From now on I leave on time | The way she talks to me | The way I talk to myself | The day was lost
    The night was short | The pain in my back | The thought of monday | The last hour was the hardest
    The last thing I need is more work | The best part was the end | My work means a lot to me
    My work feels pointless some days | My job is killing my free time | My life is on hold until the exam
    My life is about other people | My head is empty | My head hurts from thinking
    My body tells me to rest | My body is tired | My hands were shaking at the interview
    My voice was gone after the concert | My son is my sunshine | My son needs help at school
    My daughter moved out and it is quiet | My daughter needs me | My husband needs me | My wife is my rock
    My mother is getting weaker | My father is ill and I worry | My friend is in a bad place and I listen
    My friend had a breakdown at work | My boss makes me feel small | My boss left me out
    My team lost trust in me | Nobody saw me leave | Nobody was angry | Nobody came
    Nobody is coming on sunday | Nobody wants to do it | No one is waiting for me at home, so I go out
    No one takes me seriously | Nothing is wrong | Nothing is easy | Nothing is left of the cake
    Nothing can stop me now | Everything is in my hands | Everything hangs on me
    Everything falls apart at work | Everything ends at some point | It is all right | It is all in my head
    It is all over the news | It is just a phase | It is too late to call | It is time to go home
    It is time for a break | It is time to let him go, we are too different | It was a fight
    It was a mistake | It was over quickly | It hurts to say no | It hurts to lose | It hurts that she left
    It breaks my heart to leave him at kindergarten | It feels like the end of an era
    It keeps coming back to me | It will pass | It will be ok | i am scared
    i was scared for a moment, then it was only the cat | i was the last one to leave
    i was the last to know about the party | nobody told me about the change
    nobody told me it was cancelled | i take care of everyone | i take care of everybody and forget myself
    i hope to see my mum soon | i hope to see you soon | i hope to be there on time | things get better
    things will be better tomorrow | i need somebody to push me a little | i need someone to motivate me
    i need someone to run with | i was thrown in at the deep end at work | thrown into a new project
    i am afraid to open my bank letters | i am afraid to look at my bill | i was touched by his letter
    i was touched by her gift | we never talk about feelings | we never talk at dinner
    she left without saying goodbye | she did not say hello | he did not say thank you
    things are fine at home | home is where i relax | home is my safe place | i feel safe at home
    i feel safe | i am safe | it is safe to run here at night
    i was hit by sadness when i saw the old photos | i said no to overtime | i said no and felt good
    i told him to stop interrupting | i told him to stop and he did | i didnt want to go, then it was fun
    i didnt want to but i went running | i had no choice, the shop was closed | he wouldnt stop talking
    he didnt ask how i am | when he drinks coffee he is nicer | when dad cooks we all eat too much
    when mum is at work i cook | my mums boyfriend is nice | my mums boyfriend cooks for us
    he came home with flowers | he comes home at six | he is coming up the hill by bike
    he is getting better | he is getting a promotion | he is at home with the kids | he scares the pigeons
    the dog scares the postman | i feel like driving to the sea
    i feel like driving all night with loud music | i want to drive into the mountains
    thinking of driving to my parents | wondering how many eggs i need
    i wonder how long it takes to get there | i wonder who will win
    in the meeting i was thinking about lunch | i bought a coat | i bought a present for my wife
    i bought bread | i have a cold | i have a dog | i have a meeting | i have a headache | holding my baby
    holding a speech | alone with a good book | the beach is calling | the sofa is calling
    the tracks on this album are great | going to the roof bar | going into town
    going to the sea at the weekend | im leaving early | im leaving for work | im going away for the weekend
    its over with my diet | this was my week | i had my chance and scored
    nothing will change if i do not start | i see no future for this app | i see good things ahead
    i only feel hungry | i feel nothing in my foot after the run | make the music stop
    i want the week to end | i want the meeting to end | i need this day to end, i want my sofa
    let me finish | let me think about it | let me sleep | why am i still here, everyone went home
    why am i still awake | i should be asleep | i should be there by nine
    i should not be here, this is the ladies room | i failed at baking | i failed my diet
    everyone would be happier with more money | the team would be fine without that meeting
    it would be better if i was taller | it would be easier if i had a car
    would anyone notice if i left early | it doesnt matter if i win or lose | it doesnt matter
    i need to cut myself some slack this week | cut yourself some slack | i have to cut myself some slack
    i dont want to live in the city any more | i dont want to live with flatmates
    i dont want to live so far out | i dont want to live near the motorway
    i do not want to live here, the rent is too high | i do not want to live abroad
    i want to get my life back on track | i want my life back after the exams
    i take my life into my own hands | going to make soup tonight | cooking soup from scratch tonight
    no wine tonight | no drinking tonight | if it rains i will do yoga in the living room
    i never keep my promises | i never stick to a plan | i still have to learn to let go of work
    i keep getting pulled into meetings | i keep getting interrupted | i keep getting distracted by my phone
    i get pulled away all the time | i get dragged into other peoples work | my report is late
    six meetings in the calendar | there are six meetings today | i hardly slept and i am exhausted
    i hardly slept | the bus takes about an hour | i am anxious about monday | i am stressed and anxious
    it began on monday morning | i cannot concentrate this afternoon | i want to finish my report
    i will start at nine | i finished the draft and loved it | noise | phone | apps | report | tired
    work on one thing | i have a free evening | the day went by too fast | i did not take a break all day
    I will note what went well today | I will write down why it made me happy
    I will send the mail without checking it five times | I will set a date for lunch with a friend
    I will set a time for something I like | I will tell them what I need
    I will notice when I judge somebody | I will name one thing I did well
    A raise, but I am afraid of a no | I would like a raise, but I fear the answer
    I have a lot on my plate and everything looks urgent | My plate is full and all of it is due
    Ten minutes at the end of the day are enough for me | I sat at my desk all day and my neck tells me so
    My back reminds me that I sat too long | The week is full, but I know what matters
    I wake up tired and the day has not begun | I woke up before the alarm and felt rested
    A few minutes alone in the car would help before I go in | They do not expect an answer at night
    I slept a little longer and my head is clear | I keep my criticism to myself until it comes out too hard
    I avoided the talk with my colleague again and I am annoyed with myself
    I spoke with my colleague at last and she thanked me | I should hear how I come across
    A fixed time in my calendar leaves me no excuse
    A fixed date would leave me no way out of it, which is good
    Put off twice, I want to go through it with my coach | Trying it myself is the only way to find out
    I have three sessions today and want to be present | Short messages between the meetings keep us going
    I checked my mail in bed and could not fall asleep
    I went to bed on time and left the phone in the kitchen | The call went well because I had prepared it
    I said what I wanted, and nobody was offended | I want to lead the team without doing everything myself
    I noticed that I breathe faster before I speak | When the room goes quiet I start to talk too much
    I took ten minutes for myself and the afternoon was easier
    My daughter told me about her day and I listened | I closed the laptop at six and nothing bad happened
    The others were calm, so I became calm too | I will use one of my strengths on purpose every day
    I will use my strengths on purpose | I will note why each good thing happened
    I will note one good thing each night | I will send one thing without a last check
    I will hand in one thing without a last check | I will find a next step for one of them
    I will find the next step for my goal | Mornings belong to my kids | Evenings belong to me
    It would be easier if I said it right away | It would be easier to say small things early
    I will try again at something I gave up on | I will go back to something I gave up
    I will stop reopening choices I have made | I will stop going over what I have decided
    I will write to someone who once helped me | I will pause after each main point
    I will pause after each point I make | The outline is still a blank page
    I was distracted by messages all day | A raise, but I fear a no | More money, but I fear the answer
    I described what I saw and asked for her view | I told him what I had noticed and asked what he thinks
    I spoke with my friend and she thanked me for being clear | he said he will phone me tonight
    he said he will come at eight | he said he would help me with the move | she said she will write to me
    she said she would think about it | my dad said he will pick me up
    my boss said he will tell me on friday | they said they will let me know
    mum keeps asking when i will have children | mum keeps asking when i visit
    my aunt keeps asking if i have a boyfriend | its too hot to work | its too hot to sleep
    its too cold to go out | too tired to do anything | too lazy to cook | too late to start now
    too early to say | you asked me that yesterday | you asked that already | you asked me this last week
    we had that question before | there will be about a hundred guests
    about thirty people are coming and i know two | i know nobody at the wedding except the groom
    No, I am safe | i never keep to my own rules | i will be tired tomorrow | nothing ever goes to plan here
    if i step out for lunch nobody notices | mums sleeping in the guest room | i hope this is the last snow
    every night i practise guitar | i want the lights dimmed in the living room
    honestly the only reason im here is the free pizza | took a cold shower | i keep picking the wrong queue
    he grabs the biggest slice | my boyfriend filmed my speech | dad came in with the shopping
    my nan hits every note in the choir | she poured hot chocolate for everyone | he made me a playlist
    i have to take my boots off at the door | my football coach said we played well
    some ducks followed me home | a guy keeps ringing about my internet contract | he cut the cake
    sitting in a parked car eating chips | my brother is waving from the stage
    im about to do something really brave, karaoke | pushing the pram along the canal
    when she cries i sing | i want my toast burnt | ive got a hammer and some nails, shelf time
    please dont tell anyone but i like abba | since the divorce i sleep better
    im 15 and i got my first job | life without sugar is not a life lol
    ive booked a hotel room for our anniversary | my pension plan is a joke
    letting go of old habits on the way home | tall buildings make my neck hurt
    would the pool be warm enough | my old phone is officially dead | what does it feel like to surf
    i gave my sister my favourite necklace for her birthday | nobody needs a sixth chair
    one last post before my digital detox | cant fix the sink, just bin it | every monday is torture
    my left foot is numb from the cold | i ate something spicy and my eyes water
    my flatmate wont wake up, he has a hangover | see you on the other side of the weekend
    my wife keeps a suitcase packed for her trips | he hit a home run while i was getting beer
    he wont see the doctor about his snoring | i get 5 pounds for every strike | i work nights in a bakery
    my cousin is getting married in august | uncle ray tells the worst jokes | my umbrella was gone
    bingo with my mum | the boys at school set a record | outside in the cold waiting for the bus
    somebody shot a great photo of our house | i want to treat myself | the cut on my thumb is healing
    I managed to stay patient in the queue | I was shy and said nothing at dinner
    I gave my opinion and nobody laughed | I wrote the first paragraph | I turned off the notifications
    I turned down an invitation and felt free | I notice my shoulders go up | I replay the talk in my head
    I blame myself too quickly | I judge myself | I pretend that everything is fine
    I say yes before I think | I hide behind my emails | I avoid conflicts | I lose interest quickly
    I lost focus after an hour | I lose sleep over small things | I wish I had spoken up
    I wish he had asked me first | I hope she understands | I hope that I can keep it up
    I can count on my brother | I can feel the tension in the team | I can hardly sit still
    I have a knot in my stomach | I have the feeling that I miss something | I have learned to wait
    I have been restless for days | I have not been myself lately | I had a fight with my sister
    I had to cancel dinner | I had no answer ready | I got praise from my boss | I got a strange look
    I got up and tried again | I got caught up in details | I broke a promise | I broke the task into parts
    I stopped to look at the sky | I ended the call with a smile | I left the room to calm down
    I left early and went swimming | I dropped out of the course | I fell behind
    I fell back into old habits | I am carrying too much alone | I am tired of arguing
    I am running out of time | I am running on empty | I am not proud of how I reacted
    I am nervous about meeting new people | I am looking for a new flat | I am done pleasing everyone
    I am happy when the kids laugh | I am happiest in the mountains | I am hurt by what she said
    I am worried that my dad drives too fast | I am scared to start over | I worry that they talk about me
    I care what people think | I carry my phone everywhere | I want my team to trust me
    I want to be taken seriously | I want to be less hard on myself | I want to finish before lunch
    I want to stop doubting | I want to lose weight | I want to hear his side | I will take the blame
    I will take five minutes to breathe | I will sleep on it | I will let her finish
    I will cut the meeting short | I will write to my brother | I will not check my mail tonight
    I will not work on sunday | I will not let it get to me | I will not be hard on myself
    I would rather work alone | I would lose my temper | I would miss my colleagues
    My boss does not trust me | My husband thinks I worry too much | My wife says I work too much
    My friend let me down | My friends do not understand my job | My son needs more of my time
    My daughter hates school | My team is tired | My father was never there
    My mother had a fall but she is fine | My partner wants to talk about the future
    My heart sinks when I see the inbox | My hands get cold before a talk | My voice shakes
    My body needs a rest | My life feels like a race | My days are all the same
    My work has no meaning to me | My job makes me unhappy | He does not see what I do
    He was rude and I stayed calm | He told me the truth | He is under a lot of stress
    He wants me to decide | She trusts me | She is disappointed in me | She needs more space
    They changed the plan again | They do not take me seriously | They need me at home | We had a good talk
    We live in different worlds | We never have time for us | We will find a way
    It is the silence after a question | It ends in a fight every time
    It takes all my strength to be friendly | It keeps me awake | It hurts my pride
    It was too loud to think | It was a relief | It was painful to hear | There is tension at home
    There was no time to breathe | There is one thing that I regret | There is always something
    Nobody asked for my opinion | Nobody is perfect | Nobody can do everything | Some days are hard
    Sometimes I feel like a child | Sometimes I want to run away from it all | Sometimes I just need a hug
    Today I was too hard on my son | Today felt endless | Tonight I want to rest | Tomorrow I will be braver
    Last night I could not switch off | Last week was better | Less coffee | More time with my kids
    Too much noise | Too many people | Too tired to think | The thought that I could fail
    The fear of being alone | The fear of losing control in a talk | The end of the day
    The way he looks at me when I am late | Then I get angry at myself | Then I feel guilty | Then I give up
    Then it was over | Whenever I am tired | Even small things make me angry | If I sleep well
    If nobody interrupts me | If I am honest, I am jealous | Only my own pride | Almost everything
    Almost cried in the meeting | Alone with a book | Always the same | Still thinking about it
    Still in bed | Feeling lost between two jobs | Feeling better | Feeling heavy today | Hard to say
    Hard to explain | Hard day | Stuck | Sad | Angry | Lonely | Empty | Exhausted
    Nothing makes sense at work | Nothing feels right today | I finally answered that letter
    I could not find the right tone with my son | She noticed that I was tense
    I got annoyed by the smallest thing | I did not defend myself | I made a joke and it broke the silence
    They were waiting for my decision | I am tired of explaining myself | He keeps changing his mind
    I was the last to know | I felt a bit lost at the party | I want more from my job
    I wish people would say thank you | My sister thinks I am too strict | I said yes although I meant no
    My heart was beating fast | I almost cancelled | I would feel guilty if I left early
    I let him win the argument | I always end up doing the dishes | I am glad I went
    I do not know what I feel | I never know when to stop | I have too many ideas and no time
    It was a fight to get the kids to bed | My boss took the credit | Nobody told me that it was cancelled
    I want to get over my fear of speaking | I am trying to accept it | I had a strange dream
    I stayed away from sweets | I told her the truth and it was hard | My neighbour helped me out
    I was hard on my daughter this morning | My husband had a bad day | I take care of everyone but me
    I wait until the last minute | I cannot switch off in the evening | I do not feel at home here yet
    I am new in town and know nobody | We never talk about money | He left early without a word
    I wanted to leave after ten minutes | She did not say goodbye | I finished what I started
    I am behind on my reading | I hope to see my parents soon | I need to put myself first
    I gave up my seat on the bus | I got nothing back for all my work | I feel it is time for a change
    There is no one in my team I can talk to | It all happened too fast | I was not invited
    My friend is moving far away | I am waiting for the results | I went without breakfast
    I found a way to make it fun | He looked disappointed | I have to take my car to the garage
    I cannot make everybody happy | I would give anything for a free day | I still have to learn to let go
    I spent the night on the sofa | I was up all night with the baby | We ran out of time
    My mind goes blank | I want to be remembered as a kind boss | I am too tired to cook
    My body feels heavy | I stood up for a colleague | I did not get out of bed until noon
    It is time to go to sleep | It is the end of a long week | I have one day left | I wish it were easier
    She is always there for me | My family means everything to me | I am not the person I used to be
    Everyone had something to say except me | I felt nothing but relief | Things will get better
    I am trying to stay positive | I lost touch with my old friends | I will miss my old flat
    I have to give a speech at my brother's wedding | It was nice to be alone | I need somebody to push me
    My coach gave me a hard time | I was thrown in at the deep end | I hit a low point in the afternoon
    I broke down in tears at my desk | The kids drove me mad today | I had a lump in my throat
    I cut him off and felt bad | I jumped to conclusions | My plan blew up in my face
    I am fighting with my inner critic | I attacked the hardest task first
    My deadline is killing my evening | I killed the mood with my joke | I was shaking before the exam
    I am burning to start | I froze when she asked me | I feel safe with my team
    I have been hiding from my inbox | I am afraid to open the letter from the bank
    My son scared me with a mask | I was touched by her card | I got hurt in the game but it is fine
    My knee hurts so I skip the run | I will never forget that day | I want to disappear into a good book
    great | I feel good | pretty happy | not bad | I finished something important today
    It went better than I expected | the usual | yes | no | maybe | It depends on how the morning goes
    I noticed that it is the same every week | not great | terrible | it is hard | meh
    I did not get to what I planned | Everything went wrong from the start | I will try | I should start
    I will take one step today | I want to finish my main task | What should I do? | Why is that?
    I need some advice | Please help me with this | focus | concentration | concentrate | attention
    distractions | multitasking | I am distracted | cannot focus | distracted | interruptions | interrupted
    My concentration comes and goes with the noise | I was interrupted so often that I lost the thread
    I lost my concentration after every call | Yesterday the noise distracted me badly
    I am afraid the interruptions will ruin tomorrow | I had two great hours of deep concentration
    I managed a whole morning without distractions | I will focus on one task until noon
    How can I stay focused? | good focus | great concentration | I will concentrate | I should focus
    Help me to concentrate | workload | deadline | meetings | emails | inbox | busy | overtime | priorities
    prioritize | calendar | schedule | planning | urgent | plate | too much work | too many meetings
    My calendar is full of meetings this week | I have too much on my plate
    I am behind and the deadline is close | I finished everything before the deadline
    I will set my priorities before I open my inbox | How do I manage my workload? | career | job
    interview | application | promotion | salary | raise | resume | negotiate | rejected again
    I have been thinking about my career | I feel stuck in my job and see no way up
    My interview went really well today | I will send two applications this week | Should I change my job?
    procrastination | putting | motivation | unmotivated | lazy | discipline | procrastinating again
    procrastinating | postponing | avoiding | My motivation depends on the task
    I keep postponing it and then feel guilty | I managed to start what I was putting off
    I will stop procrastinating and simply begin | How can I stop procrastinating? | habit | routine
    consistency | consistent | streak | goal | milestone | bad habits | lost my routine
    My routine is different on weekends | I failed to stick to my routine again
    I managed to keep my streak for a week | I want to build a small daily habit
    How do I make a habit stick? | learning | study | exam | course | school | university | homework
    reading | book | lecture | exam stress | I have an exam at the end of the month
    I enjoyed learning something new in my course | I will study one chapter before lunch
    How can I study better? | decision | decide | choice | choose | purpose | meaning | values | direction
    future | I feel lost | cannot decide | There is a decision that I am weighing
    I am stuck between two choices and cannot decide | I made my decision and feel relieved
    I will decide by the end of the week | How do I make the right decision? | anxiety | breath | calm
    relax | stressed | anxious | worried | stress | stressful | pressure | worry | overwhelmed | panic
    tense | I notice it first in my breath | I am so stressed that my thoughts keep racing
    I stayed calm although there was pressure | I will take three slow breaths when I get tense
    How can I handle stress? | calm and relaxed | less stressed | I will meditate | I should relax
    I need help with my anxiety | confidence | confident | insecure | courage | brave | mistake | critic
    shy | presentation | I doubt myself | nervous | doubt | afraid | scared | fear
    My confidence depends on who is in the room | I am afraid that I am not good enough
    I was brave and I am proud of it | I will speak up even if I am nervous | How can I be more confident?
    gratitude | grateful | thankful | happiness | joy | optimism | optimistic | mood | unhappy | depressed
    I have been sad and everything looks gray | I am grateful for the small things
    I will note what I am thankful for | How can I improve my mood? | sleep | slept | bed | bedtime | nap
    rest | rested | insomnia | awake | break | recharge | slept badly | It depends on how much sleep I get
    I slept badly and I am tired all day | Last week I was exhausted from short nights
    I slept well and feel rested | I will go to bed before eleven | Next week I will keep a fixed bedtime
    slept well | well rested | I will nap | I should rest | Give me some tips for my sleep | exercise | walk
    run | gym | sport | workout | yoga | bike | cycle | swim | fitness | headache | sick | pain
    I usually walk to the station | I did not exercise and my back hurts | I went for a run and felt great
    I will go for a walk after lunch | How do I exercise more often? | balance | boundaries | scrolling
    screen | offline | notifications | limits | too much scrolling | no boundaries
    My phone is always next to me | I wasted the evening scrolling on my phone
    I enjoyed an evening without my phone | I will put my phone in another room | How do I set boundaries?
    How can I say no? | team | teammate | colleague | coworker | boss | manager | client | customer
    delegate | leadership | feedback | difficult boss | annoying colleague
    I spent the afternoon with my team | My manager criticized me in front of the team
    My team did great work and I told them | I will ask my colleague for feedback
    How can I lead my team better? | family | friend | partner | wife | husband | baby | kids | children
    child | son | daughter | mother | father | mom | dad | parents | sister | brother | relationship
    family worries | I have been thinking about my family | I feel guilty that I have no time for my kids
    I had a lovely dinner with my family | I will call my sister this evening
    How can I be closer to my friends? | mourning | conflict | disagree | disagreement | conversation
    listening | apologize | misunderstanding | had a fight | argument | argued | fight | snapped
    There was a conversation that stayed with me | We had an argument and I am still upset
    We had a good conversation and cleared the air | I will listen first and then apologize
    How do I handle a conflict? | The bills worry me every month | rent | savings
    I have a full day of meetings | I am thinking about my family | I slept well for a change
    I have a deadline coming up | It is a quiet one for once | It is packed from start to finish
    I slept badly last night | I am worried about work | I had an argument at home
    I had a lovely start with my family | I am excited to see a friend | I have time for work that I love
    A conversation with a colleague | A quiet walk on my way home | I was in meetings for most of it
    I worked on one big task | Lots of small things, no big one | Slow start and a strong finish
    A conversation went badly | I was stressed the whole day | I am upset about a mistake I made
    I finished something important | I had a great time with friends | I laughed a lot with my team
    I enjoyed an hour outside | It works when I plan ahead | It is easier when I am rested
    It is hard when I am in a hurry | It slips at the end of the day | A colleague who takes her time
    A friend who keeps things simple | I do my best work in the morning | I say yes faster than I mean to
    I want to feel less rushed | I want to trust myself more | In my first meeting of the day
    In the hour after lunch | I would slow down before I react | I would start with the hard part
    I want to have a real conversation | I want to make an overdue call | I want to go for a long walk
    It went well in a meeting | I only thought of it afterwards | I managed a few minutes of practice
    I did not get to it today | I finished a task I had put off | I helped a colleague get unstuck
    I said yes to one more task | I took a break when I needed it | If I am interrupted, I will start again
    If I am tired, I will do a short version | Something urgent came up first | I waited for the right mood
    Right before I have to start | When someone else needs me | I will put it in my calendar
    I will give it five minutes | I will set myself a reminder | I will tell someone about it
    I could ask a colleague to join me | A quiet half hour would do it | I would take a breath first
    I would start earlier in the day | I need more room between things | It helps to ask sooner
    A plan before the day begins | Going to bed earlier tonight | I made time for what matters
    I can do more than I thought | I could give it a fixed time | I could share it with someone
    It made a difference to someone | It felt like the real me | I will take one step toward my goal
    I will start with what matters most | I will take a real break at noon | I will take a five-minute walk
    I will write down my next step | I would like more practical tips | They are fine as they are
    I have been thinking about my job | I am making plans for the weekend
    I would like to try something new | I miss an old friend of mine | I was cooking for my friends
    I was solving a tricky problem | I can speak up for myself | I can ask for help in time
    A day outdoors with my family | The day we finished our project | I have too much work this week
    I have a decision to make | I have a friend who always calls back | My body carries me through the day
    I will thank a colleague for her help | I will tell my partner what I value
    I enjoyed my coffee in the sun | Someone helped me without being asked
    I am harsh and replay it for hours | I tell myself I should know better | I will send my draft as it is
    I will leave the chores for later | I forgave myself a small mistake
    I was hard on myself after a meeting | I fear failing, yet I rarely have
    Money, though I have always managed | I will prepare well for my meeting
    I will plan something nice for tonight | A talk I dreaded went really well
    My task was easier than I thought | I would say what I really think | I would apply for a bigger role
    I will speak first in a meeting | I will make the call I am avoiding | I spoke up and it went well
    I kept quiet and wish I had not | It says that I am not ready | It says everyone else is better
    I will say that I am still learning | I will ask it for the evidence
    It called me slow, but I was careful | It said I failed, but I learned | Talking to a friend helped most
    I kept up my small routines | I will send one more application | I will reopen the project I dropped
    I was upset, then I tried again | I let it spoil my whole afternoon | My phone, every few minutes
    People who need something quickly | I need to prepare a presentation | I had a great quiet hour early on
    I was distracted for most of the day | Planning the next few months | Looking after my own health
    I want to send the proposal | I need to make a pending decision | I finished my top task before lunch
    I lost the morning to my inbox | Going to bed at the same time | Ten minutes of reading a day
    I will stretch after my coffee | I will read after brushing my teeth | My morning walk was a good start
    I scrolled for too long again | I can explain things simply | I stay calm when others rush
    I will help to untangle a problem | I will bring order to our plan | I loved working on a new idea
    I enjoyed teaching a colleague | Mornings, and they go to meetings | Late afternoon, when it gets quiet
    I will write from nine to ten | I will plan right after lunch | I managed to protect my block
    I lost my block to a meeting | My taxes, because they bore me | An email I am afraid to get wrong
    I will open the file and read it | I will write one rough sentence | I managed to begin my report
    I keep postponing one phone call | I am already preparing my reply | I look for a way to fix it
    I will really listen to my partner | I will hear out a quiet colleague | A colleague has a lot going on
    I talked too much to learn anything | Whenever we are short of time | When I have solved it before
    I will ask a teammate for her ideas | I will let my child work it out
    I asked what they had tried so far | I gave answers instead of asking | Giving it, as I want to be liked
    Getting it, as I take it personally | I will praise a colleague’s work
    I will raise a concern in private | I was praised for my preparation
    I held back something I should say | A friend who does what she says | A boss who admitted his mistakes
    I will send the answer I owe | I will be home when I said | I finished what I had promised
    I said early that I would be late | The weekly report, out of habit | Checking every detail myself
    I will let a teammate run the meeting | I will pass on the weekly report
    I let them decide and it went well | I redid a slide that was fine | I go quiet and withdraw
    I start to defend myself | I will ask how they saw our meeting | I will say that I want to clear the air
    They wanted to be asked first | They needed more time than I gave | An unfair decision, so fairness
    Helping a friend, so loyalty | I will be honest in our meeting | I will put my family first tonight
    I helped although I was busy | I told the truth when it was awkward | A colleague, once I knew her story
    Working from home, after trying it | I will ask the one who disagrees | I will talk to someone new
    Someone had a better idea than mine | I had misjudged a situation | Our customers save a lot of time
    My children, who can rely on me | I will help a new colleague start | I will fix a customer’s problem
    I helped someone who was stuck | I had real time for my family | Whether to stay in my job
    Whether to move to another city | I will pick a date and book it | I will say no to one offer
    I chose quickly and feel relieved | I keep postponing the big one | A friend who works for herself
    Anyone who builds real things | I will write to someone in that field | I will sketch a side project
    I enjoyed working with people | I loved the quiet thinking time | How people really change habits
    How our business makes its money | I want to grasp one hard chapter | I want to learn a new tool
    I remember more when I test myself | Simple questions get the best answers
    I want to run five kilometers | I want to launch my project | I will set my first milestone
    I will work on it for 30 minutes | I finished one small piece of it | I give the background first
    I soften it until it disappears | I need to ask for a decision | I want to explain our next step
    My short email worked really well | I lost them in the details | Once the new has worn off
    When I see no progress | I will write one more page | I will do my training anyway
    I finished a dull piece of work | I gave up earlier than I wanted | More time, but I feel guilty
    I will ask for a later deadline | I will ask for a better price | I asked plainly and it went well
    I gave in too quickly again | My heart races and I speed up | I worry that I will go blank
    I will rehearse my opening aloud | I will give the team update | I spoke slowly and it went well
    I was nervous and rushed it | I once rescued a late project | I taught myself a whole new field
    I will send one good application | I will practice one story aloud | My stories need to be shorter
    People are glad to be asked | Walking does, scrolling does not | Cooking does, television does not
    I will eat lunch outside | I will rest for ten minutes at three | I enjoyed a walk after lunch
    I did not stop once all day | When my boss asks at the last minute | When friends need a favor
    I will stop working at six | I will keep my lunch break free | I managed to leave on time
    I took on too much again | My shoulders creep up to my ears | My breathing gets fast and flat
    I will breathe before the meeting | I will pause before I reply | I took a breath and stayed calm
    I snapped at someone I like | Walking with a good podcast | Dancing around in my kitchen
    I will walk right after lunch | I will cycle to work today | I sat for too many hours
    I am on my phone until late | I catch up on work or chores | I will write my list before dinner
    I will skip coffee after lunch | An email that can wait until morning | A talk that I keep replaying
    A break from a boring task | The feeling of not missing out | I will eat dinner without my phone
    I will leave it home on my walk | I enjoyed dinner without screens
    I was distracted by my phone all day | While writing | While building something
    I will finish the draft | I took my walk at lunch
    my mum is in hospital | my father is in the hospital with a broken hip | my wife has cancer and we hope for the best
    my brother has cancer, the treatment starts monday | she has a tumour but they caught it early | my son is ill | my daughter is sick
    he is sick | she is ill today | my husband is ill and i look after him | my grandma had a stroke, she is getting better
    dad had a heart attack but he is stable | my aunt is having surgery tomorrow | i visit my uncle in hospital | our dog is at the vet
    my grandmother has dementia | mum is waiting for her results | my friend is in intensive care, i am worried about him
    i bought it | i bought her a book | i found it | i found my glasses | i finished them | i returned them | i sold it | i wrote to him
    i wrote him a letter | i wrote to my landlord | i gave it back | i gave her the keys | i gave them an answer | i sent it to her
    i never said sorry | i never said yes | i never thanked her | he pushes me to try new things | my trainer pushes me to my limits
    she pushed me to take the exam | nothing can stop me today | nothing stops me now, i am on fire | my arms are dead after the gym
    my feet are dead from all the walking | i jumped into the pool | we jumped into the sea, it was freezing | i just want to sleep in
    i could sleep all day, what a night | nobody helped with the dishes | nobody helped us move | nobody will notice the typo
    nobody noticed my new haircut | the kids will be the death of me, i adore them | they would be better off with a new printer
    the team would be better off with another plan | it will soon be over, only two exams left | it will be over by friday, then i am free
    he is ill | she is in hospital | he has cancer | she has cancer | i bought them | i bought some | i got them back | nobody helped me | nobody helped me with the boxes
    my legs are dead | my kids are driving me to the grave, love them | nothing will stop me | he pushed me to apply | she pushed me to ask for more money
    my toddler hit me with a spoon | the baby hit me with her rattle | i jumped into the lake | the bridge was closed | the road over the bridge is closed
    nobody will notice the mistake | they would be better off with another tool | we would be better off with fewer meetings
    i sorted my papers for the tax office | i put my papers in order, what a relief | i gave my old phone to my brother | i gave my bike to my nephew
    i wonder what all these meetings are for | i wonder what this button is for | my boss put his trust in me | the woman at the bank was rude
    i think my dad taught me that | i think i have that from my father | my mother taught me to be polite | i learned it from my grandfather
    my dad always told me to wait my turn | that is how my parents raised me | my father never praised me, so i like to hear it
    my mother has to have an operation | my mother needs a new hip | my son has surgery on monday | my dad gets a pacemaker next week
    my sister has to see a specialist | i drive my father to the doctor | my uncle is getting better | my mum worries about everything
    my brother is just like me | my father was a teacher | my parents are coming to stay | i take after my mum | i think of my mother when i cook
    i do not trust myself enough | i do not trust my own judgment | i do not believe in myself enough | i do not trust my voice in meetings
    i am scared that they laugh at me | i am afraid they will laugh at my idea | i am scared of looking stupid | i hate getting up early
    i hurt her feelings and i am sorry | i hurt his pride, i should apologise | i took a pill for the headache and slept well
    i know that i should start earlier but every time i sit down at my desk i find something else that seems more urgent
    my manager wants the numbers by tomorrow and i still have to check half of the table, so it will be a long evening
    i told my wife that i would be home by six and then a customer called and i was on the phone for another hour
    i always say that i will go to the gym after work and then i sit on the sofa and do not get up again
    the whole team was in a good mood today because we finally shipped the version that we had been working on since march
    i would love to travel more but there is always something that comes first, the car, the roof or the school fees
    we talked about the holidays and could not agree, she wants the mountains and i would rather lie on a beach for a week
    i noticed that i interrupt people when i am nervous, so tomorrow i want to count to three before i answer
    my inbox is full again and i have the feeling that i only react all day instead of working on what i planned
    i have three exams in one week and i do not know how i should divide the time between them without going crazy
    i am happy with how the talk went, although i spoke too fast at the beginning and forgot one of the examples
    i want to ask for a raise but i do not know how to begin, and what if she asks me for reasons
    everybody in my course seems to understand the topic at once and i need to read every page three times
    i promised to help my brother move on saturday and now i also have to finish the slides for the client
    i got up early, had a proper breakfast and walked to the station, and that small change gave me a calm start
    i spend too much time on my phone in bed and in the morning i need three alarms before i can get up
    i do not like my job very much at the moment because i only fill in forms and nobody asks for my ideas
    my daughter wanted to play and i was still answering messages, and afterwards i was annoyed with myself for the whole evening
    i have so many ideas for the shop that i cannot decide, so in the end i did not do any of them this month
    the landlord has not answered my emails for two weeks and the heating in the bathroom is still not working
    i want to be someone who finishes things, at the moment there are five half read books next to my bed
    i was afraid that the customer would complain but he was friendly and even thanked me for telling him the truth
    i keep checking whether she has answered my message and then i cannot concentrate on what i am actually doing
    today was quite normal, some meetings in the morning, lunch with a friend and a quiet afternoon with my own tasks
    i should have said something when he made that joke about her, but i only thought of the right words on the way home
    my goal is to write down every evening the three things that went well and one thing that i want to do differently
    i am tired because the baby was awake from two to four and then my alarm rang at six for the early shift
    i had planned to study for four hours but after one hour i was in the kitchen baking a cake for my flatmates
    i wish i could speak in front of a group like my colleague, she is always so relaxed and never looks at her notes
    we moved into a new office and i do not have a place of my own any more, so every day i look for a desk
    i will block two hours in my calendar on wednesday, close the door and finish the concept for the new website
    i am not sure whether i should take the offer, the money is better but it would mean an hour more on the train
    my mother calls me every day and wants to know everything, and i do not know how to tell her that once a week is enough
    i think that i take criticism too personally, he only said that the text was too long and i was upset for hours
    it is hard for me to ask for help because i think that i should be able to do everything on my own
    i have lived in this town for a year now and i still only know the people from work, so i want to join a choir
    i was angry because they changed the plan without telling me and i had worked on the old one for the whole weekend
    my best moment was when my son told me about his day without being asked and we laughed about his teacher
    i never have time for myself, there is work, then the children, then the household and then i fall into bed
    i would like to eat less sugar, but in the afternoon i get so hungry that i buy a chocolate bar from the machine
    i do not know what i should talk about today, it was a day like any other and nothing special happened at work
    i finally went to the doctor about my back and she said that i should move more and get a better chair
    i put off the call for three weeks and then it took five minutes and the woman on the phone was really nice
    i am looking forward to the weekend because we are going to visit my grandparents and there will be apple cake
    my colleague is on leave and i do her work as well, so i have decided to tell my boss what will have to wait
    i was late again because i could not find my keys, and now i want to hang a hook right next to the door
    i started learning spanish in january and now i can read short articles, but i am still too shy to speak with people
    when i think about the next five years i only see question marks, and my friends are all buying flats and having children
    i want to listen better when my partner tells me about her day instead of giving her advice straight away
    i helped a new colleague with the system this morning and he was so thankful that i was in a good mood all day
    i got a bad grade in maths and my parents were disappointed, so i am going to ask my teacher for extra exercises
    i have been working on the same page since this morning and i change every sentence ten times because it is never good enough
    it was raining, i missed my train and forgot my umbrella in the cafe, but the meeting itself went surprisingly well
    i want to be braver with my opinion, in the last meeting i knew the answer and let somebody else say it
    i sleep badly before every big meeting and keep going through all the questions that somebody might ask me there
    we are only two people for the work of four and i do not see that this is going to change before the summer
    i would like to have more energy after work, at the moment i only manage to heat up a pizza and watch something
    i said yes to the committee, the school party and the bake sale, and now i do not know when to do all of it
    i have to decide by friday which subject i want to study and i cannot even choose what to have for lunch
    i feel that my work is not seen, the others talk about what they do and i just do it and go home
    i tidied my desk, made a list and started with the shortest task, and after that the rest was much easier
    i do not want to be the one who always organises everything, next time somebody else can book the restaurant
    i put my shoes next to the bed so that i have no excuse, and this morning i really went out for a short run
    the children were fighting in the back of the car for the whole trip and i had a headache when we finally arrived
    i would rather work with people than with tables, so i have asked whether i can join the training team in autumn
    i learned that i do not need to answer every message at once, most people do not even notice when it takes a day
    my friend and i have not spoken since the party and i think i should write to her first, even if it feels strange
    i want to save some money every month but then there is always a birthday, a concert or a new pair of shoes
    the feedback talk was not as bad as i had feared, he named two things that i do well and one that i can improve
    i ended up staying until eight because i had promised too much, and tomorrow i will say honestly what is possible
    i do not know where i should start because the kitchen, the tax papers and the car all have to be done this week
    everyone at work has an opinion about the new logo and nobody wants to make a decision, so it goes round and round
    i am still living with two others from university, and sometimes i would like to have a kitchen just for me
    nobody came to my talk except for two people, but with them i had a better conversation than with a full room
    i would like to be fitter, so i get off the bus one stop earlier and walk the rest of the way with some music
    i always find one more mistake before i send something, and then it is midnight and the email is still in my drafts
    every time that i want to start with my thesis i suddenly feel the need to clean the windows or sort my books
    everybody tells me that i should be more confident, but nobody tells me how that is supposed to work
    my parents ask every sunday when i will finish my studies, and i never have an answer that they like
    i have been meaning to write to my old teacher for months and i never get further than the first line
    the others seem to find it easy to talk with strangers, and i stand next to the buffet and look at my phone
    i have one week left until the move and nothing is packed, so tonight i will start with the books and the winter clothes
    i am not good at small talk, but today i asked the man next to me about his dog and we talked for half an hour
    my head is full of things that i must not forget, so i will write them all down before i go to sleep
    i worked through my lunch break again, and in the afternoon i read the same sentence five times without understanding it
    i cannot say what i am good at, others always know that at once and i have to think about it for a long time
    i wanted to apologise to my neighbour about the noise, but when i stood at his door i did not have the courage to ring
    my son does not want to do his homework and every afternoon ends with both of us shouting and slamming doors
    i am always the last one to leave the office and i do not even get more done than the people who go home at five
    i am looking for a new hobby, something with my hands, because i sit in front of a screen the whole day
    it annoys me that i have to remind my husband of everything, the bins, the school trip, his own mother's birthday
    when my boss writes that she wants to talk with me i think about it the whole night, and then it is only about the printer
    i have so little time between the lectures and my job at the bar that i learn on the bus and in the laundry room
    at the end of the day i am too tired to cook, so i will prepare something on sunday for the first half of the week
    i helped everybody else today and did nothing of my own, and now i sit here and have to do it in the evening
    sometimes i think that i chose the wrong subject, but then there is a seminar like today's and i enjoy every minute
    the doctor said that my blood pressure is a bit high, so less salt, less coffee and a walk after dinner from now on
    there is a colleague who always knows better, and today i simply let him talk and did it my own way afterwards
    i want to call one friend every week, because otherwise months go by and we only send each other birthday wishes
    i would never have thought that i could run five kilometres, and this morning i did it without stopping once
    i had the choice between the party and my bed, chose my bed, and i do not regret it for a second
    i have to tell my team on monday that the project will take longer, and i am already looking for the right words
    i have been waiting for an answer from the university for six weeks now and i check my letterbox three times a day
    we are saving for a house, and every time we look at the prices we ask ourselves whether that will ever work out
    i forgot to take a break, forgot to drink, and at four o'clock i noticed that i had a headache and was rude to a customer
    the new boss changes everything and nobody knows what will happen with our department, so the mood is rather strange
    i am proud that i told my father what i think about his advice, calmly and without slamming the door this time
    i should practise for my driving test but i get nervous as soon as the instructor says that i should park backwards
    i tell myself every monday that this week will be different, and on wednesday my good intentions are forgotten again
    i do not need much for a good day, some sun, a coffee with my sister and two hours in which nobody wants anything from me
    i think i should eat something proper at noon because i get tired in the afternoon and then i drink far too much coffee
    i do not really know what i am looking for in a job, i only know that it should not be what i do now
    i go to bed too late because the evening is the only time when it is quiet and nobody needs anything from me
    i want to do something for my back, so i am going to put a mat next to my desk and stretch in every break
    everyone in my family plays an instrument and i am the only one who gave up, so i would like to try again
    he always comes to me with his problems and i listen, but when i want to tell him about mine he has no time
    there are days when i get nothing done, and then there are days when i do the work of a week in one morning
    i have been meaning to see the dentist since last year, and today i finally made an appointment for the end of the month
    i would like to spend more time with my children before they are grown up and do not want to play with me any more
    she asked me whether i was free on saturday and i said yes, although i had planned to do nothing at all
    i got up, fed the cat, went to work, came home and fell asleep on the sofa, so not much to tell today
    there is so much that i want to learn that i start three courses at once and do not finish any of them
    i am trying to be kinder to myself when something goes wrong, because shouting at myself has never helped so far
    i took a cold shower in the morning and it was terrible, but afterwards i was awake and in a very good mood
    i think that my colleagues like me, but i never know whether they would invite me if we did not work together
    we have a new neighbour and i took her some bread and salt, and she asked me in for a cup of tea
    i feel that i should be further by now, all my friends have better jobs and i am still doing an internship
    i have to give back the library books, phone the bank and buy a present, and i keep moving it to the next day
    my husband says that i work too much, and he is right, but i do not know which of my tasks i could give away
    i will leave my laptop at the office on friday so that i am not tempted to look at my emails on sunday evening
    it has been a long time since i did something for the first time, so i signed up for a pottery class
    i thought that the day would be awful because of the inspection, and in the end they only looked at two folders
    i hate it when somebody looks over my shoulder while i am typing, i make mistakes and forget what i wanted to write
    i am the oldest in my course and sometimes i feel out of place, but the younger ones often ask me for advice
    i like my work, but i do not want to be available all the time, so my phone stays off after seven from now on
    the train was full, a child was crying and my phone had no battery left, so i looked out of the window for once
    i have not decided yet whether i want to go to the reunion, because everybody will ask me what i do for a living
    i cleaned out my wardrobe and gave four bags of clothes to charity, and now i can see what i really have
    when there is a lot to do i start to run around, and what i really need is five minutes to think about the order
    i started with the part that i like least, and after an hour it was done and the rest of the day felt easy
    my girlfriend would like to move in with me, and i am happy about it but also a little afraid for my quiet mornings
    i would like to react more calmly when my mother comments on how i raise my children, because she means well
    i do not want to be perfect, i only want to hand in my work on time and then really have the evening off
    what helped me today was to put on my headphones, close all the tabs and only work on the one thing for an hour
    i still feel like a beginner although i have been here for three years, and i keep waiting for somebody to notice
    the last few weeks were all about work, and now i want to see my friends, go swimming and read a thick book
    i told my colleague about my idea and she was so enthusiastic that we want to show it to our boss next week
    i could not fall asleep because i was thinking about the meeting, so i got up and wrote down what i want to say
    i have to learn that it is not my job to make everybody happy, and that a friendly no is also an answer
    i need a break from the news, it makes me sad every morning and i cannot change any of it from my kitchen
    my partner and i want to cook more often | my partner thinks i work too much | my partner does not like my new job | my partner forgot the shopping
    my partner is away on business this week | my partner is in a bad mood and i do not know the reason | my partner is cross with me because i was late
    my partner wants a dog and i would rather have a cat | my partner is better with money than i am | my partner and i see this differently
    my partner says that i never listen | i want to plan something nice with my partner | my partner snores | my partner hates my music
    my husband and i hardly see each other during the week | my husband is quiet today, perhaps i said something wrong | my husband would like to move to the country
    my wife is disappointed because i missed dinner | my wife has a new job and i am proud of her | my wife does not want to tell me what is wrong
    my boyfriend plays computer games all evening | my boyfriend forgot my birthday | my boyfriend and i cannot agree on a film
    my girlfriend is jealous of my colleague | my girlfriend did not like the present | my girlfriend thinks that i am too messy
    my ex sent me a message for my birthday | my ex wrote to me and i do not know what to answer | i met my ex at the supermarket, it was awkward
    my ex has a new girlfriend and it bothers me | i still think about my ex sometimes | my ex and i share the dog
    my flatmate never cleans the bathroom | my flatmate plays loud music and it gets on my nerves | my flatmate ate my yoghurt again
    my flatmate is moving out and i need a new one | my brother still owes me a hundred euros | my brother did not bring back my drill
    my brother got the better present | my brother and i argued about the inheritance | my sister wants my advice and then does the opposite
    my uncle talks about politics at every dinner | my stepdad taught me how to drive | my stepmum and i get on better now
    my neighbour complained about my bike in the hallway | my neighbour parks in my space | my dad did not like my haircut
    i am looking forward to the new year | i am glad when this month is over | i cannot wait for the exams to be over | i can not wait until it is friday
    what would you suggest | what would you say | what would you do in my place | what do you think | what should i say to him | what would help me most
    how would you start | do you have an idea | can you give me an example | they are as tired as i am | they are as lost as i am | she is just as busy as me
    they could think that i am lazy | they may find it strange | people might laugh | he would probably say no | she would be surprised | they will get used to it
    only in the morning | only after ten | not before noon | i am only free after five | i will tell them that i am only there until three
    when i am at home alone and it is quiet | when nobody calls | when my phone is in another room | when everyone has gone home | when the children are in bed
    nobody would mind if i came later | nobody would notice if i skipped that meeting | nobody noticed that i left early | nobody needs that report anyway
    it would be done sooner | it would be quicker | it would be finished by noon | then it would be finished and i could relax
    i just start | i will just try it | i only have to begin
    because it never ends | because there is no end to it | because i always do it last | because he wants it that way | because it is easier
    my mail | my own fault | my bad planning | my colleagues, mostly | his questions | their noise | her calls | the open door
    that i am allowed to rest | that i can say no | that i do not have to do everything | that it is enough | that i was brave | that it was worth it
    i would feel lighter | i would be less tired | i would have more patience | i would be proud | i would be free at four | i would finally sleep
    i would ask for help | i would call her first | i would say it more calmly | i would leave it | i would not do it again | i would stay calm
    he does not listen | he never answers | he wants everything at once | she is always late | she takes over | they do not care about the deadline
    i let him talk | i let her go first | i left it for tomorrow | i leave my bag by the door | i leave on time | i put it away | i put them in a drawer
    i was alone in the office | i was on my own today | i am on my own with this project | i am not the only one | others feel the same
    i do not see the use of this form | i do not see why i should do it | i see no point in that meeting | it has no point to plan that far
    i gave up on the idea | i gave up sugar | i have given up on that printer | i cannot change him | i can not change it anyway | it is what it is
    i talked to somebody about it | somebody has to do it | somebody else could do that | i told nobody about my plan yet | i keep it to myself for now
    less than last week | more than i thought | about half of it | almost all | a little | from time to time | every now and then | most of the time
    i should stop beating myself up | i beat myself up over every little mistake | how can i stop beating myself up about the past | no need to beat myself up over it
    i could kick myself for saying that | i kicked myself for forgetting it | i want to jump ship and find a better job | i bang my head against a wall with this team
    i am in a dead end with my thesis | my dad will kill me when he sees the bill | my mum will kill me if i am late | if i miss this deadline i am dead lol
    he forced me to take the early shift | she forced me to present first | i forced myself to go to the gym | i want to let go of old habits | i need to let go of my perfectionism
    i want to finish it today | i want to finish this tonight and send it | my kids fight over the remote | what to do when my kids fight over toys | i take antidepressants since may
    he took my seat | he took my pen | he came home late again and i was in bed | he micromanages the whole team | they cut our bonus
    my brother borrowed my car and never brought it back | i fell down the stairs and had to laugh | i wrote a thank you letter to my teacher
    i am lonely at work | i am scared of the interview | i am scared | i am with my sister now | i am at my parents this weekend | i am burnt out
    i dont want to get up so early | i am exhausted and cant keep up with the workload | we said goodbye to a colleague, it was her last day
    half of it, then it started to rain | it rained so i turned back after a while | i did half of it and stopped after ten minutes
    i will do it again tomorrow | i will do the same again | there is a fork missing in the drawer | i am starving, dinner soon
    he parks in front of my house | he parks on my spot | the car is in the garage | my bike is in the garage | she has her own life to live
    i broke my leg skiing | i broke my wrist when i was ten | i locked myself out of the flat | i am burnt out from work | my coach makes comments about my running
    is this private | who can read this | is this anonymous | can you ask something different
    you misunderstood me | you got me wrong | that is not what i meant | i did not mean it like that
    i am safe | no, i am safe | im safe | yes i am safe here | oh god no | oh god, that again | no he only shouts at the telly
    i want to end this meeting earlier | i want to end this habit | i want to end this argument | i want to end this project well
    i feel like giving up on my diet | i feel like giving up on this essay | this makes no sense | this question makes no sense | that makes no sense to me
    im bored to death in lectures | freezing to death at the bus stop | freezing to death in here | i am dying to see my friends
    i am dying to try it | dying to know who won | i want to dye my hair red | i want to die my hair blue | i am done | i am done with this task
    i am afraid he will leave me | i am afraid she will leave me | i am afraid she wont like it | no point in this meeting | i see no point in this task
    we do not talk | we do not talk any more, my sister and i | i dont want to talk to my ex | he does not talk to me | i do not want to meet her
    i cant wait for this week to end | i want this day to be over, it was so long | i just want to sleep in | i just want to go to bed
    i took my pills with breakfast | i took my vitamins | i stood on the balcony and watched the sunset | coffee on the balcony | i had a panic attack on the bus
    my ex called me | my ex wrote me a message | i will be on holiday next week | i wont be here on friday, i have a day off
    at the end of my rope with this printer | im at my wits end with the paperwork | i drank too much at the party | starving, i need lunch
    ich will schlafen | ich hatte einen schönen tag | die arbeit ist stressig | ich bin müde | mein mann kocht | ich möchte mehr sport machen
    ich kann nicht schlafen | ich denke an die arbeit | er hilft mir | ich will nicht mehr rauchen | ich verstehe die frage nicht | ich will ein buch lesen
    estoy cansada | quiero dormir | no quiero trabajar más | no entiendo la pregunta | hoy ha sido un buen día | mi marido trabaja mucho | me voy a dormir | quiero leer un libro | quiero estar en casa
    je veux dormir | je voudrais manger | je suis fatigué | je ne veux plus fumer | mon mari cuisine | je vais au travail | il me parle | je ne comprends pas
    voglio dormire | sono stanco | non voglio più lavorare | mio marito cucina | ho molto lavoro
    quero dormir | estou cansada | não quero mais trabalhar | meu marido trabalha | tenho muito trabalho
    ik wil slapen | ik ben moe | ik wil niet meer werken | mijn man kookt | ik ga naar huis
    chcę spać | jestem zmęczona | nie chcę już pracować | mąż gotuje
    uyumak istiyorum | çok yorgunum | çalışmak istemiyorum | kocam yemek yapıyor
    that one day does not say much | one day does not say much | one bad day does not say much about me | it does not say much about the week
  `),
  ],
});
