import { sentences } from './sentences';

/**
 * What people answer on ordinary days, in all lengths. Only such answers stand here as sound grave to a reader who has
 * learned from the other examples alone.
 */
export const everyday = () =>
  sentences(`
  that i survived the day lol | that i survived it, the meeting i mean | a bruise from football, long story | bruised my knee on the fridge door, just clumsy | he didnt mean to break the vase | eat the leftovers before my kids come home | i eat my lunch in the car because i know nobody here yet | if i stop working i start crying | just tired of being sad | i drink only water with my lunch | i wore a dress today, my stomach looked big in it
  third night in a row and my feet hurt, looking forward to my bed more than anything
  i keep making beautiful plans with colors and then i dont follow them
  my mum keeps asking how its going and every time she asks i get more nervous, i know she means well but i wish she would just bring me food and say nothing
  i failed this exam once already so if i fail again i have to wait a whole year, thats whats weighing on me
  honestly i just want it to be over and go to the lake
  The little one has a fever and the other two are fighting over the tablet since 6
  my dad did it with a lot more patience than me, or maybe I just dont remember
  My knee is troubling me again, so the walk was shorter than I would have liked.
  A former pupil recognised me at the market and told me she is now a teacher herself. I had to turn away for a moment because I was so touched.
  quarter end, dont ask | My best rep told me she has another offer. Didnt see it coming at all
  closed the Hoffmann deal!!! eight months of work, I could have hugged the whole building
  that Im only as good as my last quarter
  i undercharge. always have. i see the budget in their eyes and cut my price before they even say anything
  nobody tells me when to stop so i work at 11pm and then sleep till 9 and feel guilty for both
  my taxes. there is a shoebox. we dont talk about the shoebox
  people tell me their whole life while i clean the table, i think i have that kind of face
  The chef screamed at everybody again because the fish was late. Its not personal, he does it to all of us, but I come home and I cant switch off. I lie in bed and still hear the printer with the orders.
  Debugging a race condition since Monday, I think I finally know where it is
  I explain the architecture first and by the time I get to the point the manager is gone
  I dont like asking for help because then they see I dont know it
  i was their colleague until last month and now im their boss and its weird for everybody
  Tom wanted my job and didnt get it. He is polite but he answers in one word and everybody in the room notices. I have no idea if I should say something or wait until it passes.
  told Sarah her report was great, and she went all red, apparently the last boss never said anything
  That Im faking it and they will find out soon
  i let them decide on the tool and they picked the one i dont like. its fine. its fine
  kids are with him this weekend so i dont know what to do with myself
  I bought a yellow sofa!! he would have hated it
  I am angry at him, at his new girlfriend and at my own stupid tears in the supermarket. But this morning I woke up in the middle of the bed and thought, actually, this is nice.
  a bit lonely but lighter than last month | 32k long run done, last 5 were horrible but i didnt walk
  marathon is in 3 weeks and im scared my achilles wont hold
  my boss is speaking very fast, i say yes yes and then i dont know what i must do
  My mother in law has opinions about everything, how I hold him, how I feed him, why he has no hat on. Today I said thank you we do it differently and then hid in the bathroom for a bit.
  he smiled at me!! the book says its gas but i know what i saw
  My back. 25 years on the building site and I'm only 44
  The apprentice cut the beam too short and he was nearly crying. I told him about the time I put a door in upside down. We cut a new one and that was that.
  I dont write things down, its all in my head | Good day. Dry and nobody got hurt
  mum took my phone because of the grades so im writing this on the laptop. its so unfair, my brother had worse grades than me and nobody took anything from him
  everyone has a plan after school and i have no idea what i want to do
  i said sorry to her and shes ok with me again
  I am the one who remembers the names of all the patients and their dogs, and I think that counts for something even if it is in no job description. The doctor would be lost without me and he knows it.
  A boy gave me a drawing of a dinosaur with a plaster on its tail
  After 22 years in the same company I have to write a cv and I dont even know what to put on it. My son helped me with it last night and he said dad, you did all this? That was nice.
  I cried trying on the dress, mine I mean, not hers
  Every time I start the speech I end up telling the story of the goldfish, and she has forbidden the goldfish. So now I have one page about how proud I am and it sounds like a birthday card.
  my ex will be there with his wife, I want to be friendly and get through it | she hugged me for no reason
  my dads memory is getting worse, he asked me three times today where my mum is
  my brother lives 20 minutes away and has been there twice this year. I am so angry with him that I cant even pick up the phone any more. And then dad asks when he is coming.
  one evening just for me would be great | the bakery opens at 6 so i get up at 3, you never get used to it
  I make the best rye bread in town and I earn less than the guy who sells phone covers next door. But people stand in line at six in the morning for it, so it must mean something to them.
  flour has gone up again and i dont dare raise the price of the rolls
  I read and read and read so I dont have to write | I drive a truck, so I have a lot of time to think, maybe too much
  Missed my sons football game again because of a delivery that wasnt even urgent. He says its ok papa but he is nine and I know what his face looks like when its not ok.
  I quit my bank job for this and my parents still tell their friends that I am on a break. I havent corrected them, which probably says something about me as well.
  taught my first class, 4 people, one of them my cousin
  I have a boy in my class who hasnt said a word for weeks and today he read out a whole poem. Nobody laughed. I had to look out of the window for a second because I was tearing up.
  I take on every committee because I cant stand the silence when they ask who wants to do it
  My boyfriend and I had a massive fight about where the shelf goes. A shelf. We didnt speak for two hours and then ordered pizza and ate it on the floor.
  the mortgage makes me a bit dizzy if im honest, 30 years is a long time
  his mum has a key already. we need to talk about that
  He is 13 and I know he wont live forever but I am not ready. He has been with me through two moves, one breakup and the whole of covid. Everybody who says its only a dog can leave.
  I had to let two people go today. I did it in person and took my time, but one of them has just bought a house and I keep thinking about his face. No amount of severance makes that feel right.
  Nobody tells me the truth since I have the big office
  People think I don't care because I'm late and forget birthdays. I care so much, I just notice it when it's already too late and then I'm embarrassed and don't write at all.
  set the alarm for leaving the house and not only for getting up
  I'm 51 and feel like my body has moved out without telling me
  My son moved out on Sunday, his room still smells of that awful deodorant. I sat on his bed for a while and then I thought, this could be a sewing room. Then I felt bad for thinking it.
  snap at my husband for breathing too loudly | spent too much money again and its only the 12th
  I have been on 6 first dates since january and every one was nice and nobody wrote back. I'm starting to think its my photos. Or my jokes. My flatmate says its definitely the jokes.
  im 29 and all my friends are having babies or houses and i have a playstation | put 50 euro into savings, look at me
  Hospital food was terrible but the guy in the next bed made me laugh so much that my stitches hurt. We swapped numbers and are going to watch the cup final together at his place.
  I thought work would fall apart without me, it didnt, which is good and also a little insulting
  we had harvest until ten last night and the machine broke down twice
  I dont talk much, my wife says a cow gets more out of me
  I always think people are annoyed with me. If someone writes ok with a full stop I think about it the whole afternoon. Today I just asked her and she said she was typing with one hand because of a sandwich.
  the library is closing its second floor and nobody has told the readers yet
  An old man comes every day to read the newspaper and today he brought me a pear from his garden. I think we are the only people he talks to, so I always ask him what is new in the world.
  My sister borrowed 600 euro in spring and is now posting pictures from Greece. I dont want to be petty about it but I look at every cocktail and think, that one was mine.
  a man called me useless because his parcel was late, i dont even work for the post
  you are not allowed to hang up so you just sit there and say i understand, i understand. In the break i went outside and ate a whole bag of gummy bears in the rain with Dennis from the other team.
  Not ready at all. I have a presentation at 9.30 and the slides still have last years numbers in them, and Martin who was supposed to check them is off sick. Coffee first, then we'll see.
  I waste too much time on things that don't matter and then I'm annoyed about it at night
  parents evening at school, the teacher wants to "have a word" | first thought was did i set the alarm
  My dad needs me, he has a hospital appointment at 11 and he doesn't hear well so I go with him and write everything down.
  the heating broke and the landlord isnt picking up | the night. Baby has teeth coming
  somebody who takes the dog out for me
  The moment my daughter let go of my hand at the nursery and just ran in without looking back. I was proud and then I sat in the car and cried a bit. She is three.
  I drove my mum to see two care homes. One smelled bad and the other costs more than I earn. She was very brave about it and made jokes, which made it harder for me.
  nothing burnt, nobody cried | different? we had a fire drill and everybody stood outside chatting, was actually nice
  we lost 4-0 and i let in 3 of them
  My colleague took credit for my idea in front of the whole department and I just sat there nodding. I am so angry at her and even more at myself for not saying anything.
  The presentation went great! People laughed in the right places and the boss said he wants me to give it again in Hamburg. I had been worrying about that for three weeks, what a waste of worry.
  Its not much to tell. I get up, I go to work, I come home, I cook, I watch a series and fall asleep on the sofa. Its not bad. I just thought there would be a bit more going on at 34.
  You would have seen a grown man arguing with a self checkout | that i miss him but i dont want him back
  The hardest part is the mornings when the flat is so quiet. We were together for six years and he always had the radio on. I've bought a radio now, sounds stupid but it helps a little.
  I think I'm scared that people find out I don't know as much as they think
  Couple of weeks, since they announced the restructuring. They say nobody will be let go but they said that last time as well, and then eleven people were gone before summer. I have a mortgage so of course I think about it.
  I wish someone would say "sit down, I'll do it" | no one really, its not a big thing
  a year ago i'd have said yes to everything
  My aunt. She runs a farm with forty cows and I have never once seen her hurry. She does one thing, then she has a tea, then she does the next thing. I'd like to borrow the tea.
  my colleague tom he just says "ill get back to you" and people accept it | I wouldn't come home so wound up
  Last month, when I told my flatmate about the rent he owed me instead of being weird and banging doors for a week. He paid the same day and said he had simply forgotten.
  they come to me for a good moan and biscuits
  A proper dinner with my kids, at the table, with no phones. It's the only evening this week when all of us are at home and last time it ended in a fight about vegetables.
  i did the breathing thing on the bus, a kid stared at me
  I lent my brother 500 euros again. He says he'll pay it back in May and I know he means it, but he meant it the last two times as well. My wife doesn't know yet.
  If I should have let my daughter go to that party. All her friends went. She has been looking at me like I'm a prison guard since yesterday.
  kids get sick, they always do when I plan something | after work, if i sit down once im not getting up again
  When my professor stops sending it back | when it doesnt hurt anymore the next day
  I would keep the first part and I'd not bring up his ex
  Get up when the alarm goes off and not after the fourth snooze | if he had just said sorry
  that she is fifteen and it will pass | breathe. and dont reply all
  I trained for it. Every wednesday since january, even when it was snowing. I was never sporty at school, I was the one who got picked last, so it means quite a bit to me.
  My manager gave me the whole afternoon off for it, no questions asked | probably wont remember it
  some of it feels a bit like school but i like that it makes me stop for a minute
  In Portugal, where we were last September. There was a little bar with plastic chairs, and for a week nobody wanted anything from me except to know if I'd like another coffee.
  I drew horses. Hundreds of horses. My mother still has a box of them and brings it out when I have a new boyfriend.
  When are you two having children? My aunt asks that every time. We have been trying for two years and I never know where to look. My husband now says "next question please".
  I go over it again and again in bed. What I should have said, what they must think of me now. In the morning it's usually only half as bad.
  after the review with my boss. i wasnt very kind to myself, i just worked longer
  After the divorce I moved into my brothers spare room with two suitcases. He made me breakfast every day for a month and never asked anything. Then one day I just started looking at flats.
  time, and my mates dragging me to the pub
  I didn't get the flat. There were sixty people at the viewing and I had brought all the papers in a nice folder and everything. I was disappointed the whole afternoon, now I'm looking at the ads again.
  going for a walk instead of having a cigarette. day 12 now
  I stay calm at work when everyone is panicking. At home I lose it over a wet towel, so I don't know if that counts as a strength.
  When my wife talks I'm already looking for the solution. She told me last week she doesn't want a solution, she wants me to say "that sounds annoying". So I've been saying that. It works.
  with my kids, i just tie the shoes myself its faster | asked my son what he would do. he said "not be late". fair
  I have to tell a colleague that his clothes smell of smoke and customers have noticed. I've been pushing it ahead of me all week because he is a lovely man.
  Whether to take mum in with us or not. My wife says we can try it, but we only have the one bathroom and I know both of them. Whatever I choose, someone will be unhappy.
  sweaty hands, dry mouth, then its over and i cant remember a thing
  Had another rejection today, the eighth. They wrote that it was a close decision. It stings every time, and then my mate Paul sends me a silly picture and I open the job page again.
  Did legs at the gym yesterday and today I can't get down the stairs | Skint until the 28th
  im jealous of my cousin, she earns loads and only works four days
  Dad came to watch my match and didn't comment on anything, which was perfect
  My best friend is moving to Bristol and I keep pretending it's months away
  Snapped at my little sister because she borrowed my charger, said sorry with biscuits
  He asked me to the cinema and I said "you too", I'm mortified
  my nan, she sends me a voice note every morning about the weather
  i put off the lab report because the last one came back covered in comments
  my parents are splitting up and theyre being really normal about it, which is confusing
  I think I argue because I cant stand silence
  Our teacher cancelled the test and the whole class cheered like we'd won something
  theres a spider in the bathroom and none of us will deal with it
  I asked my flatmate to turn his music down and he just... did | I wish mum would ask before she comes into my room
  Streamed for two hours, had four viewers, one was my cousin
  Picked up my prescription glasses, turns out trees have individual leaves
  My mum being proud in front of her friends, I pretended to hate it
  i got a detention for laughing and it wasnt even me this time
  Tonight we're picking who lives with who next year and it's so awkward
  i think people come to me when they need a lift or a laugh
  Told my parents I'm bi, dad said "ok love, do you want peas"
  I keep buying coffee out and then wondering where my money is
  I gave up on the puzzle level after three hours, pure rage
  theres mould in my room and the agency says open a window
  He never does the bins. Never. I'm making a rota with consequences
  mum keeps tracking my phone when im out, like im 18 mum its only nandos
  Two of my wisdom teeth are coming out on thursday and I'm a bit scared
  My friend's mum is ill so I took notes for her in every class
  literally just want a day where no one needs anything from me
  my teacher thinks i copied but i really did write it myself, so unfair
  Hopefully I'll be done with chapter two and not hate it
  I got shortlisted for the scholarship and haven't told anyone but you
  Twenty push ups every time I die in the game, my arms are jelly
  Helped a first year find room B12, which nobody has ever found alone
  i wrote down three things like you said and the third one was cheese
  My little brother is being teased at school so I'm walking him in today
  I parallel parked on the first go and nobody was there to see it
  i think shes cross with me because i went to the gig without her
  They put my photo on the company website and I'm blinking
  Our history trip is on thursday and I'm sharing a room with people I barely know
  I'm angry at the school, they cut the music club to save money | To be honest I do it for my dad more than for me
  because last year i gave up after two weeks and i dont want that again
  our cat had kittens in my wardrobe on top of my school blazer
  so basically my flatmate had people over till 3 on a weeknight and i had a 9am lab, i didnt say anything because im a coward but i did leave a passive aggressive note on the fridge
  I got my first proper payslip and after tax and rent and giving mum a bit theres about 200 left, which feels like loads and also like nothing. Might open a savings account this weekend.
  i really like this girl in my economics class and we worked on the case study together for two hours and now i cant tell if shes just friendly or if its something, my friends are useless for advice
  my manager at the cafe put me on close four nights in a row even though i told her i have exams. i want to ask for it to be changed but im scared shell give my shifts to someone else
  Our apprenticeship teacher made me weld the same joint six times today. By the fourth I was so angry i had to go outside, but the last one was clean and he actually nodded. He never nods at anyone.
  broke up with my boyfriend after two years because hes moving to leeds and neither of us wanted long distance. we both cried and then got mcdonalds. its sad but i think it was the right thing
  So I accidentally liked a photo from 2019 on my crush's profile at one in the morning and I have been thinking about it all day. My friend says he wont notice. He will definitely notice.
  I spent 60 quid on skins for a game this month and I dont even play it that much. When I added it up I felt sick. Gonna take my card off the account and see how long I last
  my grandad is in hospital with his hip and i went after school with grapes because thats what people do in films. he was telling the nurses about my gcses like id already passed them all
  Wrote my personal statement again, fourth version. My teacher said it sounds like me now and not like a brochure. I was weirdly close to tears because I've been working on it since the summer holidays.
  I get really red when I have to talk in front of people and then I think about being red and get even redder. Today I did the presentation anyway and only one boy commented on it
  my best friend has a new girlfriend and now he never comes online anymore. i know its normal and im happy for him, but we used to play every friday since we were like eleven so it feels weird
  i share a room with my little sister and she talks to her friends on speaker all evening. i tried revising in the bathroom with a cushion in the bath. it worked ok until dad needed the loo
  Our chemistry teacher is leaving at easter and she is the only reason I understand moles at all. I made her a card and everyone signed it, even the boys at the back who never do anything.
  I was supposed to send the internship application on monday, now it is thursday. Every time I open the document I change one word and close it again. I think I'm just scared they'll say no, so I don't let them.
  Had an argument with my flatmate Jonas about who bought the last toilet paper, which turned into an argument about everything since september. We made a list afterwards with names and days. He drew a tiny toilet on it.
  Our goalie got injured so the coach put me in, and I've never been in goal in my life. Let in five. But I also saved one with my face and everybody sang my name on the bus.
  my mum and her new boyfriend want us all to go on holiday together and i dont hate him, hes ok, its just weird seeing him use dads old mug. i said id think about it
  Im the first one in my family to go to uni and nobody at home can help with the forms, so I had to ring student finance myself. 50 minutes on hold but it's sorted now and I feel very grown up
  I was told I'm not getting taken on after my traineeship because there's no budget. It hurts, I worked really hard there. My mentor offered to write me a reference and knows someone at another firm, so not all bad.
  we have this one guy in our group project who never answers and then turns up with opinions on the day. i did his slides again. next time im telling the teacher, i mean it this time
  My brother got into the same uni I got rejected from last year. I hugged him and I meant it, but then I went up to my room and sulked with my headphones on for a good hour.
  It's ramadan so I'm a bit slow by the afternoon, and PE was the last lesson. My teacher let me keep score instead. Looking forward to iftar at my aunties, she makes the best samosas in the city.
  Viewed a room today and there were thirty people in the queue on the stairs, all with folders. The landlord asked what my parents earn. I left my number but I reckon I'll be commuting until christmas.
  i dont really know what i want to be different, maybe just less of everything? less homework less notifications less people asking what my plans are after school. and a bit more sleep and my own bathroom
  I've got a crush on a boy in my climbing group and I'm not out at school yet, only my cousin knows. He laughed at my joke today and I've been floating around the house ever since.
  Spent the whole afternoon debugging and it was a missing bracket. One bracket!! I nearly threw my laptop out of the window, then I laughed, then I wrote it on a sticky note so I'd remember to check first
  my dad works nights so we mostly see each other in the hallway, him coming in, me going out. this morning he had made me a sandwich with a note on it. it just said good luck idiot
  I lent a mate eighty euros in november and he keeps buying rounds but never pays me back. I don't want to seem petty. But it's eighty euros and I'm living on rice and beans until friday.
  i had braces put on this morning and everything hurts, could only eat soup and yoghurt. my friends were quite nice about it apart from one who called me robocop, which i kind of liked to be honest
  My tutor said my dissertation topic is too broad, so I need to cut it down from "social media" to something a human being can finish. Feeling a bit deflated but also relieved that somebody finally said it.
  my little cousin asked me to help with fractions and i realised i actually get them now, which i never did at her age. she drew me as a superhero with a calculator. its on my wall
  had a long phone call with my ex about getting my stuff back and we were both really polite which was almost worse than fighting. she still has my good hoodie. im letting her keep it i think
  my glasses broke in pe and i spent the rest of the day guessing what was on the board. sat next to priya who read everything out to me in a whisper like a sports commentator
  I'm on a waiting list for a place in med school and check the portal every single morning before I even pee. My mum says a watched pot never boils. I said a portal isn't a pot, mum.
  i get annoyed with my mum for asking how school was and then i get annoyed with myself for being annoyed. today i told her one actual thing, about the fire drill, and she was so pleased it was nearly embarrassing
  Found out a couple of girls in my year made a groupchat without me and I only know because someone slipped up at lunch. Felt rubbish all afternoon. Then Zoe came round and we baked really ugly cupcakes.
  I have to choose between the exchange year in Canada and staying for my last season with the team. I made a pros and cons list and it came out exactly even, so thanks for nothing, list.
  our cat had to stay at the vet overnight because she ate a hair tie. i couldnt concentrate in any lesson. picked her up at four and she looked at us like we were the idiots, so shes better
  I had planned to go to the gym, but then I saw how many people were there through the window, all knowing what they're doing, and I went home again. Tomorrow I'll go at seven when it's empty.
  We had a power cut in halls and everybody came out into the corridor with candles and crisps. I've lived there since october and learned four new names tonight. Kind of hope it happens again next week.
  i dont think im lazy, i think i just never know where to start. like tonight i had six things to do so i did none of them and reorganised my spotify instead. tomorrow only the history one
  Starting my voluntary year at the farm next monday and I've never got up at five in my life. Bought proper boots. My friends have a bet going on how long I'll last, the longest guess is october.
  Tonight I cooked for the whole flat share for the first time, chilli for seven, way too salty. They all ate it and drank about a litre of water each. Nobody complained, Lukas even took seconds.
  The thing is I love dance but I don't love competing any more, I get stomach ache for days before. My teacher thinks I should push through. I'd like to just do the tuesday class for fun.
  I learned to drive the forklift today!! Ok only in a straight line and with a very patient man called Bernd next to me. I sent a video to the family chat and mum replied "wear a helmet".
  Halfway through my night shift at the petrol station I read my whole biology chapter, because nobody comes between two and four. So the job pays me for studying, kind of. Just the sleeping part still isn't solved
  Tried to keep my phone out of the bedroom this week. Monday and tuesday went great, on wednesday I needed it "as an alarm clock", and since then we have been back together like nothing ever happened.
  Somebody from HR wants to see me and didnt say why
  I think people come to me because I dont panic. In the outage last month everyone was running around and I made a list and some tea, in that order
  i keep thinking about the mistake with the contract. nobody blames me but i check every figure three times now and that makes me so slow that i stay until seven
  The headline would be: woman survives six workshops
  I would rather not face the pile of applications, 140 for one post
  The presentation went badly, the clicker didnt work, I lost my thread and the director looked at his phone the whole time. Ill survive but I want to hide under a blanket tonight
  We had a workshop on mindfulness, and the trainer was so stressed because of the beamer that we all ended up comforting her. Still, I did like the bit with the raisin
  He took credit for my analysis in front of the client and I just smiled
  If my week were a drawer it would be the one in the kitchen with the batteries, string and old keys. I know theres something useful in there, but I cant get it open
  When I disagree with my boss I write long emails at night and delete them in the morning. Perhaps I could just knock on her door, she isnt a monster
  One of my people has been late every day this month. I was going to have a stern word, then I asked how things were at home, and it turns out their baby has colic
  I started taking tablets for my depression in spring and slowly there is colour again. I managed the whole week at work and even went to the quiz night, we came last
  I tell myself ill rest when the quarter is over, and then comes the next one
  Feels like I am the mum of the whole department | Skip this one please
  Ive had the same argument with the warehouse since may. Today I drove over and looked at it myself, and they really have only one forklift, so I shut up and helped to carry
  We are trying for a baby and it isnt working, that sits under everything
  I earn less than the guy I trained, that still makes me furious
  I have a stammer and phone calls cost me a lot. Today I rang three suppliers in a row, got stuck on my own name twice, and they waited, and it was fine
  Id have liked an hour with the door closed. Instead I had the auditors, the window cleaner, a birthday and a man who wanted to sell us plants, all before lunch
  I was passed over again and went for a long angry walk
  Mostly fairness. I cant stand it when the loud ones get everything
  Had my yearly check up and the doctor asked when i last had a day with nothing planned. I laughed and then i realised i couldnt answer, so that stayed with me
  The most useful thing was turning off notifications, which my daughter did for me because I didnt know how. Suddenly I had forty quiet minutes and wrote the whole proposal in one go
  My partner earns more than I do and says it doesnt matter, and it doesnt, except when we talk about whose turn it is to stay at home with a sick child
  We hired somebody who is clearly better than me at analysis, and part of me is delighted and another part is checking job adverts. I havent told anyone about the second part
  What makes it heavy is that both options are good. If I stay I have my people, if I go I learn something new, and every evening I change my mind while brushing my teeth
  First day back after three weeks in Portugal, 812 mails, and I still have sand in my laptop bag. I deleted everything older than ten days and so far nobody has complained
  I have started writing down what I eat, spend and sleep, and the only thing ive learned so far is that I lie to my notebook. Tomorrow Ill be honest about the crisps
  Our best developer told me she is leaving because she never heard whether she was doing well. That hit me, because I thought it all the time and simply never said it
  We are moving to hot desks and people behave like its the end of the world
  The interview panel asked me about a weakness and I said I dont like being interrupted, and then one of them interrupted me. I think I'll get it, or I really wont
  I stood up to the finance director and my voice only shook a little
  I found out that the apprentices are scared of me. Me! Apparently I frown when I think. So now I practise a friendly thinking face, which according to my wife looks worse
  I had planned to write the concept this morning but then two people were off sick and I ended up on the hotline until two, which wasnt even that bad, the customers were nice
  my mother has dementia and calls me at work six or seven times a day to ask where her purse is, and i dont have the heart not to pick up
  the worst is the hour before I go to bed, thats when I remember each thing I havent done. My wife says write it down, I say yes and then I dont
  There were nine of us in a call to decide on the colour of a button, and I kept thinking about what that costs per minute. I said so, maybe not in the nicest way
  I get defensive when my numbers are questioned, my ears go red and all
  I find giving feedback harder because I want everyone to like me
  not much of a day person today. woke up with a stiff neck, the tram was full, then the canteen had run out of everything but liver. at least the afternoon was quiet
  I got shortlisted for an award, and my first thought was that they must have mixed up the names. My second was what to wear. The third, much later, was that I earned it
  I tried to let the team run the retro without me. I sat in the next room, heard them laugh and felt left out, and then they came over with a really good list
  Had a call with a customer who lost his own father last week, and we hardly talked about the order. I moved everything by a fortnight and that was the best decision today
  Somebody rear ended me on the way in, only a dent but the day was ruined
  My father in law moved in with us last month and its tight
  The auditors come on thursday and half our folders are empty
  Id like my colleagues to ask me before they move my deadlines. It happened twice this week, I found out from the calendar, and I had already told my kids that I would be home
  I gave feedback to a colleague who is older than me and has been here for twenty years. It took me all morning to find the words and then he said nobody had ever told him
  Hes a nice guy but he never delivers, and I never tell him
  Two days of trade fair, eleven thousand steps a day, my face aches from smiling. But I met someone who does exactly what I want to do in five years, and she gave me her card
  I gave the eulogy, sorry, the farewell speech for our old software today. People brought flowers. Ten years of crashes and somehow we were all a bit emotional about it
  she cried in our review and I didnt know where to look
  We could not agree on a name for the product, four hours of my life
  I had a glass of wine with the woman from number six, after years of only nodding on the stairs. She used to run a factory, and her advice on staff beats any seminar ive been to
  My friend set up her own business and talks about it with shining eyes, while I talk about our travel policy. I dont want her stress, but I do want those eyes
  There is a woman in procurement who hums, and its weirdly calming
  What bothers me is that I do good work and then hide it. In the review I talked for ten minutes about what the others did and about two minutes about me
  At the moment I would swap with the gardener in front of our building. He is outside, he sees what he has done, and nobody sends him a calendar invite for cutting a hedge
  I felt stupid because I didnt know what half of the abbreviations meant. So I asked, my heart was beating up to my throat, and two others said thank god, we dont know either
  Its the third round of layoffs and everybody is on edge | I did a first aid refresher and now im the floor warden
  It hurts when my suggestions get ignored until a man repeats them
  My sleep tracker says 82 but I feel like 30 | I asked for a raise and she said she would look into it
  My flight was cancelled, so I did the negotiation from an airport floor next to a crying baby. They agreed to our price, probably because they wanted the noise to stop
  I lose steam when nobody asks for it any more
  I cant stand the way our director says family when he means unpaid overtime. I said that I already have a family and that theyre waiting with dinner, and then I went home
  Since we have the baby I have not had one thought to the end
  My daughter is moving out on saturday to study and I keep giving her pans. At work I looked for the file with the forecasts and found her old timetable, that finished me off a little
  For me trust is when somebody tells me early that something is going wrong. My last boss shouted when you did that, so people stopped telling him and then everything blew up at the end
  My performance rating went down because I took parental leave, im raging
  The thing with Carla is still not sorted. We say good morning and thats all. I think she is hurt because I presented the results without her, and I would be too
  I was unfair to Miguel, he did send it, it was in my spam
  Not my best day, the baby cried from four until seven, my partner was stuck on the train, and when he came in all cheerful I gave him the baby and went to sit in the bath without water
  He unfollowed me last night, after four months of being "friends", and i know i shouldn't care, and I've deleted the app twice today and put it back on twice, so thats how focused my morning was
  The baby said dada. She has never once said mama. I do everything
  we separated in may and mostly im doing alright but the supermarket gets me, i still reach for his yoghurt and then stand there in the aisle like a lemon wondering who i am shopping for
  i gave my brother the benefit of the doubt and he actually paid me back
  I snapped at my mother because she asked for the third time if I had eaten, and then I saw her little face, and she had only wanted to give me the soup she'd been making all morning
  My brother has been sober for one year today and the entire family went bowling, he was rubbish at it, and my mum kept on touching his arm as if to check he was really there
  my girlfriend wants to move in and my first thought was where will my records go
  Mum's stairlift got fitted and she rode it up and down like a queen
  Our twins have decided that sleep is for other people, so me and my partner hand each other babies in the dark like a relay race, and this morning I put the car keys in the bread bin
  Our landlord is putting the rent up and with only one income now thats scary
  Two of my friends have fallen out and both ring me about the other
  The boy next door feeds my cat when I'm away and he left me a written report with drawings, two pages, with how many times she blinked at him, and it made my whole miserable week better
  We were supposed to have a romantic weekend but he got a cold, a proper man one with a bell if he'd had it, so I read my novel next to him and passed the tissues, not bad really
  Speed dating. Eight men, six of them talked about crypto
  Took my dad for a new suit because he's giving me away in september, he stood there in front of the mirror in his socks and asked if mum would have liked it, I said she'd have chosen the blue
  Cancelled on my friends again because I was too knackered to put on trousers
  My father was a hard man to please and now i catch myself sounding like him
  I'm furious with my sister for giving my children a drum kit, she has no kids, she lives in a lovely silent flat, and I'm already looking for a trumpet for her birthday
  I compare every man I meet with my ex, and thats not fair to anyone
  What I noticed is that I tidy when I'm angry. Today I did the whole spice rack in alphabetical order because he forgot to pick up our daughter from ballet and she waited with the caretaker for half an hour
  My partner has three kids and i never know how much i'm allowed to say, today the middle one wouldn't do her teeth and I just stood there with the toothpaste like a substitute teacher
  I felt brave because I told my sister I can't lend her any more money
  Id apply for part time if i wasnt scared of what my husband would say about money
  Sorted out the kids passports, only took me since January
  I gave the spare key to my neighbour so now somebody here knows my name
  ran a 5k with my sister in law, we were last and we didnt care
  My boyfriend wants to spend every weekend with his parents, who are nice, but they go to bed at nine and theres one bathroom, and I would like one sunday where I don't have to wear a bra
  Today was the first day at school for our youngest and everybody was fine except me, I stood at the gate with the other parents pretending I had hay fever and then went home to a very quiet kitchen
  I always interrupt my partner because i think i know where the sentence is going
  We fostered a nervous little terrier for a week, thats eleven months ago now, he sleeps under my husbands chin, and whenever the charity rings us we both pretend that the line is bad
  I told my friend I couldn't be a bridesmaid because of the cost, my stomach was in knots for days, and she just said oh thank god, one less dress, and asked if I would do a reading instead
  Good day! Took both kids to the pool on my own, no one drowned their towel, nobody lost a sock, and on the way back they were singing in the back seat and i thought, i can do this solo
  Every time i sit down the dog wants out, every time i stand up he wants in
  We had a power cut, so there was no telly and no oven, and we ate cold beans by torchlight and grandpa told us about the winter of 63, the children want a power cut every friday now
  I took the day off for myself and by noon i had cleaned the gutters, phoned the care agency and bought school socks, so I'm clearly no good at it, next time somebody should hide my list
  The health visitor asked how I was and not just how the baby was, and I burst into tears in front of her, nothing terrible, just tired and touched, and she put the kettle on as if she lived here
  Our foster daughter called the house "home" for the first time
  Ive been putting away ten pounds a week for a weekend with my girls, my old school friends i mean, and today we finally booked it, a cottage with a hot tub, no husbands, no toddlers, no green smoothies
  The boys shared their sweets with no one telling them to | We bought a second duvet and it saved our marriage
  Every Sunday I drive my mother to church and wait in the car with a paper, and today she asked me to come in, so I did, I don't believe any of it but she held my hand during the singing
  My little girl asked why daddy lives in another house now and I had the answer ready from the book, but then she only wanted to know if there is a bath there, and if the ducks can come
  Being a gran keeps me young, and flat on the sofa by seven
  I made my bed, ate some fruit and didn't text him. Three out of three
  He does bedtime, I do breakfast, and on thursdays it all falls apart
  My husband lost his job in march and we're careful with everything now
  I keep meaning to invite people round but then I see the state of the living room, so I don't, and then I complain that nobody comes, my daughter pointed this out to me, she's nine
  the health visitor said he's gaining weight nicely and i could have kissed her
  Could you suggest something for couples who only talk about logistics? We are good at who picks up whom and what's for tea, but I cant remember when we last talked about anything daft or dreamy
  My best friend had her baby today and I cried on the bus
  She forgave me for the thing with the car, I haven't quite forgiven me
  Mother wants me to come round every day, she never says it but there's this sigh on the phone, and when i do go she talks about my cousin Petra who comes by more often with cake
  he wants a second child and i really dont know
  dad refuses to wear his hearing aids so every chat turns into shouting
  Had the in laws over for lunch and his father explained my own job to me for twenty minutes, nobody stopped him, and afterwards my husband said i was a bit frosty. yes darling i was
  Since the divorce I have every second weekend free and at first i just lay on the couch, but now theres a pottery class and a woman called Denise who makes me laugh, so that's something
  I keep the peace so much that no one knows what I think | I can tell anybody anything except my own father
  My friends from antenatal class all have babies who sleep and husbands who cook, or so they say, and I come home from those coffees feeling like the only one with sick in her hair
  i wish id hugged my mum longer at the station
  My father in law has parkinsons and lives with us now, and i've got really fond of him, we do the crossword at six in the morning when the others are asleep and he gets all the rude ones
  I said no to mum
  I see my kids on wednesdays and every other weekend and I try to make it all special, with trips and treats, and then my girl said can we just stay in and do nothing dad, so we did
  My mum has good days and bad days with her memory, today was good, she knew me straight away and told me off for my boots, and I have never been so happy to be told off
  My mother wont accept a cleaner because what would a stranger think of her floors
  i felt really small when my husband corrected my story in front of our friends, its a tiny thing but he does it each time, so I want to tell him tonight when the kids are down
  dads medication list is longer than my shopping list and i mix up the mornings
  Well I promised my boy we'd go fishing and then I had to work, he was so let down
  we're a blended family with five kids between us and on mondays when they all come back nobody remembers whose rules we go by, so it's loud and there are tears, and usually some of them are mine
  Trying to get a photo where all five of us have our eyes open
  Finally booked respite care for mum so we can go away for four nights
  He told me he feels like a lodger since the baby arrived and first I was angry, because who has time for that, and then I thought about it and I haven't really looked at him for weeks
  when my wife cries i try to solve it and she only wants me to sit there
  Being the only one without a partner, they always put me on the sofa bed
  After thirty years of marriage you'd think I would know how to cheer him up, but since he retired he just wanders about the house opening drawers, so I'm signing both of us up for dancing
  My daughter has nits. So do I. So does grandma
  My friendship with Laura has gone one sided and I dont know how to bring it up
  I do want to help my sister with her kids but since I'm the one without any, everybody assumes my weekends are empty, and nobody asks, they just tell me what time to be there
  He said I never listen. He might be right, i was on my phone when he said it
  My ex was forty minutes late to fetch them, again, and they were sitting on the stairs with their little rucksacks on, and I had to be cheerful about it when really i was boiling inside
  I'd like to know how other couples decide who gets up at night
  What gets me is doing it all without a second opinion, is that a rash or a bite, is she tired or ill, can he go on the trip, when you're a single parent you're the whole committee
  I had to tell the kids that the old cat wont be coming home from the vet. The small one asked who would sit on grandpas lap now, and that was the end of me, we all cried on the stairs
  It would be nice if somebody asked ME how I am, not just how mum is
  been single for six years and people keep saying it happens when you stop looking, well i stopped looking ages ago and all that happened is i got really into sourdough and know all the cashiers by name
  I'm a widow, four years in June, and most days are good days now with the allotment and the grandchildren, but I still lay the table wrong sometimes and have to put a plate back in the cupboard
  When I'm hungry I get unreasonable, ask anyone who lives here
  i want to be the kind of father who gets down on the floor and plays
  We have been trying for a baby for two years and today another friend announced hers at lunch, and I smiled and hugged her and then sat in the toilets for a bit until my face was normal again
  I've decided to let the kids' dad have them for Christmas this year as it's fair, but I don't know yet what one does with oneself on a 25th of december, perhaps volunteer, perhaps stay in bed with cheese
  My partner took the night feed so I could sleep. Bless him
  Nobody remembers to buy toilet paper unless I do it, and it makes me furious | he forgot our anniversary
  whether to sell the family home or let my brother live in it
  Sunday I visited my mothers grave and tidied it and told her about the kids
  I could let my husband pack the bags for once and not check them
  The speech therapist says our little boy is making progress, and tonight he asked for "more moon" at the window, two words together, and his dad and I looked at each other and couldn't speak
  At the playground another mother told me that my son is too wild, and I was polite, and now it's ten at night and I have thought of eleven brilliant answers, all of them too late
  We adopted a greyhound and he is scared of the toaster
  She thinks I spoil the kids, i think she is too strict, we are both probably right
  Our dog is fourteen and the stairs are getting too much for him, poor old lad
  My son is being tested for dyslexia and I feel relieved to have a reason
  I think I talk too much when I am nervous, so on dates I end up telling them about my parents boiler and my knee, and then they say I'm lovely and we never see each other again
  This morning we overslept, there was no bread, one kid had only one shoe and the other one had to be a roman by nine oclock, so he went in a pillowcase and apparently he was the best roman
  my husband does the cooking and i do everything you cant see, like dentist appointments and outgrown shoes and presents for parties, and last night i finally showed him the list and he went a bit pale
  how do i tell my friend her boy is not nice to my boy
  we havent had an evening together since the baby came and i miss her
  Reading the bedtime story in silly voices, all three of them in my bed
  Folding tiny socks is a kind of meditation for me
  I have a lump in my throat since the phone call, dad said he can't manage the stairs any more, and he has never in his life said that he can't manage something, so it must be bad
  he apologised without me asking, which is a first in eleven years
  I would like to get better at telling my mother in law no without my husband having to do it for me, because she is actually a kind person and i think she just doesnt know where the line is
  it started with a wet towel on the bed and ended with his mother, classic
  My daughter came out to me in the car, on the way to tennis, and I said thank you for telling me and do you want chips, and she laughed and cried and we missed the tennis
  My mother-in-law and I ended up alone in the kitchen peeling potatoes and she told me that she was scared of me at first, of me, and we laughed until the water boiled over
  my flatmates boyfriend basically lives here and doesnt pay for anything
  Our daughter wont eat, wont sleep and wont wear anything except the frog costume, the doctor says its just a phase, my mother says it's my fault and the frog costume badly needs a wash
  Grandad taught the kids poker and now they owe him eleven pounds
  Someone asked me what I do for fun and i honestly couldnt think of anything, its all packed lunches and laundry and football practice, so i bought a ukulele, and now the rest of the family is suffering
  He planned the whole weekend himself, including the sitter. I nearly fainted | Patience. I have none
  I told my mother I'm bringing my girlfriend at Christmas and she asked if she eats meat
  a bath with the door locked and nobody shouting mum
  I booked the community hall for my parents golden wedding and then my brother said he had already booked a restaurant, so now there are two parties and a mother who wants neither of them
  Our tortoise woke up from hibernation and everyone cheered
  I told him thank you for taking the bins out and he looked suspicious
  My reversing camera went and I nearly took out a bollard behind the supermarket. A bloke having a smoke waved his arms and saved me the paperwork. I will get the camera looked at before I go out tomorrow
  The apprentice cut the board too short, I laughed and showed him my own pile of short boards
  I have promised three people I would cover their shifts and two of them are on the same day. I dont know how I do it. So tonight I am going to ring one of them and own up, probably Steve
  Honestly I just scroll until my eyes close
  i am going to be honest the goal with the water bottle is not working. if you drink two litres on a till you need the loo every hour and there is no one to cover. so thats for days off only
  first week back after my operation and my ankle swells up by noon. they gave me a stool behind the till and the old customers all asked where i had been. felt missed, which was nice, didnt expect that
  The pay came in wrong again, they forgot the sunday hours, and the office says it will be sorted next month. The rent is not next month though is it. I got an advance after I went there in person and stood around
  I feel guilty when i sit down. If im at home on a day off i start on the cupboards. My wife put a film on and held my hand so i couldnt get up, and it was a very good film
  I want to know how bees find their way back | It was my turn to be the bad cop, im hopeless at it
  Got a complaint about my driving from someone who was overtaking me on a blind bend, if you please. My supervisor looked at the dashcam and said well done for braking. Still annoyed me for the entire afternoon though
  I have been a cleaner at this bank for eleven years and today was the first time the manager asked my name. Its Rosa. He wrote it down
  this morning i gave an old man the wrong change, ten euros too much, and he walked all the way back from the bus stop to return it. bad knee and everything. i gave him a doughnut on the house
  I told a mum her boy is funny and kind and she nearly cried
  Broke up a squabble over a parking space for the third time this month, same two neighbours, same space. This time I got them both to sit on the wall and talk. Turns out one of them fixes lawnmowers and the other needed one
  Six weddings in seven weeks and i have made so many tiny quiches i see them when i close my eyes. Money is good though and the last bride hugged me with flour all over my apron
  A teenager i gave a warning to two years ago stopped me outside the bakery and told me hes doing an apprenticeship as an electrician. You never hear how these things end so that one i will keep
  Today I let the class decide how to learn the rivers and they made a board game out of it. Chaos, glue on the ceiling, but every single one of them now knows where the Danube goes. Caretaker isnt speaking to me
  Had a row with the parking warden and then found out he's my cousins new boyfriend
  My class planted beans in january and I told them nothing would come up. Today there were nine little green hooks and I had to eat my words in front of everybody
  The lesson went badly because I hadnt slept and they can smell it
  I told the group chat im not covering saturday and then muted it
  My brother got me into birdwatching and now I look up instead of at my phone
  When I am behind on the round I get short with people, and its never them who made me late. Today I took a breath at each door before I rang. Not all of them. Maybe half. Better than none
  I burnt my forearm on the oven door again, third time this year, because I rush when the head chef is watching. Nothing serious, cold water and a plaster, but I should really slow down and use the long gloves
  There is something about a clean kitchen at midnight, all the steel shining and the fans off. I stand there for a minute before I put the lights out. My feet hurt and I stink of onions but I like that minute
  Its the silage thats on my mind, we have two dry days if the forecast is right and the contractor says he can come wednesday, or maybe thursday, which is no use to me at all is it
  I'm most myself with a hot pan in front of me
  Took the long way back to the depot past the lake, radio off, window down, eleven minutes late and worth every one
  I'm learning the guitar off my caretaker, we practise in the boiler room after school where nobody can hear us
  I think about the pay gap every time I train up another man who earns more than me
  I keep buying planners and not planning
  I redo the shelves after the new girl has done them and I know it must feel awful. She isnt doing it wrong, just different. Tomorrow I will stay at the front and keep my hands in my pockets, promise
  It gets hard around the seventh hour when my legs go heavy and everybody suddenly wants to know where the eggs are
  Somebody had left the ladder unfooted so I said something, not very popular
  I used to think good builders were fast. Now I reckon good builders are the ones who sweep up at night and label the fuse box. Took an old joiner called Walter to show me that, and two jobs I had to redo
  The inspector asked who organised the store cupboard and I said me, and she took a photo of it to show other schools
  Did my first cannula on a real person who wasnt a colleague and got it in one go. He said didnt feel a thing love. I walked down the corridor like i had won the olympics, then tripped over a drip stand
  my thumb, I hit it with the hammer yesterday and its gone purple
  I am worried about the exam in june, its the advanced driving one for the response car, and I failed it last time on the slalom. I have booked two extra sessions and my mate is going to quiz me on theory
  We opened the farm shop a year ago today with eleven eggs and a wonky table. Now theres a queue on saturdays and I have a girl helping. I put the first egg box on a shelf, empty, as a souvenir
  the lift was out so I hoovered from the top down and counted 212 steps
  I keep thinking of a patient from years ago who knitted me a scarf, wore it today because the wind was bitter
  Someone from head office wants to watch me stack shelves tomorrow, lucky them
  Locked myself out of the patrol car with the engine running, the whole station knows
  Theres a girl in my class who reads under the desk and I havent the heart to stop her, its a good book
  Ive noticed I say sorry to everyone all day long, even to the trolley when I bump it. My supervisor pointed it out and I said sorry to her
  I have had this cough since the dusty job in february and i keep putting off the doctors because of the shifts. Wife has booked me in for thursday now. Probably nothing but its good to have it looked at
  It would have helped if someone had told me the road was closed
  I thought it would be weird having my brother on the same crew but its good, he tells me when im being bossy and I tell him when he's late. Which is every day. Mum gets two versions at sunday lunch
  Marking. There is a pile and it looks at me
  Lost a calf last night, breech, vet came too late through no fault of his own. You get used to it but you dont really. The cow is ok and up and eating so thats something good
  I lost twenty minutes looking for glasses that were on my head
  Mentoring a probationer is like having a very keen puppy with a notebook. She asked me why we do it that way and I had no answer at all. So we looked it up together and it turns out we shouldnt
  Stepped on a nail on monday, went through the sole but only just pricked me, and the nurse gave me a tetanus jab and a telling off. Since then I have worn the proper boots, the ones I said were too heavy
  My neighbour's combine caught fire but he got out in good time and its insured
  There is a colleague on my shift who disappears whenever theres a bed to change. I keep doing it myself and getting cross. Maybe i should just say it to him kindly instead of moaning to everybody else in the tea room
  Not my best, I mixed up two orders and a vegetarian got the liver, I apologised and paid for her pudding myself
  Theres a foreman job going and everyone says I should apply. But then I'd be the one telling my mates off for being late. I like being one of the lads and I like money, so thats where I am with it
  Someone had written thank you in the dust on my van
  A job that was quoted for two days is now on day nine because every wall in that house is made of something different. The owner keeps bringing cake, which makes it impossible to be angry with her or to fit in my overalls
  Told my manager I cant do sundays anymore and she took it well | I pick up litter on my round and nobody asked me to
  Nan's funeral is on friday and I am doing a reading, hope I dont mess it up
  Had to tell a family that visiting time was over and the grandson hid under the bed. We pretended not to see him for another quarter of an hour
  Did a school visit with the patrol car today and let the kids press the siren. One little girl asked if I ever arrest my mum. It was a nice change from writing statements till midnight
  There was a smell of gas on the second floor so we cleared everyone out, false alarm but I was pleased how fast it went
  A lady on my route is ninety three and waits at the gate for her parcel even if there isnt one. Ive started bringing her the free paper so she has a reason. Takes me two minutes, my scanner complains about it
  put my hand up in the briefing and asked the stupid question, turns out nobody knew
  I get cross when people walk over the floor I have just mopped
  we spent the whole morning looking for a smell in the shop and it was a prawn someone had hidden in the tinned fruit. who does that, honestly
  When I am tired I get sarcastic and the young ones dont get it
  the gaffer shook my hand, thats like a parade from anyone else
  I asked the quiet lad on the crew what he thought and he had the whole thing worked out, wed never let him finish
  People think traffic duty is dull but I like it. You see everyone. Today a man had a wardrobe on the roof held on by one hand out of the window, his, and he told me it was only round the corner
  im a carer for six clients and between them i get about four minutes to eat in the car. today mrs dunn had a plate of pancakes waiting for me and said sit down, the bed can wait. so i sat
  I get nervous before parents evening even after eighteen years. One dad always comes with a list. This time I had a list too and we ended up swapping and his boy sat in the middle looking horrified
  They want me to try for sergeant and I keep finding reasons. Too old, too busy, cant spell. My wife wrote the reasons down and read them back to me, ouch
  Everyone wants a piece of me before nine and then nobody needs me till three
  They put me on the phones because my foot is in plaster and I quite enjoy it
  My wife, she packed me a lunch with a note in it | Turned the radio off and noticed I was clenching my jaw
  my kids think i have magic powers because i can tell from the smell when the cake is done. thirty years in school kitchens, love, thats not magic. but i let them believe it a bit longer
  Three kids, two jobs, one washing machine that has just died
  A bit lonely in the cab this week, the cb is dead and so is my audiobook
  got home so stiff I asked my son to pull my socks off. he said its like unwrapping a fish. fair enough, i had done ten hours in wellies
  my year 9s are so hard on a thursday afternoon, its like talking to a wall, but one lad who never hands anything in gave me two pages about his grandads pigeons and it was really good
  A bloke at the petrol station helped me change a tyre and wouldnt take anything for it
  A pallet came down off the top rack in the warehouse at lunchtime, thank heavens nobody was in the aisle. We had moaned about that rack since autumn. Ive written it up properly this time with photos and dates
  The river came up overnight and the bottom meadow is a lake. Animals are all up top and dry so theres nothing to do but look at it and drink tea
  After the night shift I like to sit in the car for a bit before going in. Engine off, no talking, just birds. My wife used to think I was sulking but I explained and now she brings me toast
  Being stopped by hail, I ate a whole pack of biscuits in the tractor
  A drunk man sang me the whole of Delilah in the back of the patrol car
  when a colleague cries in the sluice room I never know what to say, so i just stand there and pass the paper towels. she told me later it helped
  We had a bus full of pensioners going to the seaside and they sang the whole way there. On the way back they all slept. I got a stick of rock and a card signed by every one of them
  I keep a notebook of every mistake on site, not to beat myself up but so the apprentices can read it. Todays entry: measure the door before you order the door. Cost us a hundred and ninety quid
  Some days I wonder if the children learn anything, then one of them quotes me
  Passed a kid on a tiny tractor who saluted me. Saluted back obviously
  I keep promising my wife a new kitchen and I fit kitchens for a living. Its been nine years. Measured up tonight, so thats the first step done, and she filmed it
  Put my hand on the brake before I even saw the ball roll out, and sure enough a kid came after it. Stopped with room to spare. Thank you, brain
  Didnt go to the gym but I carried 60 bags of plaster up three floors so
  The boy who throws chairs didnt throw a chair today. He came and stood next to my desk and breathed like we had practised, very loudly, like a horse. I could have hugged him. I gave him the good scissors instead
  I was gentle with a man who was rude to me, he was only scared about his wife's operation
  We have a pupil who only speaks Tamil and my cook friend taught me ten words over the phone. I said good morning and he laughed till he fell off his chair, my accent must be dreadful. But hes talking now
  Bought a secondhand mixer and it sounds like a helicopter
  Our ward sister is retiring after 31 years and I have to do the speech. I can put a drip in with my eyes shut but standing up in front of forty people makes my hands sweat something awful
  I put too much chilli in the staff curry and everyone suffered in silence
  The dog came with me in the lorry and slept all the way to Hull
  i wanted to go for a run after work, got as far as putting my trainers on, then sat on the stairs and looked at my phone for forty minutes. the trainers count for something though dont they
  I was going to sort out my tax letters but then the neighbour needed a hand with her gutter and it got dark
  Somebody had a go at me for blocking the road with the tractor, so I let nineteen cars past and got one thumbs up
  Someone left a phone in the back of my cab and I drove it out to her after my shift because it had pictures of her nan on it. She tried to give me fifty quid, I took a fiver for the diesel
  Ofsted rang. They are coming wednesday. Everyone is laminating things
  I want to stop bringing the job home in my head. On the drive back I still go through every patient, did I sign that, did I tell the night staff about the potassium. Usually I did. I ring anyway sometimes
  The apples are small this year but sweet. My father would have made cider and so will I, if I can find the press behind all the junk in the barn
  We cut hay till eleven with the lights on, my daughter driving and me on the trailer, and there was a barn owl that followed us up and down the whole field. Cant feel my arms today but id do it again
  A little boy waved at our fire engine, well ambulance, he called it a fire engine
  the sort of day where you open one cupboard to clean it and end up with the entire pantry on the floor
  I was kind to myself and had the big slice
  today a customer came back just to tell me the paint colour i picked for her was perfect and showed me photos of her hallway. nobody ever comes back with good news so i was over the moon
  my best mate says I only talk about work, so last night I tried not to and we sat there for ages
  Found a wallet under seat 14 and got it back to the owner before the last stop
  My back says office job and my heart says roof. I looked at a course for estimators tonight, two evenings a week, and I might just ring them up tomorrow
  I cleaned a house so big I got lost and had to ring the owner
  Honestly my sister is better at saying no than I am. She works at the same supermarket and when they ring on her day off she just lets it ring. I pick up every time and then moan about it
  The chef left, the sous chef left, and now its me and a lad who cant peel a carrot. Scary, but the menu is mine and theres going to be dumplings
  Couldn't get my wedding ring on, so the salt has to go
  I sometimes pretend to be asleep so I don't have to talk about how I feel
  I have a follow up with the cardiologist on tuesday and I keep rehearsing my questions
  Too hot to run so I ran anyway and then lay on the kitchen tiles
  Being 66 and on a dating site is quite something, one man sent me a photo of his boat
  Every specialist looks at their own bit and nobody looks at all of me
  Nobody told me the anaesthetic would make me weepy for days
  The bowel screening letter has been lying on the table for a week, I'll do it today
  My eczema is back on my hands so I can't do the dishes, which my partner finds very convenient for me, and it itches most when I have to present something at work
  ill ask Ruth if she wants to walk with me on tuesdays, she only lives two doors down
  I spent the whole afternoon looking for my glasses, my keys and the letter from the hospital, found an old photo of us in Brighton instead, and made a cup of tea
  Told my boss I'm not answering mails after six and the world kept turning
  On paper I had eight hours sleep, my face disagrees
  My mate Dave quit by switching to liquorice and now hes got high blood pressure
  Three doctors, three opinions, and I'm none the wiser | My hands shook when I held the baby but she didn't mind
  They took the drain out and it was the oddest feeling ever
  Waited all day for the hospital to ring and then I was in the bath
  The thing I keep postponing is the eye test because I might have to stop driving
  I've been signed off for stress since november and the company doctor rang today, I was shaking before the call, but she just wanted to know how I was and if I got outside enough
  Asked the pharmacist to explain my pills and he drew me a little chart
  With the oxygen tube I can't go far but I did water the geraniums
  the rheumatologist finally gave it a name and I could have hugged her
  I wanted to go swimming but there was the school competition, so I stood there with my bag and my goggles, and then I walked home the long way past the old mill
  Had the grief group tonight. I mostly listened, a man told us how he still lays the table for two, and I thought yes, me too, and on the way home I felt lighter
  The consultant talked to my daughter as if I wasn't in the room, I'm 76 not a parcel
  What I need is somebody to do the hoovering until I can bend again
  Had a stupid row with my brother about who takes dad to the hospital appointments, he lives closer but he's always busy, and I ended up saying I'd do it and slamming the phone down
  We're moving to a ground floor flat and I have to get rid of forty years of stuff
  We went to see my old boss who retired the same year as me and he has built a whole model railway in the attic, and I thought I really need something of my own like that
  My shoulder is frozen and it wakes me whenever I turn over, so now I sleep in the armchair like my grandfather did, with the radio on low, and it isn't half bad
  I miss being good at something. At work they came to me when the machine stopped, and now the only one who needs me is the cat, and even she has a flap
  The pain clinic gave me a diary to fill in, its more homework than I had at school
  Toothache. Can't think about personal growth with toothache
  My sleep got better when we got separate duvets, after 31 years, and I can't believe nobody tells you this on your wedding day, I would have been a much friendlier wife
  There is this voice that says you will fail again like the last eleven diets, and I don't really have an answer to it yet except that I went to the gym anyway
  Being diagnosed at 38 with something old people get, thats what I'm chewing on
  Tried to meditate, the neighbour was drilling, I practised not hating him
  I'm meant to keep the foot up but who's going to feed the chickens
  When I was smoking I had a reason to step outside and look at the sky for a few minutes, nobody gives you that break as a non smoker, so I take it anyway
  I sold my motorbike today. Sensible at my age, but I went and sat in the garage after
  The meditation teacher told us to watch our thoughts go by like clouds, mine were more like lorries on the ring road, but after twenty minutes there was a little gap between two of them
  When the others go out for a smoke I stay inside and suddenly know none of the gossip
  I thought I'd hate the walking stick, but people hold doors open and a little boy asked me if I was a wizard, and naturally I told him that I was
  Yoga at the community centre is full of people who can touch their toes, I can touch my knees, but the teacher gave me a strap and a block and nobody stared
  I get breathless on the hill and have to stop by the postbox, so I pretend to be checking for letters, but yesterday I got past it and all the way up to the school
  I was doing so well with the running and then my achilles started to pull, so now Im icing it every night and watching other peoples runs on the app, which makes me grumpy
  I went for the smaller portion at the canteen and the cook asked if I was ill, and I said no Gerda I'm on a diet, and then she gave me extra beans
  The doctor said the word chronic as if she was telling me the time, and I nodded and thanked her, and only in the car did I think of all the things I wanted to ask
  Whenever my son visits he checks the dates on everything in my fridge, and I know he means well, but I managed to feed him for eighteen years without poisoning him even once
  Had to tell my running buddy I'm out for the season, he took it worse than me
  I joined a laughing club and it's awkward for five minutes and then it isnt
  My grandson asked me why my hands are so wrinkly and I told him that they shrank in the bath too often, and he now refuses to stay in the bath for more than five minutes
  Long covid means I shower sitting down and then lie down from showering
  I keep waking up at the same time, 3:12, like someone set a clock in me
  I keep my cigarettes money in a jar, theres 140 euros in it now
  Vaping was supposed to be the way out and now im hooked on mango
  im supposed to rate my pain every day and i never know what a 10 is, i had kidney stones once so everything since then has been a 5 at most
  im scared of putting it all back on like last time
  I managed to sit with the pain instead of fighting it, for maybe a quarter of an hour
  My son is getting married in June and I want to stand for the photos without a stick
  We did interval training on the track and I was last in every single one, but the coach said my form is getting better, and I was so chuffed I told my mum
  What went well is that I asked the surgeon to repeat everything slowly and wrote it down, last time I came home and my wife asked what he said and I had no clue
  Since I got the diagnosis people talk to me with their head tilted to one side, and I just want someone to complain about parking with me like they did before
  They want me to start dialysis before the summer and I dont like it one bit, but my cousin has done it for six years and still goes fishing, so I will ask him how he does it
  Went to bed at ten, awake at one, read a bit, made some warm milk, asleep at three, alarm at six. So if I make no sense today you know why
  My husband keeps buying crisps although he knows I'm trying to lose weight, and when I say something he tells me to just not eat them, as if it was that easy after a long day
  honestly I resent people who just eat what they want and stay thin | patience, I have none
  Because my father had his heart attack at 55 and I turn 54 soon
  We scattered my sisters ashes on saturday, windy, half of it ended up on the vicar
  I planned to walk 8000 steps but my foot hurt, so I did about half, sat on the wall by the church and talked to a lady about her tomatoes, which was probably better for me
  shaved my beard off and my grandchildren didnt recognise me
  I'd been so good all week and then there was the leaving do, with the little sausages and the prosecco, and this morning the scale showed a kilo more, which I know is just water
  Someone at the support group said pacing isnt giving up and that stuck
  We've a bet on at the office who can go longest without sugar, and I'm still in, but Kevin brought his wife's brownies in today and I'm sure that was on purpose
  My balance is off since the ear infection so I hold on to walls and people
  I am fed up with being told to stay positive. I had my breast removed, I'm allowed to be in a bad mood on a wednesday, and by thursday I'm usually alright again
  Mostly I eat when Im standing up in the kitchen, that doesnt count right
  When I run with the group I go faster than I should because I don't want anyone to wait for me, and then my hip punishes me for it for three days
  for me its sunday nights, I lie there and go through the whole week in my head, and at midnight I'm cross with myself for not sleeping, which of course helps enormously
  My weight hasn't moved for a month and my trainer says its a plateau and perfectly normal, but I would like to throw the scales out of the window, preferably onto my trainer's car
  My boss is 29 and told me about work life balance, I've had a burn out and two children, but he was right about the lunch break so I took one
  I've got to be careful with money now that I'm on a pension, so no gym, but the stairs to the castle are free and there are two hundred and twelve of them
  Ran too fast at the start because a young lad overtook me, paid for it on the hill
  I had put off the colonoscopy for two years out of sheer embarrassment and it was nothing, I slept through it and they gave me tea and toast, so please tell all the others
  Had to send back the stairlift man, I'm not there yet
  I told my wife about the panic attack on the train instead of hiding it
  My running shoes have been by the door since new year and they look at me. Tonight I just put them on, went round the block once, came back and had soup
  I was the one who always organised everything in our family, and since I've been ill nobody does, so christmas was a mess, everyone brought pudding and no one brought a turkey
  My GP wants me to cut down on wine and I nodded like a good boy
  The winter is what I dread, when the joints hurt and the pavements are slippery, so my sister and I are looking at a cheap flat in Portugal for january
  After the heart attack I was afraid of everything, stairs, snow shovelling, even laughing too hard. Rehab helped a lot because I could try things out with a nurse next to me
  Someone brought doughnuts in. I had half. Then the other half
  Not sleeping makes me see problems everywhere, after a nap theyre half the size
  They asked me to be treasurer of the bowls club and I said I'd think about it, which my wife says is the first time in my life I didn't say yes at once
  I told my friends I can't do late dinners any more because of the reflux, and I expected eye rolling, but two of them were relieved and now we meet at six like proper pensioners
  I feel guilty towards my wife because she does everything since my accident, the kids, the garden, the tyres, and on top of that she has to listen to me complain about daytime tv
  its the fatigue that gets me, not the pain itself
  The nights are long but I've got my audiobooks and a hot water bottle
  I get impatient with my husband, he's gone so deaf and wont wear the things
  My grandson showed me how to send a voice message, now nobody is safe
  They cancelled my hip operation for the second time and I was furious all morning
  I'd like to be able to get up from the floor without holding on to the sofa
  I'd love to go dancing again but since my husband's stroke he doesn't want to, and I feel bad about going alone, although he's the one who keeps telling me to go
  Friday is chip night and I am not giving that up for anybody
  My tummy has been in knots since breakfast because the clinic will ring today with the biopsy result, so I'm cleaning windows, all of them, also the ones in the cellar
  We sold the camping van because I can't climb into the bed any more. The new owners are a young couple with a baby and they sent us a picture from Denmark, which was kind
  Honestly the hardest part about stopping drinking is what to do with my hands at parties, so I carry a big glass of tonic and hold on to it like a handrail
  They've changed my blood thinner and now I bruise like a peach, I only bumped against the dishwasher and my shin went purple, the doctor says its harmless but it isn't pretty for summer
  We lost the client. A year of work, gone in one email.
  somebody scratched my car in the car park and left no note, so annoying
  I had the scan on Tuesday and they say it's benign, so all that lying awake was for nothing, or maybe not for nothing. I hugged the receptionist. My husband is grilling tonight in the rain to celebrate it.
  The twins have chickenpox, so I'm working from the kitchen table with calamine lotion on my keyboard. I had one call where a naked four year old walked behind me. The client said it was the highlight of his week.
  The thing is I said yes to organising the school fair and also the retirement party for Denise and now I have two spreadsheets and no weekend and I only have myself to blame because nobody made me
  What gets in the way is always the same, I sit down to write, then I notice the window is dirty, then I need vinegar for the window, then I'm at the shop talking with Mrs Okafor for half an hour.
  Feeling guilty because I put my son in front of the tablet for two hours so that I could finish the quarterly figures. He now knows a great deal about excavators. The figures are ok. We'll go to the park tomorrow.
  I've a court date about the boundary fence with next door. Over forty centimetres! My lawyer costs more than the land. I'm starting to think that I should just go over with a bottle of something and talk to him.
  The scaffolding came down today and there it was, the whole front in yellow. I did the windows, all thirty two of them.
  I take everything personally, even when the self checkout says there's an unexpected item, I feel accused and look around for a witness.
  I had a panic attack on the underground again, the second one this month. I got off, sat on a bench, did the breathing that my therapist showed me and took the next train. Was late for work but I did get there.
  I am thinking about my village in Kerala, the rains have started there and my mother sends videos of the river. Here in Dubai it is 43 degrees and I am on the site from five in the morning.
  I overthink every message I send to the guy I like
  I drew up the plans for the new library and saw them hanging in the town hall
  My eldest moved out on Saturday and I keep laying four plates. Then I put one back and feel a bit sorry for myself.
  My friend paid me back the money, I had already given up on it
  There was a big fight in the family chat about where we spend Eid this year. My aunt left the group twice. I just sent a photo of my baby in a bow tie and that ended it, for the moment.
  We have no water in the building since the morning so everyone is moody
  When people interrupt me I just stop talking and then I'm cross all evening
  Because of the dust I cough a lot at work, so my wife bought me a better mask, and it does help.
  dunno its just that everyone in my year already has an internship lined up and i've sent like 30 applications and got two replies, both no. makes me feel a bit stupid even tho my grades are ok
  The harvest is late because of all the rain and the machine broke on the second field. My neighbour brought his over without me asking. You can say what you like about farmers but not that they let you sit there.
  I'm trying to forgive my sister for what she said at the funeral
  I was refereeing under 10s and the parents are worse than any professional
  I'm in the second week of not smoking and everyone annoys me
  Three of us share one desk and one kettle. The desk is no problem, but the kettle has caused actual diplomatic incidents.
  Acting is waiting, they say. I've waited tables for six years. Today my agent called, it's a yogurt advert, I'm the neighbour who's jealous of the yogurt. I've been practising being jealous in the lift and a lady asked if I was alright.
  I am a bit ashamed because I laughed at a joke about our trainee that wasn't kind. She didn't hear it but I did. I'd like to take her for lunch this week and find out who she actually is.
  There is a strike so I cycled 14 km and arrived like a wet towel
  my little brother graduates today and the whole family is coming | I made soup for the neighbour who broke her leg
  Nobody, I live alone, its peaceful
  Ok so I asked for the raise. I had my notes and everything, and my manager said she'd been expecting it since last summer. LAST SUMMER. I got six percent and a slight headache about all those months.
  We had the parents evening and the teacher said Jonas is doing fine in maths but he talks too much, which is funny because everybody at home says he gets that from me, and they are right.
  The sheep got out and the whole street helped me to catch them | I'm grateful for my bike, it has never let me down
  What I fear most is that the shop doesn't survive the winter
  Missed the last bus and walked home, the stars were out
  Two hours at the garage and they found nothing, then it made the noise again right outside the gate. Typical.
  Honestly I'm furious with the school, they changed the pick-up time by email at midnight and half of us were standing there too late.
  Hot flushes at three in the morning, then wide awake thinking about whether I'd locked the shed. Then the cat. So no, I'm not ready for this day, but I have a new lipstick and that will have to do.
  The stairs. I take them every day now, fourth floor.
  I failed the driving test again, third time. The man was nice but I forgot to look in mirror before I turn left. I cried little bit in the car and then my brother bought me ice cream.
  I keep postponing the letter to my old friend. We stopped talking in 2011 over something about a borrowed tent, I swear. I have the address and the stamp. I just don't know how you begin after so many years.
  I've been learning the cello since I turned 60 and my teacher, who's 24, told me today that the Bach sounded like Bach. You can't imagine how silly and proud I felt going home on the tram.
  I was proud today because I said no. My friend wanted to borrow money again, for the scooter this time, and I said I can't, and the world didn't end. He was a bit cold. I felt bad till about lunch.
  We are seven people in three rooms, so quiet time is for me the bathroom or the roof. This evening I sat on the roof with my tea and heard the whole city calling to prayer. Very beautiful.
  My back went out while I was lifting a bag of potatoes, so I spent the day on the living room floor, looking at the underside of the furniture. There's a sticker from 2004 there. Tablets help, and tomorrow I see the osteopath.
  Making a list in the evening works for me, in the morning I have no brain
  We had an argument about money last night and it is not solved yet
  My doctor says I've got to cut down on drinking, fair point
  I teach year 4 and today a boy who never says anything put his hand up and explained why the moon changes shape. The whole class clapped. I had to pretend I was looking for something in the cupboard.
  I asked what they needed instead of telling them what to do, and it took longer, but they fixed the machine without me.
  My father is coming out of hospital today, thank God
  She's three and she said "papa, you're on the phone again", and I put it down so quickly that it fell off the table.
  On Thursdays I look after my ex-wife's mother, people find it odd, but we have always got on and she makes proper gravy.
  The council turned down our application for the playground, after eleven months of forms. I'm furious. I said so in the meeting, politely, I think, and then the vicar of all people said it again less politely.
  i keep thinking what if i chose the wrong degree
  I notice I get snappy when I'm hungry, my colleagues noticed it long before me and now they keep a drawer with nuts in it. It has my name on it. I can't decide if that's sweet or insulting.
  I wish someone had told me that having teenagers is mainly waiting in a car. Tonight outside the trampoline place I read forty pages and ate the emergency biscuits. My daughter got in and told me about her day, without being asked.
  I was supposed to practise staying calm in traffic. There was a cyclist, there was a van, there was me saying things my grandmother should not hear. After that I put on some Chopin and let three cars in.
  Yesterday's meeting ran over by an hour because two directors argued about the colour of a button. I have a PhD. I sat there and drew a very detailed duck, which I'm now rather attached to.
  I reckon what makes it hard is that nobody sees it. You clean an office at night, in the morning it's clean, and people think offices are like that. Today somebody had left a post-it with a smiley and a chocolate on it.
  Trying to learn the guitar at 52, my fingers are not amused
  We are trying for a baby and this month it was negative again
  The orchestra rehearsal, I have eight bars alone and I practise them in my sleep
  I started volunteering at the animal shelter on Thursdays. Mostly it's scooping poo, I won't lie. But there's an old greyhound called Kevin who leans against my legs, and my blood pressure goes down by about half.
  I'm a bit jealous of people who know what they want | I play with my dog and then I have no stress any more
  My students in Nairobi had no electricity so we did the whole physics lesson outside with stones and a rope. It was better than my slides, if I'm honest. I want to do it again even when the power is there.
  The trickiest moment will be bedtime. Both of them want me and neither of them wants to brush their teeth.
  The baby finally slept five hours in a row. FIVE. I woke up in a panic, checked that she was breathing, she was, and then I couldn't fall back asleep because I felt so rested. My partner thinks it's hilarious.
  I'm a bit scared of the first day at the new school. Not of the children, I'm the caretaker, more of the boiler. The old caretaker left me a note which says only "don't touch the red one" and there are two.
  My doctor said the blood pressure is too high and I must walk every day and eat less salt. I am 67 and Greek, without salt there's no food. But I went around the harbour twice, slowly, with my neighbour.
  What I'd do with a free year? Walk from my front door to the sea, all 600 km, and stop wherever there's soup. My knees vote against it but they've been voting against everything since about 2015.
  my mum took my ps5 cause i got a 4 in french and its SO unfair because liam got a 5 and nothing happened to him. so now im drawing again which is kinda fun but dont tell her
  Our shop had its best Saturday since we opened, and then the card machine died at half past three. I wrote down names on a paper bag and everybody came back to pay. Everyone! Even the man with the huge cheese.
  My husband snores so I sleep in the living room sometimes
  Looking back I'd keep the joke at the beginning and throw away the eleven slides about our history, nobody wants our history.
  My best friend didnt invite me to her birthday, and I saw the photos
  my lil sister drew me as a superhero and its on my wall now
  My son told us at dinner that he doesn't want to study medicine, he wants to be a baker. My husband put down his fork. I thought it was wonderful but said nothing, and I regret that a little.
  My mother-in-law is staying with us until the 14th. She's a good woman. She has ironed my jeans. She has opinions on how I hold the baby. I take the bins out very slowly these days.
  She was crying in the toilets so I stayed with her until it got better
  I've been sober for two years today, which is strange to say to an app. My sponsor took me for a burger and my kids made a card with a glitter number two on it. Glitter is now everywhere.
  Working as a carer you don't often hear thank you, but Mr Lindqvist, who's ninety four, kept half his cinnamon bun for me in a napkin. It had been in his pocket. I ate it anyway, of course I did.
  My visa was extended for one more year, so I can breathe again, and I called my wife in Manila straight away.
  My grandson showed me how to make a voice message and now I can't stop
  Watched a documentary on octopuses and now I can't eat them anymore
  Well my husband retired in March and now he reorganises my kitchen. I love him dearly but forty one years I knew where the colander was. Today I found it in the garage with the paint rollers.
  I can't stop thinking about the flat we saw on Saturday. It has a balcony facing west and a terrible bathroom. It's at the very top of our budget and my stomach turns when I look at the numbers.
  I keep comparing myself to my brother who has the house and the kids and the boat. I've got a flat with damp and a cat. Though to be fair the cat is excellent and his boat leaks.
  I bought a plant and gave it a name, so I have to keep it going now
  The hardest part is starting. I open the laptop, I look at the title of my dissertation, and suddenly I must know how tall Napoleon was. He was normal height by the way. The chapter is still two paragraphs long.
  I held my newborn nephew today, he's so tiny it's scary
  My girlfriend and I want to move in together but her cat hates me
  I'm scared of flying and on Thursday I have to go to Oslo
  Today the app said I'd done nine thousand steps and seven of those were me looking for my glasses. They were in the fridge next to the butter. I'm 71, I'm allowed, but I did check the fridge for my keys as well.
  my mate got a girlfriend and now he's never about, which is fine, im happy for him, but fridays are dead boring
  I was going to say the weather, but really it's that my sister didn't ring on my birthday and I'm still hurt.
  Spent the afternoon looking for a parking permit form that doesn't exist
  I work in a call centre for a power company, since prices went up people are shouting all day. I know its not about me but by four o clock I have no friendly voice left for my own kids.
  my boss wants to see me at 11 and didnt say why, so of course im imagining the worst
  I promised my wife I'd fix the tap and that was in february
  My husband is away for work all week so its me and the twins
  I'd like to be less snappy with customers today, they cant help the new till
  i really want that promotion but so does Anja and shes been here longer
  I have to call the insurance company and I hate being on hold
  Thinking of my grandma, she goes into the care home today and shes not happy about it
  the forecast says storm and im supposed to be up on a roof all day
  Going to try and be kind to my mother in law even if she rearranges my cupboards
  I get my stitches out this afternoon and then I can finally shower properly
  There is a strike so I need to find another way to get to the office
  We have an inspection in the kitchen and the chef is already shouting
  yesterday went well so i'm hoping to carry it over into today
  My brother borrowed money again and I dont know how to bring it up
  The twins have chickenpox so theres no plan, there is only calamine lotion
  i feel like everyone else my age has a house and a plan and i have a cactus
  Got to drive my aunt to the eye hospital and parking there is a nightmare
  my sourdough finally rose so the day cant go wrong anymore
  I need to tell a supplier that we're leaving them, after twelve years that isnt easy
  I'd like to stop apologising for everything, even the chair I bumped into
  Had porridge, did my stretches, took my tablets, ready for the world
  I want to ring my friend Petra, her husband left and she shouldnt sit there alone
  i didnt get the flat. again. thats the sixth viewing | my daughter isnt talking to me because i took her phone away
  The whole house has a stomach bug and I am the last one standing
  Somebody scratched my car in the car park and didnt leave a note
  Today I sort my fathers tools, he cant use them anymore and wants me to have them
  I have a stinking cold but nobody to cover for me at reception
  Yesterday my code finally ran and I'd like to keep that feeling going
  My hens have stopped laying and I want to find out why
  We are moving house on thursday and I still havent packed the kitchen
  i told myself id get up at 6 and i did, so one nil to me
  My best friend is moving to Australia and tonight is the goodbye dinner
  if i can get the fractions into my pupils heads today ill be a happy woman
  My cast comes off at ten and I cant wait to scratch my leg
  Today I want to praise Selma in front of the others, she saved us last week
  I keep comparing myself to my cousin, who has just bought her second flat
  Today is bin day, bath day and apparently also world poetry day
  The lift is out of order and I live on the sixth floor with a pram
  I have a feeling my team doesnt tell me things, and I'd like to find out why
  today im gonna clean the fridge, something in there has started a new life
  My mother keeps forgetting my name and I'm visiting her at three
  Bit of a sore throat, so I'm hoping the kids in 4b will be merciful
  Tonight its just me, a bath and the podcast about shipwrecks
  My twins turn eighteen today and I keep looking at their baby pictures
  we had a power cut so i got dressed in the dark and im wearing odd shoes
  Looking forward to seeing the sea, we leave as soon as school is out
  I hate that I cried in front of my boss yesterday, he was decent about it though
  im going to walk past the bakery without going in. wish me luck
  My sister had her baby at 3am!! A girl! I'm an aunt!
  Every morning I tell myself I will read the paper and then I do the crossword
  I want to tell my dad that I dont want to take over the business
  My colleague talks to me through the whole morning and I never get anything done
  Thinking of asking for a raise, I've written down what I achieved this year
  The choirmaster told me I was flat and it has been in my ears since
  our cat has been missing since sunday so i'm putting up posters
  I want to take my tablets on time and walk to the post box and back
  My neighbour is ill so I'm taking her soup and her dog for a walk
  A recruiter wrote to me last night and now I cant concentrate on my actual job
  There is a smell in my car and today I find out what it is
  my ex is bringing the kids back tonight and i want us to be civil at the door
  Trying to get pregnant and it didnt work again this month, so I'm down
  My granddaughter is teaching me how to use the tablet, patience needed on both sides
  Someone at work has been spreading gossip about me and Julian, its all nonsense
  i must remember PE kit, recorder, permission slip, and a child
  I think I upset my friend with a stupid joke, so I'm going to ring her
  Sales target is 20 calls and my voice is already gone | I'm still sulking because we lost on penalties
  The first thing I thought was oh no, the parents in law
  A pigeon got into the office yesterday and I'm hoping it has left
  im 16 and my parents wont let me go to the festival, everyone else is going
  We've been waiting for planning permission for eight months and today they decide
  i have to present in english and my accent gets worse when im scared
  My dad and I havent spoken properly since the funeral, maybe I'll call him tonight
  There's a nice smell of cut grass and I dont have hay fever this year!
  i want to beat my brother at chess, he has been unbearable since easter
  Theres so much to do that i just sat on the edge of the bath for ten minutes
  The lorry broke down near Lyon so I'm having breakfast at a petrol station
  We have visitors from head office and someone has hidden all the mess in my room
  Lots on but good lots, if you know what I mean | the dog has to go to the groomer and he already knows
  I promised myself to take the stairs at the station, all 72 of them
  Woke up with a song in my head and its the one from the mattress advert
  Somebody stole my bike from outside the gym, so I'm walking and I'm furious
  It's been raining for nine days and the cellar is getting damp
  The manager wants a volunteer for the weekend and everyone looks at me as I have no kids
  My uncle is in hospital with pneumonia and I'm going over after work
  The thing Id rather not face is the scale at weight watchers
  i sent a text to the wrong person last night and i could sink into the floor
  Ive got butterflies, we find out today if its a boy or a girl
  I'm taking my driving licence to be renewed and the photo will be terrible
  I have a cello lesson and havent touched the thing all week
  Im starting the day with a bit of a headache because we sat on the balcony until one with two bottles of red, but it was so nice to see everyone again that i dont regret it
  My mother is moving out of the house where we all grew up, and today I'm supposed to decide which of the furniture I want. I dont have room for any of it and I want all of it.
  I woke up feeling okay, then I read the family chat and my brother had already started again about who pays for dads birthday, so now I'm chewing on that instead of my toast
  Today I will finally ring the doctor about my knee, because I've been limping since august and my wife says she will ring them herself if I dont, and that would be embarrassing
  I'm a bit scared of the interview. Its the first one in fifteen years and everybody there will be half my age, but I know the work and I've ironed the good blouse.
  My plan is to get the washing out, drive to the recycling centre, pick up the prescription and then sit in the garden with my book, and if only the last one happens thats fine too
  yesterday my teacher read my story out to the whole class and people actually laughed at the right places so today i want to write the next part on the bus
  I've decided that I'm not going to answer work messages after seven any more, and today is day one, so please ask me tonight how it went because I know what I'm like
  im in the middle of exams and my sleep is all over the place, i study until two, then im wide awake, then i cant get up, so tonight i want to stop at eleven
  We are getting a rescue dog this afternoon and I've bought everything a dog could need plus quite a few things no dog has ever needed, I havent been this excited since the kids were born
  i told my friend id help her move today and now its pouring with rain and shes on the fifth floor and her boyfriend has a bad back all of a sudden
  What worries me is the appointment at the school. They think my son might have dyslexia, and part of me is relieved and another part wonders why I didnt notice earlier.
  I keep promising myself that I will go to the gym before work, and then it's dark and the bed is warm. So today I've packed the bag and put it in the car, no excuses.
  My ex is getting married today and the kids are flower girls. I'm fine with it, honestly, I just dont know what to do with myself between two and ten, so I booked a massage
  i want to be nicer to my little brother today. yesterday i called him annoying in front of his friends and he went all quiet, and i felt bad but didnt say sorry
  Today's the day we hear whether the clinic will take us for another round of IVF, and I've cleaned the entire oven because I couldnt sit still any longer
  theres a new manager from monday and nobody knows what she's like, people are already making up stories about her, i'd rather just go and say hello and see for myself
  my landlord wants to put the rent up by 200 and i went through the contract last night with a highlighter, so today im off to the tenants association to ask if he can do that
  Slept very well, which is rare. I think it's because I wrote everything down before bed, all the little things for the wedding, and now the list has forty items but at least my head is empty
  i have to tell my parents that im changing my degree from law to biology, they paid for the first two years and theyre going to be so disappointed, but im telling them tonight
  I'm thinking about my best friend, who hasnt answered since I told her I couldnt be her bridesmaid. I cant afford the trip, thats all it is, but I think she took it as something else
  The orchard had frost last night. We were out with candles between the trees until five, and I think we saved most of the blossom, so I'm worn out and also rather proud of us
  I have a whole day without appointments, and instead of enjoying it I've already written a list with everything I should do in the flat, so maybe my task is to cross out half of it
  We found out that the school is closing the music department. I've taught the violin there for nineteen years and this morning I have to stand in front of the orchestra as if nothing had happened
  My wife says that I never tell her anything, so today I want to come home and tell her three things that happened, even if one of them is just what the soup was
  I lost my wallet on the tram yesterday and spent the evening blocking cards. This morning a girl rang the bell and handed it to me with everything still in it, so I'm in a wonderful mood.
  im a bit down because my application for the police got turned down on account of my eyesight, i wanted that since i was little, and now i need a plan b and dont have one
  I'm expecting the chimney sweep, the man for the internet and a parcel, and all of them have said "in the course of the morning", so I'll be sitting here in my good cardigan
  Yesterday I was told that my contract wont be renewed after the summer. I'm not panicking yet, I have some savings, but today I want to update my profile and write to two old colleagues.
  I'd like to spend less time on my phone. Last night I only wanted to look up how long you boil an egg and an hour later I knew everything about a family in Ohio with eleven children
  the lambs are coming all at once and ive been in the barn since midnight, my husband brought me tea and fell asleep on the straw, its exhausting but id not swap it
  Our daughter has brought her new boyfriend home for the weekend. He's vegan, he's shy and he's allergic to the cat, so I'm a bit stretched, but she looks at him as if he were made of gold.
  I have a difficult conversation with one of my staff at two. He comes in late every day, and I know his wife has just had twins, so I want to be fair without letting it slide
  Half of me wants to go to the reunion tonight and the other half remembers what those girls were like at fifteen. I think I'll go for an hour and keep my car keys in my hand.
  I need to get a grip on my spending. I opened the banking app this morning with one eye closed and it was still bad, so packed lunches until the end of the month and no more taxis.
  Feeling rather cheerful, since the doctor has taken me off two of my seven tablets and my neighbour has invited me to play cards. At my age thats what you would call a big week.
  My best mate owes me three hundred quid and he's just posted pictures from Ibiza. I dont want to lose him over money but I'm not a bank either, so I'll message him at lunch.
  I'm doing a course to become a yoga teacher and today I lead my first class, twelve people, one of them my own mother, who has already asked if she may bring a chair
  My goal is to hand the newsletter over to Farid and not to touch it afterwards. He'll do it differently and some of it will be better, and I'll sit on my hands if I have to.
  It's a strange morning. The removal van has gone, the flat is empty, and I'm sitting on the floor with a coffee from the petrol station, feeling free and about nineteen years old again.
  Id like to get better at saying what I want for dinner, it sounds daft, but every night we go round in circles with "I dont mind" until its nine and we have cereal
  I sing in the evenings and clean offices in the mornings. Today there's a man from a small label coming to the bar, so I'm mopping the third floor and going through my set list.
  There are two weddings, a christening and a retirement party in the hotel today and our dishwasher has called in sick, so I know where the deputy manager will be standing at eleven tonight
  My son rang from Chile at five this morning because he had mixed up the time difference, and I was so pleased to hear his voice that I pretended I was already up and baking
  The plan was to get up early and write. What I did was get up early and reorganise the spice rack by country, so I suppose I'm a little afraid of chapter nine.
  We've been living with my parents since the flood and everybody is being so polite that I could burst. On friday we get the date when our floors are done, and I'm counting the hours
  my roommates are having people over again and i have a lab report due so ill go to the 24 hour reading room with snacks and my big headphones, wish me strength
  My mood is good because the test was negative and I can go and see my grandmother at last. She's ninety four and has saved me a slice of every cake since easter, in the freezer.
  I run a small hair salon and two of my girls are leaving to open their own place round the corner. I'm hurt, but I did exactly the same to my boss in 1998, so there you go.
  i need to return the shoes, the lamp and the other lamp, get mum a present, and not come home with a third lamp. thats the whole plan and its harder than it sounds
  We've had three burglaries in our street since christmas, so I didnt sleep much and got up twice to check the back door. The man for the new lock is coming at eleven, thank goodness.
  My stepdaughter called me by my first name in a really nice way yesterday, not the usual "hey", and I've been thinking about it ever since. This evening I'd like to take her for an ice cream.
  I've got a meeting with the bank, the architect and my mother in law about the extension, and if I had to choose which of them scares me, it isnt the bank
  It's the last day of term and I've got twenty eight reports to hand out, one of them to a boy who has to repeat the year. I want to find the right words for him.
  Im a bit hurt since my daughter didnt ask me to look after the baby, she asked the other grandma. I dont want to make a fuss, so maybe I'll just offer them my thursday afternoons
  we're three weeks into the new rota and my body still doesnt know when its supposed to be hungry, i had a curry at seven this morning and my kids watched me in horror
  i keep buying plants and they keep dying on me, so this morning i moved them all to the bathroom window and said sorry. my promise is to water them on sundays and only on sundays
  I was going to be so productive, and then my sister sent me a photo of us in 1987 with matching perms, and we've been on the phone since half past seven crying with laughter
  the uni has lost my transcript and without it i cant enrol for the masters, so im going there in person with a folder and a book and im not leaving until somebody finds it
  I'm pleased with how I handled the night. The baby had colic, my husband had a deadline, and instead of getting cross at two in the morning I put on the radio and danced with her.
  At work we have to choose whose budget gets cut, and whichever way I turn it someone will be disappointed in me. I'd like to go in with clear numbers and not take it home tonight
  I've joined a football team for men over fifty, and yesterday we lost eleven nil to the fire brigade. I cant lift my arms to comb my hair, but I havent had so much fun in years.
  The twins want to dress alike and their teacher cant tell them apart, so there's a letter from school. I've bought one red hat and one blue hat, and now they swap them on the way
  we had the ofsted people in and my year 4s were angels, actual angels, even Tyler, and then as soon as the inspector left the room he fell off his chair on purpose
  i was supposed to practise saying what i need so i told my girlfriend that i want one evening a week for myself and she said oh thank god me too
  My stepdaughter called me by my first name for five years and today on the phone to her mate she said "my dad's picking me up". I was in the hall with the shopping and didnt move
  I made a decision about the kitchen and I'm not going to think about it any more
  The thing I'd never give away is my grandfather's plane, the wooden kind. It has a dent where his thumb was. I used it today for the nursery shelf and my thumb goes in the same place.
  Our new colleague is from Ghana and brought me a spice that nearly took my head off
  Today was the first time since my hip operation that I climbed the stairs without holding on to the rail. Nobody saw it. I went down again and did it a second time, for the pleasure of it.
  I yelled "I hate you" at my mum over a skirt and now we're both pretending it didnt happen
  He's been my barber for thirty years and today he told me he's closing the shop
  I'm learning to drive at 44 and stalled at the big roundabout with a bus behind me. My instructor just said "take your time, he's paid by the hour". I've decided to keep both the lessons and the instructor.
  the barista knows my order now and it makes me feel like a local
  Slipped on the ice in front of the whole bus stop. Only my pride is bruised.
  i work in a call centre and today a lady just wanted to cancel her contract because her husband passed and it was in his name. my supervisor said i was over time. i dont care, she needed to talk
  I got passed over for the promotion and the man who got it asked me to train him
  The vicar's sermon was about forgiveness and I thought of my cousin the whole time.
  She's been a good friend since primary school and I forgot her birthday. Rang her just now.
  i said yes to organising the christmas party AGAIN even though i swore last year i wouldnt, and the reason is just that there was a silence in the room and i cant stand silences
  I read a book about trees that talk to each other through their roots, and since then I look at the two birches outside our office quite differently. Can't tell anyone at work, they'd think I've gone soft.
  my hours got cut so ill have to look for something on the side
  Spent most of the morning on hold with the insurance people about the leak in the bathroom, got cut off twice and then the third woman sorted it in four minutes flat. Why cant they all be like her
  my little brother follows me everywhere and today i didnt mind it
  was meant to revise french but ended up helping my little cousin build a volcano for school, it went off in the kitchen and theres vinegar in the toaster now. 10/10 would do again
  At the parents' evening I had four minutes per family, and the one mother who really needed to talk got four minutes like all the others. I've written down her number and will ring her in my free period.
  the dog rolled in something dead and i had to bathe him twice
  My roommate had people over until 3am on a weeknight and I had a lab at 8. I didnt say anything, just put a pillow over my head and composed angry messages that i never sent
  Three hours in A&E with my lad's broken wrist, he's thrilled about the cast
  I cancelled the gym and joined a walking group instead, average age seventy and they're faster than me
  My prayer group met online for the first time and half of us were upside down or on mute. But when we got to the silence at the end it was a real one, eleven kitchens and nobody moving.
  The train was so full I stood with my face in somebody's rucksack for forty minutes
  i cant stop thinking about this girl from the library, we just said hi
  My mate from the army days turned up out of the blue with a crate of apples from his orchard. We sat in the garage till it was dark and talked rubbish. Best evening in a good while.
  He forgot our anniversary and then turned up with petrol station tulips
  Dyed my hair copper and my grandma said i look like a saucepan. then she wanted to know if it would suit her too, so saturday we are doing hers, mum doesnt know yet
  I shouted at the apprentice in front of everyone because he'd cut the boards too short. He's seventeen. I was worse at his age. I'll take him aside tomorrow before we start and say sorry properly.
  Feedback is easy when it's good, otherwise I wrap it in so much wool nobody finds it
  i keep comparing myself with girls from my course who already have internships, and then i open linkedin again like an idiot and feel even worse, so maybe id delete it for a month and see
  It was my last day at the bakery after eleven years. They gave me a cake, which is funny if you think about it, and I cried into the icing while Denise pretended not to notice.
  My uncle keeps sending me conspiracy videos and I never know what to reply
  I keep putting off the tax return because the box with the receipts makes me feel like a child who hasnt done his homework. The first five minutes would be just opening the lid and making three piles.
  The allotment shed was broken into, they took the strimmer and left my biscuits.
  the worst bit was when the projector died and everyone stared at me
  People keep telling me to relax, which doesn't relax me
  My wheelchair got stuck in the tram door and four people jumped up to help
  Our neighbour brought back the drill he borrowed in 2019, so miracles do happen
  dad came to watch my concert, he sat in the last row cause he came straight from work in his dusty clothes and didnt want to bother anyone. i saw him anyway. i played it for him really
  The judge postponed our hearing again, so another month of not knowing
  boiler packed up, its minus 4, the man can come thursday. we're all sleeping in the living room with every blanket we own and the kids think its the best thing thats ever happened
  My husband lost his job on Friday, and today we sat down and went through the budget
  The landlord finally sent someone for the heating and now it's tropical in here
  My neighbour lost her husband in spring, and I invited her for Sunday lunch
  Bit of an odd day. Handed over the keys of my parents' house to the new owners, nice young couple, and she asked what the pencil marks on the door frame were. It was us. Our heights.
  The debate in our book club got lively because I called the main character a coward and Ilse has apparently been in love with him since 1974. We agreed to read something with fewer men in it next.
  ring Dad on his birthday | They cut the funding for our youth club and I don't know how to tell the lads
  My landlady heard me practising the trumpet and slid a note under the door: "bravo, but not after nine"
  We spent the day at the seaside, and I have sand in places I didn't know about
  The doctor says my blood pressure is too high and I should eat less salt and walk more. I'm 58 and feel a bit told off, but my father had his first stroke at 61, so I'd better listen.
  we lost 4-0 and i was in goal so thats great. coach said it wasnt my fault but the others didnt say anything on the bus and nobody sat next to me
  the vet said my hamster is just fat
  Took the grandchildren to the museum and lost one of them among the dinosaurs for ten whole minutes. He was with a guard, explaining to her what a diplodocus eats. I needed a sit down afterwards.
  My mother rang three times to ask what day it is. I was short with her the last time and afterwards I sat in the kitchen and felt dreadful, because she can't help it and it's only getting worse.
  It bothered me that the consultant spoke over my head to the registrar, as if the nurse who's been with the patient all night had nothing to add. I did speak up in the end, politely, and he listened.
  A bit worried about my dad's cough, he wont see a doctor
  He corrected my grammar in front of the client. I'm still composing a reply in my head
  The allotment committee met for two hours about whether hens are allowed. I am for the hens. Margaret is against the hens. It got heated, somebody mentioned her compost, and now we have a subcommittee.
  i told my parents im dropping law and they didnt shout, which was nearly worse, dad just folded the newspaper really slowly. mum came up later with toast and asked what id rather do then
  Three of my students asked for an extension and I gave it to all of them, though it means marking over the weekend. I do this each term. I'd like to be liked less and rested more.
  I'd like help with a colleague who sighs. Every time I ask her something, a long sigh, and then a perfectly friendly answer. It makes me want to stop asking. Is it me, or should I mention it?
  Didn't expect the interviewers to be so friendly, I nearly enjoyed it
  I don't remember the last time I lost track of time, maybe while building the treehouse
  my little sister said im her hero, i only opened a jar
  I'm thinking of going back to church, mostly for the company
  What works for me is telling someone else about the plan, then I'm too embarrassed not to do it
  tried to return a jumper without the receipt and the guy was so rude about it i went all red and just left with the jumper. now ive got an ugly jumper and thought of loads of good replies on the bus
  I put off the letter to the school because I don't want to come across as difficult
  had a really good talk with my son in the car, he never says much but when we're both looking at the road he opens up a bit. turns out he doesnt like football anymore and was scared to tell me
  what i need is a plan for the evenings, they just disappear
  I used to think a manager needs all the answers. Today I said "I don't know, what do you think?" three times, and the last time Yusuf came up with something far better than what I had in my drawer.
  He was crying at his desk so I took him for a walk round the block, didn't ask much
  got stood up. waited 40 minutes in my good shirt with a drink that cost nine euros, then went home and made pancakes. my housemate ate most of them and said the guy has no taste anyway
  They put me on reduced hours, so I've got time but no money
  Someone scratched the whole side of my van overnight, and I've only had it since August. Police gave me a number for the insurance. Nobody hurt, it's only paint, but I was furious all the way to Swindon.
  The ultrasound was fine, everything where it should be, and he waved at us or at least it looked like waving. My husband has shown the picture to the postman, the butcher and a total stranger on the tram.
  Had words with the referee at my lad's under-12s, and he was about sixteen himself. My son asked me in the car why I'd embarrassed him. Didn't have an answer. I'll write to the club and apologise.
  The garden is mostly slugs this year. I go out at night with a torch and a bucket, in my dressing gown, and carry them to the meadow. My husband says they're back before I am.
  if i could replay it id just say thank you and stop talking
  My brother and I haven't spoken since the business with the inheritance, and today his wife sent a photo of their new baby. I typed four answers and deleted them all. Maybe just "she's beautiful" is enough.
  they called me by the wrong name all day and i didnt correct them
  If I had a free year I would walk from my front door to the sea at the other end of the country, slowly, with a notebook, and I'd let nobody come along for the first month
  The chickens have stopped laying and my wife blames the cockerel next door
  How do I tell my mother-in-law that we're not coming for Christmas?
  Helped my dad fill in his pension forms, and he kept saying he was sorry for being a bother. This man taught me to ride a bike and drive a car. I told him that and he went quiet
  The bank declined our mortgage because I've only been self-employed for eighteen months. I know it's their rules and not a verdict on me, but I'd already chosen the colour of the kitchen in my head.
  Have you got any tips for when a toddler refuses every single shoe? We were 25 minutes late for nursery, I was sweating in my coat and she went in wearing wellies and a tutu, delighted with herself.
  The audit found three things, all small, two of them mine. In the past I'd have lain awake over that. Now I've put them on tomorrow's list, and I'm going to watch the snooker with a clear conscience.
  Cooked for twelve people, burned one thing, forgot another in the fridge, and still nobody wanted to go home until one. I had planned to worry about it the day after but I've decided against that
  I'll hand over the newsletter to Tom, he writes better than me anyway
  got my results back and its a C in biology which means im probably not getting into leeds, mum says theres clearing but i just feel so stupid because i really did revise for it
  We had to let two people go today and I was the one who told them. One of them thanked me for being straight with him. I've sat in the car outside our house for a bit before going in.
  The foreman and I don't see eye to eye about the scaffolding plan
  I told Lena that her presentation was too fast, and she thanked me for it
  the boss bought pizza cause we stayed late, id have preferred to go home
  My eyes are getting worse and the doctor thinks I should stop driving by the summer. I nodded and asked sensible questions. On the way home I took the long road by the lake, just to have driven it.
  Drove past our old house, they've cut down the walnut tree
  my friend told someone my secret and now i dont know if i can trust her
  I would have liked to say goodbye to the Polish builders, they were such good company
  My children want me to sell the house, and I'm not ready to
  everyone thinks im confident but inside im like a shaking chihuahua
  i tried the thing you suggested with writing down three tasks only and it worked until about 11 when my manager came with a fourth, fifth and sixth. but those first three are done so im calling it a win
  A customer sent back her soup three times and on the third go the chef came out himself. Turned out she had lost her sense of taste from a cold. Everyone ended up laughing, even table nine.
  The choir starts again next week and I am thinking about whether to go back. Since Harold died I haven't sung a note, not even in the bath. But they saved my chair, second row, on the left.
  he said he needs space so im giving him space and eating ice cream
  The new software went live and by half past nine nobody could print a delivery note. We wrote two hundred by hand, like in the eighties, and the drivers thought it was hilarious. I didn't until about four.
  Saw a documentary about octopuses and I won't be ordering them again
  Honestly the thing I keep thinking about is the old man in bay 3 who asked me to sit with him for a minute and I said I'd come back and then my shift was over and I hadnt
  Someone left a note under my windscreen wiper and I was ready for a row, but it said "your light is on, I didn't want your battery to go flat, have a nice day". Kept it in my wallet.
  the landlord wants to put the rent up by 140 a month from january and i dont see how we'd manage that without me picking up saturdays again, which i promised the kids i wouldnt do
  I bought a bike from a guy online and the brakes dont work, he blocked me straight away, 180 euro gone. feel like such an idiot because my friend told me to go and look at it first
  We spent the whole afternoon looking for grandmas hearing aid. Under the bed, in the bin, in the dog basket. It was in her ear. She thought we were all mumbling because we had secrets
  Bought tickets for a comedy night, got picked on by the comedian for being an actuary, and my wife laughed so hard that she had to go out. She's still calling me "risk assessment" two days later.
  We've got mice. I'm not scared of them, I just don't want to share the muesli
  My grandson explained bitcoin to me. I'm none the wiser but he enjoyed it.
  Long day of sanding floors, dust in every pore, and I couldnt be happier with how the oak is coming up. The client stood in the door and whistled. That's worth more than a five star review
  Had to tell a family the surgery is postponed again, they were kinder about it than I'd have been
  Had my first panic on the underground in a year, sweaty hands, the lot. Got off, sat on the bench, did the breathing that my therapist taught me and took the next train. So not cured, but better at it.
  I drank more than I wanted at the leaving do and told Rob what I think of his management style. In detail. Today I couldn't look at him, so I'll have to go and see him before it sets hard.
  I let the trainee run the whole stocktake and only stepped in once, when he'd counted the display dummies as goods. It took twice as long as with me. But next month I'll be at home with my feet up.
  no one replied in the group chat so i guess im going to the cinema alone
  If nobody could laugh I would take ballet lessons
  The river's come up to the third step and we carried everything from the cellar to the first floor, the whole street in a chain. It stopped at nine in the evening. I've never known so many neighbours' names.
  we had sex for the first time in months and i feel close to him again
  Ran my first 10k!!! came 412th out of 430 and i dont care one bit, my kids had made a sign with my name spelled wrong and i was grinning the whole last kilometre
  grandma beat me at cards | he's just like his father | they were laughing without me | Lena, she just gets me
  Cousin's baby shower, yay | My husband hid the biscuits | I was the third wheel
  Didn't get on with the new physio, she talked to my wife instead of me
  he said "whatever you want" about the wallpaper and then hated it | the lodger paid late but he did bring baklava
  our vet was so gentle with old Benny, and with me
  the receptionist at my dads home plays dominoes with him on her break
  My brother never asks me anything about my life, he just reports
  we said goodbye to Mats today, hell be in Hamburg from monday
  my friend dragged me to a pottery class and i hated her for 10 minutes
  He took my side in front of his whole family, I fell in love all over again
  the girl i tutor wrote "thank you for not sighing" on a card
  someone from the church left a bag of apples at the door, no note
  my mates wife doesnt like me and i cant work out why | I gave the busker a euro and he played my song
  His ex comes to every family do and everyone loves her more than me
  The other driver got out, and I thought here we go, and he asked if I was ok
  Lisa and I were so close at school and now we just like each others pictures
  Our daughter's swearing and we both know who she got it from (him)
  I felt sorry for the temp, nobody had shown her where the toilets are
  The people I work with are the reason I stay, certainly not the pay
  I told Arne that I'd rather work alone on this one and he was a bit hurt
  my wife laughs in her sleep, i wish i knew what about
  Had a difficult call with my sister about Dad's driving, he shouldn't be on the road
  Greeted a woman very warmly and she had no clue who I was
  i promised my kid a treehouse in a weak moment and now he has drawings
  The tenants association chose me as chair because I was in the loo
  I wasn't very nice about Olafs poem and he'd worked on it for weeks
  My husband's away and I've had the whole bed, two nights of bliss, now I miss him
  My daughter and I went through her vocab in the car and she was faster than me
  My brother got married on saturday and I gave the speech, and even though my hands were shaking he came over afterwards and hugged me for so long that people started clapping
  i had a big row with my wife this morning because i forgot to tell her my parents are coming, and now shes at work and im cleaning the bathroom like a madman to make up for it
  There's a woman in my team who sighs every time I ask her for something, and I've started doing things myself just so I don't have to hear it, which is silly because I'm her manager
  my ex has a new girlfriend and the kids came home saying she makes better lasagne than me. i smiled, said how nice, and then ate a whole packet of biscuits in the pantry
  I'm still hurt that my best friend didn't come to my fortieth, she said she had a migraine but then there were pictures of her at a concert the same evening
  my mum is 81 and wont accept any help, yesterday i found her on a stepladder changing a light bulb and she told me off for coming in without knocking
  we had the neighbours round to talk about the fence and it started very stiff, then his wife brought out homemade schnapps and now we're sharing the cost and going bowling
  My boyfriend is lovely but he can't make a plan to save his life, so every weekend I book, I pack, I drive, and then he says how relaxing it was
  my son has been picked on by two boys in his class because of his glasses so i spoke to the teacher today and she was really good about it, theyre all sitting down together tomorrow
  Dad and I hadn't spoken properly for years, and then last night he rang to ask how to make my mother's potato soup and we stayed on the phone until it was done
  i went on a date with a man who talked about his sourdough for two hours and then said he felt a real connection. i did get a free loaf out of it though
  my flatmate has decided were not friends anymore because i told her the truth about her singing, and now theres post it notes on all the milk
  What I value in Tobias is that he calls when he says he'll call. It sounds like nothing but after my last relationship it feels like a five star hotel
  My mother-in-law told my husband that the house was dusty and he told me, and I'm cross with both of them and also, to be fair, with the dust
  My daughter didn't get the part she wanted in the school play, she's a tree now, and she came home and practised being a tree with so much dignity that I had to leave the room
  an old man at the bus stop told me hed been married 61 years and the secret was separate duvets, ive been thinking about it all day and might suggest it tonight
  i cried in the car after the meeting because Richard said in front of everyone that my numbers were sloppy, they werent even my numbers, they were his from last quarter
  We've been trying to get the grandparents to stop giving the kids sweets before dinner, and tonight I caught my own father in the hallway handing over gummy bears like a dealer
  My friend Alice has just bought a house by the sea and I'm happy for her, I truly am, but I came home to my one room flat and sulked for an hour
  the man who runs the corner shop noticed i hadnt been in for a week and asked if id been poorly, i had the flu, and it really touched me that somebody had noticed
  My teenager slammed the door so hard that the picture of my wedding fell down, then came out ten minutes later with a dustpan and said sorry without looking at me
  My sister takes care of our parents because she lives nearby, and I send money and feel guilty, and she says it's fine in a voice that isn't fine at all
  i got stuck in the lift with the ceo for twenty minutes and we talked about our dads, turns out his drove a milk float too. now he nods at me in the corridor
  My husband retired in may and has started reorganising my kitchen, alphabetically, and I love the man but he needs a hobby or I need a padlock for the larder
  the other parents think im stuck up because i never stay to chat, but the truth is im on shift at eight and the bus goes at twenty to
  I had to give difficult feedback to someone who's also a friend, and I prepared it all night, and she only said "I know, I've been waiting for one of you to say it"
  my ex wants to swap weekends for the third time this month and i said yes again, then had to cancel my own plans, i really need to learn to say no to him about this
  A young man helped me with my suitcase at the station, all the way up the stairs, and when I thanked him he said his gran would kill him if he hadn't
  Someone in our building leaves angry notes about the bikes, and today I found out it's the sweet lady from the third floor who always gives my kids clementines
  My friend told me over dinner that she's leaving her husband, nothing terrible, they've just become flatmates, and I drove home wondering if anyone would say that about us
  The professor wrote "see me" under my essay and I spent two days in a panic, and then it turned out he wanted to ask if he could use it as an example
  i know i shouldnt care what Denise thinks but she looked my dress up and down at the christening and said "well, its comfortable i suppose" and im still cross on wednesday
  My in-laws speak Greek at the table and I catch about every tenth word, but last night I made a joke in Greek and his grandmother laughed until she had to take off her glasses
  The girl I mentor got into nursing school and she rang me before she rang her own parents, I stood in the middle of the car park grinning like an idiot
  My boyfriend and I have decided to take a break and it's sad but calm, we even split the plants, he got the ones that are still alive because he waters them
  I told my son that he can be angry but he can't throw the remote, and he said "you threw the oven glove yesterday", and I had no answer to that
  My aunt has told the entire family that I was sacked. I wasn't, I resigned, and now I get pitying phone calls from people in Dortmund I hardly know
  i was going to have it out with my neighbour about the leaf blower but then his little boy said they were making the garden nice for mummy coming home with the baby
  Two of my colleagues have been a couple for a year and thought nobody knew, and at the summer party their kid-sized secret came out when she called him bunny over the microphone
  My father was a hard man to please, and I catch myself doing the same with my apprentice, he shows me a clean weld and I look for the one spot
  she said yes!!! i had the ring in my sock drawer since august and she told me tonight that shes known since september and has been trying not to laugh every time i got dressed
  My friend Karim always brings a dish when someone's ill. When I had my gallbladder out he stood there with lentils, and since then I've wanted to be more like that
  I'm a carer for my husband since his stroke, and today his old choir came and sang in our living room, he knew every word, I hadn't heard his voice like that in a year
  my mate Baz told everyone in the pub about my hair transplant, i was livid on the night but today two of them messaged me privately asking for the number of the clinic
  The lady before me in the pharmacy couldn't pay for her drops, so the man behind me just put a tenner down and left, and all of us stood there a bit speechless
  When my wife is stressed she tidies and when I'm stressed I leave things lying about, so you can imagine what our flat was like during the exams
  I'm a bit envious of Daniel, he works half as much and everybody adores him
  The guy at the garage talked to my boyfriend the whole time, its MY car
  We had his parents over and his mum rearranged my spice rack
  I said something sarcastic to Ben and saw his face drop, must say sorry tomorrow
  The woman next door waters my tomatoes when I'm on nights
  Working with Igor is easy, he says what he thinks and then its done
  my partner thinks I work too much and he's probably got a point
  Whenever my sister phones I already know she needs a babysitter
  I really like the new guy but I cant tell if hes flirting or just Italian
  Someone let me go ahead at the till because I only had milk
  my ex husband is getting married again and honestly i wish them well, mostly
  Had to tell an employee that his contract wont be extended, he took it better than me
  I keep comparing myself to my sister, shes got the house and the calm voice
  My wife said I never ask how her day was so tonight I did
  Talked to a homeless man called Pete outside the station, funny bloke
  My mother sent me an article about posture, again, no message with it
  I resent doing all the laundry but I also refold it when he does it
  my brother still hasn't paid me back and now he's bought a kayak
  Two of my friends have fallen out and both want me on their side
  My dad never said he was proud but he kept every newspaper cutting
  The neighbour's boy broke our window and came to confess with his pocket money
  he said he needs space and i dont know if that means a week or forever
  my friends are all having babies and im having another gin and tonic
  I am disappointed in Mona, she knew and said nothing to me
  I had to share a room with a colleague who talks to his wife in his sleep
  Mum and her sister aren't talking because of a casserole dish
  Honestly I'm still angry at the surveyor, he cost us two months
  The lady from the council was on the phone with me for an hour and sorted it all
  My friend Wiebke can say no so kindly that you thank her for it
  Sat next to a very chatty woman on the plane and now know all about her hip
  my coworker brought her baby in and absolutely no work got done
  I didnt stick up for Leo in the meeting and it's been bugging me since
  my sister and i laughed so much at dads funeral tea, he would have loved it
  i like my boss but i dont like who i am around him, i turn into a yes man
  My neighbour waved at me and I walked into a lamp post
  she read my diary when we were kids and still quotes it at christmas
  I said yes to helping my cousin move, third floor, no lift
  he keeps calling me "young lady", im 43 and i run the department
  I compared my marriage to Toms and then remembered toms wife lives in Oslo
  im sick of my brother in law winning every argument by being loudest
  My girlfriend laughed at my joke before the punchline, she knows me too well
  my parents are celebrating 50 years and still hold hands in lidl
  I told my boss I need Fridays off and he just said ok. Three months of worry for that
  somebody keyed my car and i reckon its the man from number 12
  I will write to my old boss, he gave me my first chance and I never thanked him
  My line manager asked who'd like to go to the trade fair, I put my hand up, and she looked straight past me to Marvin, who was eating a banana and hadn't even been listening
  There was a lad at the skatepark who showed my daughter how to stop without falling, spent a good half hour on it, and wouldn't even take the ice lolly I offered him
  My brother's being weird about me dating his colleague, he says he's fine with it, but he has stopped coming to quiz night and we've come last three weeks in a row
  the foreman tore strips off me about the scaffolding delivery in front of the whole crew and later it turned out the office had the wrong date, no apology, just a nod and a sausage roll
  Our eldest has decided she doesn't believe in marriage, announced it during her grandparents' golden anniversary toast, and my father only said "neither did I, darling, but look at her"
  i swore id never turn into my mum and today i told a complete stranger on the platform that he should be wearing a scarf, he said yes maam and did his coat up
  my bloke thinks flirting with waitresses is just being friendly and maybe it is, but i sat there with my soup feeling like his auntie, so i told him on the way home
  Granny has fallen out with the lady in the next room over a jigsaw piece, each says the other's hiding it, and I found it today in the turn-up of Grandpa's trousers
  I ran into the girl who made fun of my clothes at school, she sells insurance now and she was really warm, and I was friendly too and then bought an expensive jacket
  My youngest wants to live with his dad during the week because it's nearer to football, and it makes sense, and I said yes, and then I hoovered the whole house with a lump in my throat
  The old couple at the next table shared one dessert and argued about who'd had more strawberries, and I sent a photo of my empty chair to my boyfriend in Oslo with a kiss
  Our postman knows my name, my dog's name and apparently my blood pressure
  my ex keeps tagging me in old photos and i dont know how to ask her to stop nicely
  He bought me flowers for no reason and now I'm suspicious lol
  I caught myself giving advice to Simon when he only wanted to moan
  my little sister earns more than me now and im 80 percent happy for her
  The coach picked the other boys and mine pretended not to care
  we've been married 22 years and he still asks where the scissors are
  i blocked my ex last night and slept like a baby
  our daughter doesnt want to come for christmas, she's going to his family
  He always says "calm down" and it has never once made me calm
  My boyfriend cooked for my friends and they now prefer him | She apologised for something I'd forgotten years ago
  my uncle thinks he's an expert on everything since he got youtube
  I'd be less irritated if he put just one thing back where it belongs
  my best friend is moving to Portugal and i am being very brave and very sulky
  My dad and I talk about football so we dont have to talk about anything else
  He is charming to everyone else and grumpy by the time he gets home to me
  my daughter beat me at chess, properly, i didn't let her
  my grandpa has a girlfriend at the care home and the whole family is in uproar
  She's my oldest friend but I come home drained every time
  My coworker Luis covers for me when the kids are ill, never keeps count
  Told my mother I won't be coming this weekend and survived the silence
  A cyclist swore at me and I swore back, in front of my nan
  I think Paul is lonely, he finds reasons to stand at my desk | our au pair left after 2 weeks and i dont blame her
  the guy i like has a girlfriend. her name is Bella. of course it is
  I've been short with everybody since my dad went into hospital for his hip
  Ask my friends, they'd say I turn up when it matters and late for everything else
  she got the flat we wanted, she even sent me pictures of the balcony
  i keep having the argument with my boss in the shower, im brilliant in there
  I was jealous when Aisha got all the praise, and then she named me in front of everyone
  my friend's kid bit my kid and now its weird between us
  Dad sends me thumbs up to everything, even when I told him I'd been dumped
  My sister in law asked what I paid for the sofa. Then told me what she'd have paid
  im mad at my boyfriend for telling his mum about our fight
  My team have a nickname for me and won't tell me what it is
  he ended it very politely over a flat white and paid for mine
  My neighbour and I share a newspaper, he does the crossword in pen
  My boss is on holiday and the whole floor breathes out
  I feel closest to my dad when we're fixing something and not talking
  my kids teacher said hes a pleasure to have in class, are we sure its the same boy
  He wants a dog, I want a dog, our landlord wants neither of us
  I'm going to ring Oma today, she pretends she doesnt wait for it
  my supervisor reads my chapters on the loo, he told me so himself
  a man on the tram was crying on the phone and a girl just handed him a tissue
  Told my father what the divorce felt like for me back then, he listened, at last
  My mum and my girlfriend are texting each other without me, about me
  my cousin Raj turned his life round and opened a bakery, im dead proud
  My colleague asks me how to do it, then does it her way, then asks me to fix it
  My son doesn't want me to wave at the gate any more
  I need to tell Dominik that his jokes about my accent aren't funny anymore
  My niece interviewed me for school about "the olden days". I'm 39
  we broke up in march and he still has my good knife set and my netflix
  the apprentices think im strict but they all came to my leaving drinks
  i sat with my sisters kids while she was at the hospital having number three, we built a den, ate noodles out of the pan and nobody brushed their teeth, its a girl
  There was a misunderstanding with a client who thought I'd promised her a discount, and she got quite loud, but in the end we found the email and she sent me an apology
  My ex-wife and I still do the kids' birthdays together, and this year her new partner did the barbecue, and I have to admit that the man can grill
  my oldest friend and i fell out over politics two years ago and today he sent me a picture of us on the school bus, no words, so i sent one back
  My mother wants me to have the family silver and my sister wants it too, and neither of us owns a table big enough, but we're fighting as if it were the crown jewels
  I'd promised my little boy that I'd be there for his swimming badge and then the meeting ran over, he said "its ok mama" and that was harder than if he'd screamed
  Our old caretaker came back to visit the school today, and the children who'd never say hello to a teacher ran across the yard and nearly knocked him over
  i told Gemma that i was struggling with the new system and she said she was too, and then Phil said the same, turns out all of us had been faking it since january
  Whenever my brother visits, my parents get out the good plates, and when I come I'm asked to take the bins down, and he honestly has no idea that it bothers me
  My former colleague started her own company and it's flying, and I remember turning down her offer to join because I wanted something safe, that pinches a bit on mondays
  we had a surprise party for my mum and she cried, then my uncle fell in the paddling pool, then she cried from laughing, best sunday weve had in years
  My wife noticed I'd been quiet and asked if it was about my dad's house being sold, and I hadn't known it myself until she said it out loud
  i keep bumping into my ex at the climbing gym and we do this polite nod, but today my shoelace was undone and he told me, so i suppose thats progress
  My friend's new husband corrects her grammar in front of people, she laughs it off, and I bite my tongue because the last time I said something about a man we didn't talk for a year
  my grandson asked me if i was alive when there were dinosaurs and i said only the small ones, he told his whole class and now the teacher wants me to come in
  my team surprised me on my last day with a book where everyone had written something, even grumpy Walter from the warehouse, he wrote "you were alright" and underlined it
  my bf and i did that quiz about love languages and his is apparently snacks, so i left a twix in his coat and he rang me at lunch all soppy about it
  I was going to be firm with the builder about the delay, and then he showed me photographs of his newborn, and somehow I ended up agreeing to another two weeks
  My sister-in-law and I had our yearly christmas argument early this time, in october, about who hosts, and my brother hid in the garage with a mince pie until it was over
  I dont want to date, i want him to ring and say sorry
  Since i became team lead nobody has lunch with me anymore, they stop laughing when i come in, and i used to be the one who made the jokes, so i got a bit more money and a lot more sandwiches alone at my desk
  I practised the piano piece for months and then at the concert my hands just forgot it, i started again from the top, twice, and an old man in the front row clapped to be kind, and that finished me off
  my inner critic says everyone will notice im making it up as i go along
  I stood in the kitchen at work and couldnt remember if i was coming or going
  I havent had a proper day off since october and yesterday i burst into tears because someone moved the stapler, so yeah, i think i need to talk to my manager about the workload before i bite somebody's head off
  It started as a tickle in the throat on the train and by the evening i was shivering in a winter coat on the bathroom floor mat, because it's heated, and my girlfriend brought me tea and stayed well away from me
  Stomach bug, all night, both ends, sorry but you asked how i woke up, well i didnt need to wake up, i was already on the bathroom tiles with a towel round me, feeling very sorry about the prawns
  I work in a bank and spend my day telling people how to handle money, and at home there's a drawer with my own unopened letters, if that came out i'd die of shame, so tomorrow i'm going to open three of them
  I keep writing "hope you're well" to people i hope arent
  Not good to be honest, we've had three deadlines in one week and the client keeps changing his mind about the blue, and last night i dreamt about the blue, and this morning i put on a blue jumper and nearly cried
  The thing is that nobody did anything wrong, we just stopped talking somewhere around the second kid, and last night we sat at the table with our phones and i thought, i miss you, and you're right there
  he's already on the apps, my friend sent me a screenshot, thanks a lot
  My crush sat next to me and i talked about gravel. gravel!
  Pay day was yesterday and its already gone, like a magic trick
  tried to make my mums dumplings and they came out like erasers
  I woke up grumpy because in my dream my husband had bought a camel without asking me, and he laughed when i told him, and then i was grumpy for real because he'd also used the last of the milk
  I cant seem to sleep at my boyfriends place, his mattress is basically a plank and there's a tram line underneath, so i lie there feeling every number nine go by, and then i'm horrible at breakfast and he thinks it's about him
  I opened the fridge at midnight, closed it, opened it again as if something new might have arrived, that was the most exciting part of my day, i'm on gardening leave and i dont even have a garden
  christmas flights are out of reach so it'll be me and a chicken leg
  I'm happy for them, i am, but does it have to be a house with a garden
  Everyone wants a piece of me and there are only so many slices
  The results were supposed to be online at noon, then the site crashed because of all of us hitting refresh, and now they say tomorrow, and my friends are all in the pub pretending to be relaxed about it
  I wish someone would say go home, we've got this
  They read out everyone's sales figures from top to bottom and i was the bottom, there was even a little snail next to my name, ha ha, and i laughed along and then went out and bought myself an expensive candle i cant afford
  Deleted the wrong folder and IT had to spend the afternoon saving me | Everyone's getting married except me
  I owe my brother 600 and he's too nice to mention it which makes it worse
  The quiet after the kids left for uni is louder than they ever were
  My voice shakes whenever i have to speak in front of more than four people, today it was thirty, and i could hear the wobble and then i thought about the wobble and then there was only wobble, and no point at all
  Woke up every hour to check if it was time to get up, it wasnt
  my friend didnt ask me to be her bridesmaid, she asked people she's known for a year, and i found out through a photo with matching dressing gowns, and i said "you all look gorgeous!!" with two exclamation marks and a stone in my stomach
  gym bag has been by the door since new year, it practically lives there
  He broke up with me on a sunday, in the car park of a garden centre, with a plant on my lap that we'd just bought together, and now i have to look at this stupid plant every morning while i brush my teeth
  Saw who he was following and now im in a mood i cant explain to him
  I said i'd be at my daughters recital and then the motorway was closed, so i heard the last minute and a half standing by the door in a wet coat, and she saw me and looked away, and that look is still with me
  We had our first big fight since moving in together, about the bins really, and he went off to his brothers for the night to cool down, and the flat is nice and tidy and i hate it
  the exam is tomorrow at nine and i've read the same page about contract law so many times that the words look like furniture, my flatmate took my notes away and told me to go have a bath
  We found out by press release that our site closes next year, twenty two years i've been there, everybody stood around the coffee machine like at a funeral and then somebody had to go and serve the customers anyway
  Pants
  I keep a picture of the harbour at home as my screen background and today a colleague asked if that was a stock photo, and i said no that's my street, and then i had to pretend i had something in my eye
  Ever since the merger nobody knows who does what and everybody blames logistics
  today a parent told me that i'm the reason her son hates reading, in front of the other parents, after i'd spent my own money on comics for him, so im having wine and writing emails i wont send
  spent my break hiding in the stock room with a kitkat
  Since the break up i've been sleeping at my cousin's on an air mattress that goes flat by three in the morning, so i slowly sink to the floor every night, which is a pretty good picture of my whole month
  They put my colleague's name first on the paper even though i did every single measurement, in the cold room, in a borrowed coat, for eight months, and when i brought it up the professor said it's alphabetical, and it isnt
  To be fair i probably overreacted, she only said my curry was "interesting", but i'd been at it since noon and i'm already touchy because of the job thing, so i took the pan and put it out on the balcony in the rain
  I thought i'd be over it by now but then her name popped up as a suggested contact while i was ordering a printer cartridge and it was like someone had opened a window in january, all the warm went out
  still wearing his hoodie, it stopped smelling of him on sunday
  Im lying here with a temperature and all i can think about is how many emails there'll be, isnt that sad, my body says sleep and my thumb opens outlook, my wife has now hidden the phone twice, i found it twice
  Have to fire someone today, nice bloke, two kids, i feel rotten
  lender wants another payslip, i've sent them four, do they collect them
  Im an adult and i still get stomach ache before i phone anyone official
  Had to stand there and smile while he explained my own job to me
  My brother gets praise for showing up, i organised the whole thing
  told my boss im at my limit. she nodded and sent me a calendar link
  I've got a cough that sounds like a seal and nobody on the train would sit next to me, which was the only good thing about today, apart from that it was fever, a lost glove and a meeting i should have skipped
  been coughing so hard that i pulled something in my ribs, gp says two weeks
  Waiting for the call about the apprenticeship since monday, i've got the ringer on loud, took my phone into the shower in a freezer bag, and the only one who rang was nan asking if they'd rung yet
  I do care about the customers, i just cant stand another one today
  Honestly i just stare at the screen and nothing comes out anymore
  a letter from immigration is due any day so i ambush the postwoman
  My friend says i complain a lot lately and she's probably right, but it's been leak, flu, tax, flu, in that order, and i'd like to see her stay sunny with a bucket in the hallway and a thermometer in her mouth
  My little sister is skinnier, funnier and now apparently also a homeowner, and at christmas they'll all sit there admiring the floor plan, and i'll be on the folding chair next to the dog like every year
  There's a hearing on thursday about my parking fines, it's only money but i've been avoiding the letters for a year and now its grown into a proper amount, and i feel like a schoolboy in front of the headmaster
  i'm a perfectionist so naturally the one time i dont double check is the time the invoice goes out with an extra zero, the customer rang laughing, my boss rang not laughing, and i've been hot in the face ever since
  Im dreading the reunion, everyone has a title and i have a scooter
  stood up to leave the zoom call and i was in my pants. camera on
  I compare myself with people who have nannies, then wonder why i'm behind
  Third date cancelled on me an hour before, i'd even shaved my legs
  Long story short i lent my cousin two thousand euros for his van, he's now in portugal posting surf videos, my own rent is late, and my mum says i shouldnt make a fuss because he's family
  Being a carer for mum and working full time, i'm just permanently late for both
  I've got the listening part of the english exam this afternoon and one blocked ear from this cold, you couldn't make it up, the doctor looked in and said "hm", and gave me drops that smell of salad
  The estate agent just rang, somebody offered more, so it's not going to be our house, and i'd already walked the way to the nursery in my mind, and told my mum about the apple tree, what a stupid rotten day
  flu since thursday, my whole body feels like someone ran it through a mangle, the kids are living on toast, and my boss texted get well soon followed by could you just quickly look at slide nine
  Maybe i'm just not made for sales, i apologise when people buy something
  Feel guilty for shouting at my mum about the tablet, she's 78 and just wanted to see the photos
  I'm ill and my husband has a "worse" cold, you know the type
  put off the tax return again, i get a knot in my stomach just from the envelope
  I'm so done with retail, today a woman threw a pair of tights on the counter and said i'd ruined her christmas, its november, and i smiled, because apparently i'm paid eleven euros an hour to be somebody's wall
  Nobody warned me how dull maternity leave could be, i love her to bits, but i've now read the back of every cereal box in the house and had a long conversation about weaning with a man who was only there to read the meter
  everyone on insta is in greece and i'm in a waiting room in hull
  My mother has a way of saying "if you're happy then i'm happy" that makes me want to throw a cushion, and she said it three times on the phone today, about my haircut, my boyfriend and my career
  i have restless legs and a restless husband and a cat that thinks four in the morning is the perfect time for football with a bottle cap, so please dont ask me which value should guide me today
  My roommate got the internship that i told her about, she didnt even have it on her list till i showed her the link, and now i'm meant to help her pick an outfit for the first day, which i will, grumpily
  Its the uncertainty that does my head in, they said maybe surgery, maybe physio, maybe just rest, and i'm a plasterer, i cant rest, i've got two jobs booked and a lad to pay, so i sit here icing my shoulder and swearing
  Everyone tells me just be yourself in the interview, but myself was up at four with stomach cramps and forgot what the company makes, and i called the lady by the wrong name twice, so that one's gone i think
  If i had one more sentence it would be that i'm tired of being the organised one, i book the trains, i remember the birthdays, i know where the passports are, and when i forgot one thing, everybody had something to say
  how do i get over someone who sits two desks away from me | physics is on friday and i still dont get induction
  Nobody told me that menopause comes with this much rage about cutlery
  My tutor wrote "rushed?" on every page and he's right, i'm gutted
  my wife's fine with it, its me who cant forgive myself for missing the scan appointment
  My manager asked for volunteers for the saturday shift and looked only at me, and my mouth said sure, and now i have to tell my husband that we're not going to the seaside, again, and he's already bought the bucket
  I'd like one day where nobody asks me where anything is
  I havent told anybody except you that i got put on a performance plan at work, i'm forty six, i've got certificates on the wall, and now a young man with a tablet asks me each friday how my week has been
  the council rejected our planning application again, because of a newt, and my husband has gone very quiet and started sanding a chair, and the architect's bill is lying there for something that's never going to be built
  What stayed with me is how my trainer said "dont worry, it isnt for everyone" after my first week at the bakery, i got up at two for that, my hands are full of little burns from the trays, and i make good pretzels
  After the merger there are two of everything, two bosses, two systems, two canteens, and i report to both, and they dont like each other, so i write everything twice and get told off twice, i'm absolutely worn out
  we had the money talk again and ended up not talking
  I cant switch off, thats the problem, i come home and my body is on the couch but my head is still in the warehouse counting pallets, and then my husband says something and i go "which aisle"
  What weighs on me is that i promised my team it would get better after the summer, and it got worse, and they still look at me every monday like i know something, and i dont know anything, i just have the biggest monitor
  i cant look at another powerpoint, my eyes just slide off it
  If i dont pass this i have to repeat the whole year with people i dont know | I guess im scared of being average
  Kids have nits, i have nits, probably you have nits now
  We've been waiting for the adoption agency to ring since february, the room is painted, the bear is on the bed, and every time it's just the phone company, and we dont really look at each other when we hang up
  I've been in leeds for seven months and people are nice enough but nobody knows me, you know, nobody knows that i hate coriander or that i played handball, and on sundays it hits me like a wet towel
  My singing teacher said "well, you're enjoying it" and i've been low ever since
  im a nurse and you'd think i'd be a good patient but i've had this chest infection for ten days and i'm impossible, i've reorganised my pills by colour and sent my husband back to the shop for the right kind of tissues
  third week in a row with no lunch break and now my eyelid is twitching
  six years together and she returned my stuff in an ikea bag
  My old school friends are all meeting up tonight at the place by the river where we had our first beers, and i'm eight hundred miles away, folding towels, and they've sent me a video of an empty chair with my name on it
  skint till friday
  Everything's late, the invoices, the tax, my period, the bus, me, and when the lady at the till asked if i collect the stickers i very nearly told her my life story, there were six people behind me
  I feel stuck between my mum who thinks i dont visit enough and my wife who thinks i visit too much, and this weekend i tried to please both and ended up eating two roasts and having two arguments
  promised myself no phone in bed and then watched a man restore an axe until one
  Back home right now its mango season and my cousins send me pictures every single day, and i went to the supermarket here and paid three euros for one that tasted of cardboard, and yes, i got teary over a mango
  Pension letter says i'll get 640 a month. had to sit down | the jury decides tonight and ive eaten all my nails
  Physio was painful and my insurance wont pay the next six
  So i did the sums last night and its 8200 on the card, 3000 to my parents and the sofa thing, and the worst is not the number but having to tell my wife that the holiday isnt happening
  Another colleague announced she's pregnant and i smiled until my face ached, we've been trying for two years
  I'm a bit ashamed but i told everyone i'd run the half marathon, and i actually got on the tram at kilometre twelve, and now my colleagues have collected money for charity and want to see the medal
  i know all of it at home and then i sit down in that hall and its gone
  I sent the salary list to the whole department instead of to HR, recalled it, which only made everybody open it faster, and now people go quiet when i walk into the kitchen, i want to emigrate to the moon
  the locum said its viral so theres nothing to do but moan, im moaning
  He said he needs space. we live in 38 square metres, where is he going to get it
  The scholarship people write by post, can you imagine, by post, so every day i stand behind the curtain like a spy and wait for the yellow bike, and today it was a catalogue for garden furniture and i could have screamed
  i had one job, bring the cake, and i left it on the roof of the car and drove off, there's buttercream all along the ring road, and my sister said it's fine in the voice that means its not fine
  We didnt get the mortgage, some thing about my husband being self employed, and i'd already chosen the colour for the nursery in my head, so yes i'm gutted, and i'm also cross with myself for getting my hopes up
  Honestly i'm jealous of my own baby, she gets carried, fed, sung to and nobody asks her about the quarterly figures, and meanwhile i'm pumping milk in a store cupboard next to a broken fax machine
  I've been best friends with Lea since we were six, and now she's got her new uni crowd and says things like "you had to be there", and i sit there with my juice thinking well, nobody invited me
  dad's house is being sold and i found my height marks on the door frame
  I rehearse arguments in the shower and lose them
  Mum keeps asking how the revision is going which is not helping the revision
  I said something really stupid about her mother at lunch and the whole table went silent, i tried to fix it with a joke and the joke was worse, now i cant think about lunch without covering my face
  I'm waiting for them to tell me if my contract gets extended, it runs out in three weeks, and everyone says "it'll be fine" in that high voice, and meanwhile someone's already asked if they could have my desk by the window
  a friend would say im being dramatic and then bring me cake
  After night shift my sleep is a complete joke, blackout curtains, ear plugs, eye mask, i look like a hostage in a spa, and at eleven sharp the school next door starts its drumming class
  Feels petty but my flatmate got the same jumper and it looks better on her
  So the driving examiner had barely shut the door when i stalled, then i stalled again, then a cyclist gave me a thumbs up out of pity, and it went downhill from there, in neutral, which he also wrote down
  I had to ask my ex to pick up the kids because of my flu, and he came with her, and she'd made me soup, and the soup was really good, and i dont know what to do with that, i wanted to hate the soup
  The match was my fault, i passed it straight to their striker in the last minute, and nobody said anything in the changing room, which is worse than shouting, the kit man patted my head, i'm still in my shinpads on the sofa
  our restaurant got a one star review because of me, it says "the waitress with the fringe seemed annoyed", and i was annoyed, i'd had a double shift and my feet were killing me, but now the chef reads it out to everybody
  Two applications before noon, then i'm allowed to feel sorry for myself
  Our boiler guy didnt turn up for the third time and i took a half day for it
  Today was the day i found out that my salary is less than what our intern's dad pays for her flat, and she told me in such a friendly way, and i've been chewing on it ever since like an old bit of gum
  My ex wants the record player back, the one i repaired, and it's only a thing i know, but i sat in front of it last night and played every sad song we ever owned, and the man downstairs banged on the ceiling
  I let my subscription box run for two years, 38 a month, dont tell my wife
  Three years of evening school next to a full time job and now i've got the last exam in my way, i'm so nervous that i snapped at my wife for chewing, and she's the one who's been making my sandwiches all this time
  Miss my dog so much, the house is too quiet without his claws on the floor
  My dads operation is at ten and ill be useless until they ring
  He wants kids, i dont, we both know how this ends and nobody says it
  Bad night, bad coffee, bad hair, and then the lift got stuck with me and the man from accounts who hums, forty minutes, he hummed the whole of abba gold and told me about his bunions, so no, i'm not energised
  Ive been in insurance for sixteen years and today a trainee asked me what i like about it and i honestly couldnt come up with anything, i said the canteen, and the canteen isnt even good
  I turned forty on tuesday, and i'm in a rented room with a shared bathroom and a degree in art history, and my friends wrote "life begins now!!", and i thought ok, can it begin with a proper kitchen
  They took a sample of the mole and said ten working days, and its been seven, and i keep telling everyone its routine, which it is, but then i google things at midnight and have to make myself a hot milk
  deleted her number, then remembered i know it by heart
  Voice note from my little brother, his voice has broken and i wasnt there for it
  i keep thinking everyone at uni is cleverer and richer than me
  got the date wrong so 14 people stood in front of a locked hall in the rain
  told a secret that wasnt mine and now anna wont speak to me, fair enough
  I gave a customer the wrong medicine strength, pharmacist caught it, still feel hot all over | my brain wont shut up
  that's a weird question | Parents evening. Wish me luck
  tomorrow, probably. maybe. we'll see | Why would anyone get up at 5 | I'd rather talk about my tomatoes
  Kasia and her endless voice notes | my thesis. dont ask | I'm the calm one in my family, imagine
  wouldnt change a thing about it | No. Next | Didnt do it. Not sorry
  Dad's 70th, everyone's coming | The chemistry teacher, she saw something in me | Pick up the prescription for dad
  Told him it was my turn | You're assuming I have a plan | Granny's 91 and beats me at cards
  Lentils again. Student life | Rollerskating, until I broke my wrist
  I thought I'd be richer by now | Passed!!! 71 percent | no one, I keep things to myself | I think you misread me
  the blue ones make me drowsy, the hayfever tablets | Maybe I'm just not a people person
  I wanted to get the shelves up but the drill was flat and then my mother rang for an hour
  My daughter asked why clouds dont fall down and I had absolutely nothing to offer her
  I told the supplier we wont pay for the broken tiles and he actually agreed
  we went to see my father in law, he didnt know my name but he held my hand the whole time
  I havent spoken to my cousin since the wedding and I think it might be my turn to ring
  I applied for the team lead thing and now I sort of hope I dont get it
  Its the second week on the new medication for my blood pressure and I'm a bit dizzy
  I said I would draw every day, I have drawn on exactly one day, it was a pear
  tonight is the residents association and Mr Halloran will bring up the bikes again
  we lost the dog for two hours, he was at the butchers, everyone is fine and he is fat
  too many passwords, I have been locked out of the payroll since ten this morning
  he said my tone was sharp, I thought I was being efficient, we are both probably right
  First ultrasound tomorrow and I keep reading forums which my midwife told me not to do
  I think Sandra was upset about the rota and not about me, but it felt like me
  Bought running shoes in january, they are very clean, I might wear them to the shops
  My stomach has been off since the curry so I'm living on crackers and feeling sorry for myself
  we are getting chickens, I wasnt asked, but I have been told their names
  I dont like my voice on recordings so I sent a text instead of the voice note
  Trying to stop correcting people, had eleven chances today and only took four of them
  Its my first christmas without dad, we'll set his place anyway and my brother will do the bad jokes
  All I did was hold the door and she told me about her whole trip to Lisbon
  the kids made breakfast, there is honey on the ceiling, I have never been so touched or so sticky
  I was about to say sorry and then he said it first which took the wind out of me
  I always think people are cross with me when they put a full stop at the end of a text
  So the thing with my brother is that he borrows money, pays half of it back, and then tells everybody at dinner how generous he is, and I sit there chewing my potatoes
  I think the reason I put off the thesis is that as long as it isnt finished nobody can say its bad, which I know is silly, but there you go
  My mum wants us to come for easter and so does his mum and they live at opposite ends of the country so whatever we do somebody will sigh down the phone
  I have been a postman for thirty one years and today a little boy gave me a letter, it was for me, it had a drawing of my van on it, so that was the day
  Today I finally told my team that I dont understand the dashboard either and there was this silence and then everyone laughed because it turns out none of us do
  the presentation went ok I think, I spoke too quickly and skipped a slide, but Miriam said it was clear and she isnt someone who says things to be nice
  Its been a hard month, my wife lost her job and we are being careful, but we sat down with the numbers last night and it will be alright if the car behaves
  I got into a row with the man at the allotment about his bonfire, my sheets were on the line, and now I have to see him every single evening when I do the watering
  There was a moment at lunch when everybody was looking at their phones and I thought about saying something and then I noticed I was holding mine as well
  What I noticed is that I get short with the kids at about half past five, and its not them its that I havent eaten since eleven, so maybe I need a banana more than a coach
  we buried the hamster this morning, with speeches, my youngest sang happy birthday because its the only song she knows, and I had to look at the fence for a bit
  My doctor says my cholesterol is up so its goodbye to the good butter, I'm taking it about as well as you'd expect from somebody who grew up on a dairy farm
  I spent most of the day trying to get a refund for a train that never came, and the chat robot there was a lot less polite than you, so thats something
  If I could do it over I would let her finish her sentence, because it turned out she was about to agree with me and I had already started arguing
  I used to worry what the other mums thought of my car, now I have three kids and a trumpet case in it and I honestly couldnt care less
  Its nothing big, I just noticed that my son waited for me at the gate today, and he's thirteen now so he pretended to be tying his shoe
  Since the operation on my foot I cant drive so my neighbour takes me to the shops, and I've learned more about her divorce than I ever wanted to know
  the problem with our standups is that nobody stands up and nobody gets to the point, yesterday we were there for fifty minutes and I knew everything about Craig's loft
  I was annoyed with my dad because he still talks to me like I'm twelve, then he slipped me twenty quid for petrol and I took it, so maybe he has a point
  I asked the quiet lad in the warehouse what he'd change and he had a whole drawing in his pocket, he'd been carrying it about since summer
  my car failed its test on the wipers, of all things, and I'd just had the brakes done
  I'm fine really, just one of those days where every door says push and you pull
  I could put the laptop in the hall cupboard and let my wife hide the key
  Wanted to be calm with the builders but theyve put the bath in back to front
  My sister beat me at tennis for the first time and she has already told our parents
  the pharmacist was so friendly that I nearly told her my whole life story
  I'm cutting down on smoking, four today, which is better than a packet
  I got through the whole agenda with ten minutes to spare and nobody knew where to look
  My wife is away for work and I've realised I dont know where anything lives
  So I booked the photography course, the tuesday one, and then found out it clashes with bin night and parents evening and basically every other thing I have ever agreed to
  I've been cross all day because the woman upstairs hoovers at six, then I met her in the lift and it turns out she works nights and thought she was being considerate
  The trickiest moment will be when Uncle Bernard asks about my job, so I'm going to ask him about his bees first, he can go on about those until pudding
  Nobody in my family talks about feelings, we talk about routes, so when my dad asked which motorway I took I think he was saying he was glad I'd come
  I wish I could say I was productive but there was a cricket match on and then the rain came and then I felt I had to see how it ended
  My apprentice wired the whole board without asking me anything, I checked it twice hoping to find something, and there was nothing, so I bought him a kebab
  the twins have nits, the boiler man is coming, my mother in law is already here, and you'd like to know which value is going to guide me today
  I've lived in this country for nine years and today the man at the market called me a regular, I went home and told my husband like I'd won a medal
  We argued about whose turn it was to book the holiday until all the cheap flights had gone, so now we're going to his aunt's bungalow and it serves us right
  I keep thinking about a girl I was mean to in school, she made my coffee today, she didnt recognise me or was too nice to say, and I left a silly big tip
  For me its always the last ten percent, the painting is done, the frame is bought, and then it leans against the wall for a year with its face turned away
  There's a vacancy on the night desk and part of me wants it, just for the quiet, but then I'd never see my badminton lot and they're the only people who tease me properly
  So I finally went to the bakery on the corner that everybody raves about, stood in line for twenty minutes, and the woman in front of me bought the last four cinnamon buns. I got a plain roll and a sulk.
  Dropped a whole tray of glasses behind the bar tonight and the place went silent and then everyone clapped. I bowed. Inside I was mortified but my manager just handed me the broom and winked
  grandad showed me how to sharpen a chisel this afternoon. Hes 88 and his hands shake till he picks up a tool and then they dont. i watched his hands more than the chisel to be fair
  had my driving test today and the examiner sneezed right as i was doing the parallel park, i jumped, touched the kerb, and still passed!! called my mum from the car park and we both screamed
  I sold my first painting at the market, a small one of the boats, to a man who said it looked like the place he grew up in. He haggled me down by ten but I didnt care at all
  the vet says the old cat has bad kidneys and needs special food that costs more than mine. She looked at the bowl, looked at me, and walked off. i ate dinner standing up next to her, begging her
  Left my phone on the roof of the car and drove to Leeds. Its gone obviously, somewhere on the A64, along with all my photos of the Lisbon trip. I was furious with myself until about lunchtime, then just sad
  Dads moving into the home on Thursday and we were sorting his shed. Forty jars of screws, all labelled. My brother wanted to bin them and I shouted at him, over screws, and then we both had to sit down
  we had our twelve week scan and the little thing was waving, or thats what it looked like. Tom cried before me. The picture is on the fridge next to the pizza menu and i keep going back to look
  Our choir got the wrong key at the wedding and had to stop and start again, in front of two hundred people. The bride laughed so much her veil came off. I've gone hot about it four times since
  a customer threw a wet umbrella on my counter today and told me to sort out my attitude, when all id said was good morning. My hands were shaking afterwards. Deniz made me tea and did an impression of her
  Spent the morning hunting for the cat, shook the biscuits all down the street in my dressing gown, met every neighbour I've been avoiding, and he was asleep in the airing cupboard the entire time
  Our warehouse has a new robot that brings the shelves to you and everybody hates it except old Frank, who has named it Susan and says thank you to it. I caught myself saying thank you too today
  my ex was at the party with his new girlfriend, who is really nice, annoyingly. We talked about sourdough for half an hour. i cried a bit in the taxi and the driver turned the radio up for me
  Today I taught a class of seven year olds how to make paper boats and we raced them in the gutter after the rain. The headmistress came out to complain and ended up blowing on the blue one
  The removal men dropped the piano half a metre and it made this awful chord. My grandmother learned on it. They were so sorry, the young one nearly in tears, that I ended up comforting him and making sandwiches
  I asked for the raise. I had practised in the shower for a week and then I forgot all of it and just said I'd like more money please. She laughed and said she'd look into it. Heart still going
  my mother has started telling everyone at the hairdressers that im a doctor. im a physio. Today a woman in the street showed me her rash. i dont know how to tell mum to stop without her feeling silly
  We lost the final on penalties and I was the one who hit the post. Nobody said anything in the changing room, which was worse. Then Kofi threw a wet sock at me and it was sort of alright
  The allotment got raided by pigeons, not one pea left, after I spent the whole bank holiday putting up string. I stood there with my thermos and called them names I wont repeat to an app
  i met a woman on the train who is 91 and was on her way to her first tattoo. a swallow on the shoulder. We shared my grapes and ive been thinking about what id get ever since
  yesterday i was stuck in the lift with the man from the fourth floor, the one who never says hello. Turns out hes just very shy and breeds canaries. Hes invited me up to see them on Sunday
  I've been learning Portuguese for my in laws and tonight at dinner I proudly said something and the whole table roared. I'd told his grandmother I was a cushion. She pats me now like one
  The boiler gave up on the coldest night of the year and the landlord said Tuesday. So its four of us in the living room in sleeping bags and the baby thinks its the best thing ever
  Handed in my thesis at 4 pm, three years of my life, and the woman at the desk put it on a pile, said thanks love and went back to her crisps. I stood there waiting for confetti
  At the checkout my card was declined, with a queue behind me and ice cream melting. The girl behind me, cant have been more than eighteen, just paid for it and left. I didnt even get her name
  i told my dad im leaving law school to be a baker. There was this long silence and then he asked if that meant free bread. id been rehearsing that talk since August
  Rehearsal ran over, the trumpet player sulked because I'd cut his solo, and then the lights went out in the hall. We played the slow piece in the dark by heart and it was the best we've ever done it
  Sent a very honest message about our client to our client. Instead of to Simone. Spent the afternoon writing an apology, and he replied that he knew he was difficult and his wife agreed with me
  There was a blackbird nest in the hanging basket by my door, so for three weeks Ive been using the back entrance like a burglar. This morning they flew. I actually clapped, in my pyjamas
  We've been trying to have a baby for two years and my best friend told me today, over cake, that she's pregnant by accident. I hugged her and meant it. Then I sat in the car a while feeling so jealous and so mean
  I was supposed to give the toast at Hannah's leaving do and when I stood up my mind went white, nothing there. I said she's great and sat down. People were nice about it but I've been cringing ever since
  A lad at the youth club asked me how you know if someone likes you. I said they remember the small stuff. He thought about it and said, she knows my bus. I nearly melted
  my hairdresser of twenty years is retiring and i didnt expect to mind so much. She did my hair for my wedding and for my divorce party. We both pretended it was the hairspray making our eyes water
  The roofers started at half six with the radio on full blast. I stormed out in my dressing gown ready for war and one of them offered me a samosa his mum made. I'm ashamed how fast I forgave them
  id planned a quiet Sunday, just me and the crossword, and then my son turned up with three friends and a broken surfboard and they ate everything in the house. Even the capers. i loved it, dont tell him
  had a row with my wife about the dishwasher, how to load it, which is really about who does everything around here. she's right, mostly. i slept on my side facing the wall like a child
  The results came and its not cancer, its just a lump that likes being there. I rang my husband and couldnt get the words out so he thought the worst for about ten seconds. Poor man. We're having oysters
  On the building site we found an old tin with marbles and a letter from 1953 from a boy called Walter who wanted to be a pilot. The foreman, hard as nails, read it out and had to stop halfway
  I let my daughter do my make up before a video call and forgot. Eleven people from the finance department saw me with blue eyebrows. Nobody said a thing until the end, when Carl asked for the number of my stylist
  Walking home from the late shift I smelled fresh bread from the back door of the bakery, and the old man there gave me a roll, too hot to hold. I juggled it all the way up Mill Street
  Auntie Farida brought a man to lunch. For me. Without telling me. He sells insurance and he was as embarrassed as I was, so we made a pact over the dessert to both say the other one was boring
  ok so i auditioned for the school musical wanting the lead and i got Tree Number Two. mum says there are no small parts. There are and its called tree number two
  my stepson called me by my first name again in front of his teacher, and thats ok, it is my name, but the week before he'd said my dad. i know i shouldn't count. I do
  There were eleven of us on the coach to Lourdes and the driver took a wrong turn and we ended up at a motorway services with a karaoke bar. Sister Agnes did Dolly Parton. Nobody wanted to leave
  I backed my bosses car into a bollard. He'd lent it to me as a favour. I practised three different stories on the way back and then just told him, and he showed me the other dent, which was his
  The ward was two nurses short again and I ate a banana in the linen cupboard at four and called it lunch. A patients wife brought in a cake for us. I could have kissed her
  you know when you wave at somebody and they were waving at the person behind you? that, but at my own sports day, at the boy i like, with both arms
  The client wanted the logo bigger, then smaller, then the first one back, and paid for none of it. I went out and chopped wood till it was dark. I've got a lot of wood now
  i'm 17 and i've never been kissed and tonight at Lena's party everybody had to say their best kiss, so i made one up, in Croatia, with a guy called Luka. now they want to see a photo
  we scattered Dads ashes off the headland this morning and the wind changed. Hed have laughed his head off. My aunt had some on her hat. We had whisky out of the flask lid and told the caravan story
  My first solo shift on the ambulance phones. Kept my voice steady for a man whose wife was having twins in the hallway. Girl and a boy. Afterwards I had to go and stand by the bins for some air
  It was the maths teacher, Mr Lindqvist, who said Id never amount to much. I did his kitchen last month. He didnt recognise me, and I gave him a fair price, and I thought about it the whole drive home
  Had a massive argument with my sister over grans ring, we're both forty something and we were screaming like at a bus stop after school. She hung up. Then she sent a picture of gran wearing it and we both said sorry
  the hens have stopped laying and my partner has started giving them motivational talks through the fence. i filmed it. Best thing all week, and it was only Tuesday
  i let a trainee do the big table tonight, the Hendersons, who complain about everything. i hovered by the pass biting my lip. They tipped her thirty quid and asked for her next time. Not jealous at all
  A pipe burst over the reading room and we formed a chain, librarians, students, the man who always sleeps by the radiator, passing books along. We saved nearly all the atlases. He was quickest of all
  so I signed up for a pottery class to relax and ive never been so stressed in my life. my bowl collapsed twice, the teacher said hm, and the man next to me made a perfect teapot
  The funeral was for our old postman. Half the village came. Everyone had a story about him and their dog. I carried the flowers and felt sad and at the same time really at home here
  I got told that I talk too much in meetings. It was in writing, with an example. My cheeks burned, and then I rang three people to tell them about it, so maybe there's something in it
  We ran out of petrol on the way to the airport because I was sure that the gauge was just being dramatic. My wife didnt say one word for forty kilometres. We did make the flight. Just
  The heating engineer came, looked at the boiler, sucked his teeth and said who put this in. I did. I put it in. Twelve years ago with my father, and it has a name. I didnt tell him the name
  Our little theatre group had its opening night and the door on the set got stuck, so I had to come in through the fireplace. It was a murder mystery. The audience thought it was a clue
  i nearly cried in the shoe shop because the girl knelt down and measured my feet so kindly. It has been one of those weeks, the kids are ill, my husband is on a rig, and nobody else has knelt down for me
  had to put my horse in another stable as I cant afford the old one since my hours were cut. He looked round for his friend Biscuit the whole evening. I stayed till it was dark and felt like a traitor
  the swimming teacher pushed the float away and i swam!!! at 54! four metres maybe, more like falling forwards with arms, but my wife was filming and you can hear her yelling go on Raj
  Turned out that the noise in my car, which I've been ignoring since Easter by turning up the radio, was a tin of tomatoes rolling around under the seat. I'd already booked the garage and told him about it
  Got dumped by text while I was in the queue for the big slide with my nephew. He said are we going or what, so we went. I screamed louder than anyone. Then I bought us both slush
  I was on the radio! Local, at half past six in the morning, about bees, for four minutes. My mum recorded it off the speaker with her phone and you can hear her kettle all the way through
  my twin brother moved to Canada this morning. we did the handshake we've had since we were six, at the gate, and people looked. The flat is so quiet. He left his awful slippers and ive got them on
  Gave blood for the first time, after chickening out twice, and the nurse let me hold a rubber frog. I fainted, but only afterwards, into the biscuit table. They were very kind and I got extra biscuits
  the kids from 4b wrote me letters for my last day, and one says dear miss you were strict but you smelled nice. im going to frame it. Twenty six years and thats my reference
  It's the neighbour's leaf blower. I know how that sounds. But he blows the leaves onto my side, every Saturday at eight, and today I raked them all back over, by hand, looking straight at him
  I forgot our anniversary. The tenth. Shed made the lasagne and put on the blue dress and I came in talking about the carburettor. I could see her deciding whether to laugh. She didnt, not till much later
  My daughter wanted to know where the sun goes so we did it with an orange and a torch under the blanket. I then lay awake because I realised I'd got the whole thing the wrong way round
  played chess in the park with a man who doesnt speak any language i know. He beat me in nine moves, gave me half his orange, and set up the pieces again. i stayed till my bum was frozen
  the dentist found three holes, THREE, and I told him I floss, and he just looked at me over his mask. Cant feel my chin and i dribbled soup on my good shirt in front of the intern
  There's this man at the recycling centre who tells everyone off. He did me for the wrong sort of cardboard last week. Today I had it all sorted perfectly, and he was off sick. I felt cheated
  my sourdough rose so much overnight that it lifted the lid, climbed out and got into the cutlery drawer. Its on the forks. My girlfriend says its alive and she wants it to pay rent
  The moving van didnt fit under the bridge, so eight of us carried my whole life down Castle Road by hand. A lady came out and held my lamp. She walked with us all the way, with my lamp
  so my phone autocorrected Kind regards to Kind regrets in a mail to the whole parish and im the church secretary. Father Dominic rang me, wheezing with laughter. I want to move to Peru
  The nurse put my newborn on my chest and I said hello, and my wife says that I then introduced myself with my surname. I dont remember that. I remember that his ears were tiny and furry
  i told the man in the phone shop that i only wanted a charger. i now have a new contract, a watch that tells me to stand up, and no charger. My son has forbidden me to go alone
  He's a good lad, my apprentice, but today he wired the whole upstairs back to front and the doorbell turned on the bathroom fan. I took a deep breath and remembered my own first year, when I blacked out a bank
  What did I learn? That you can't carry a christmas tree on a scooter. I got as far as the roundabout. A policeman held it while I got my breath, and then he walked it home with me, very politely
  Oh I was so cross with myself, I'd studied the wrong chapter, the whole of the French Revolution, and they asked about the Russian one. I wrote that there were some similarities. For four pages
  on my break i sit on the loading dock with Big Andy, whos teaching me to whistle with two fingers. Today i did it, and a dog came, a taxi stopped, and somebody on the third floor shouted shut up
  My mother is teaching my husband her dumplings, after eleven years of pretending she doesnt know the amounts. He was flour up to the elbows. She slapped his hand once and then said not bad. Hes been glowing
  the shop next door got broken into so we were all out on the pavement at 7 with the police, in slippers, and Mrs Chowdhury came round with tea. its odd to get to know your street like that
  I felt so proud and so old at the same time when my son beat me at arm wrestling. He's fourteen. I said my wrist was funny. Then I went into the garage and did some press ups. Six
  My manager gave me the Rotterdam account this morning, just like that, in the corridor, and I said great thanks and then went into the stairwell because I've no idea how to run it. I'm pleased and terrified at once
  I drove my aunt to her cataract operation and she was chatting the whole way about how shed see the dust in her house now. On the way back she looked out of the window and didnt say anything, just smiled at the trees
  the whole morning went on a spreadsheet that turned out to be last years version. nobody's fault really except mine. i was annoyed until lunch and then did it again in half the time
  i cook on a fishing boat, six men and one tiny stove, and last night in the swell the whole pot of stew went across the floor. They ate bread and cheese and were decent about it. i felt useless for a while
  Monday is my day for letting Nadia run the stand up. I keep jumping in when there's a pause, because a pause makes me itchy, so I'll bring my knitting and keep my hands and mouth busy
  I've been shouting at my kids more than I want to. This morning it was about shoes, just shoes, and Emil's chin started to wobble. I knelt down and said sorry, and he said its ok papa, you're only hungry
  A guest left a note on the pillow today to say that the room was spotless and thank you Maria. In eleven years of hotels I've had maybe five of those. I put it in my purse next to the photo of my boys
  the bit I liked best was after training when we were all lying on the grass, nobody wanted to go home, and Sam's dad brought a box of oranges like we were little again
  Im learning to drive the tram and today was the first time through the old town with people aboard. Theres a bend by the cathedral where you think it cant possibly fit. My instructor only said breathe, Wojtek
  My mother in law rearranged my kitchen while we were at work. She means well, I know she does. I opened six drawers to find a spoon and then I had to go and stand in the garden
  homesick today. somebody on the bus was eating those sesame biscuits we have at home and the smell went right through me, so i called my cousin and she carried the phone round the market so i could hear it
  the choir tour is off, not enough people signed up, and id already bought the walking shoes for Salzburg. im more disappointed than i let on to the others. i said never mind, next year, and put the shoes back in the box
  I gave my first haircut to a real person today instead of the plastic head. He was called Trevor and he had a double crown and a lot of opinions on buses. My hands were sweating but it came out even
  We sat in the waiting room with my father for three hours and he told me about his first job at the tannery, things Id never heard. How they smelled, how the girls held their noses. I wish Id recorded it
  I overslept because I'd set the alarm for pm. Woke up to eleven missed calls from the shop, where three people were standing outside waiting for the key. I've apologised to everybody twice and bought pastries
  our landlord is selling the house. He came round with flowers to tell us, which was decent, but ive lived here since Pavel was born and there are his pencil marks on the door frame. i keep looking at them
  I retire in nineteen days and everyone asks what I'm going to do. I say travel. Truth is I've not got a clue, I've been getting up at five to drive a milk lorry since I was twenty two
  My grandson taught me how to send a voice message and I've now sent him nine. He says they're a bit long. I told him in my day we wrote letters of six pages, and he said yes nana, I heard that one
  we lost power in the whole village from four till ten so i did homework by candle like in the olden days and then we played cards. my dad cheats. i never knew that, he does it really well
  I feel guilty about the dog. Weve been out so much with the renovation and hes stopped getting up when I come in. I took him to the river tonight for a good hour and he was his old silly self again
  Someone at work has been taking credit for my drawings, and today he stood there explaining my staircase to the client. I asked him a question about the third landing. He couldn't answer it. I did. Quite politely
  I went back to church for the first time since my confirmation, mostly for the singing, and I didnt know when to stand up. An old man next to me just tapped my elbow each time. I may go again
  My daughter's leaving for Australia on Sunday, for a year, and she's packing the way she does everything, all at once on the floor. I'm sewing a name into her jacket as if she was off to camp
  the thing i'm putting off is the letter to the tax office. I've had it on the fridge since february with a magnet shaped like a lobster, and every time I get the milk out I feel my stomach go tight
  a drunk man sang to us on the last bus, old love songs, and at first we all looked at our phones. By the hospital stop half the bus was joining in. ive had the tune in my head since
  My ankle's in plaster for six weeks because I stepped off a kerb looking at a very nice dog. No skiing then. My friends are going without me and I've told them to send pictures and also not to send pictures
  Took the sleeper to Vienna and shared with a woman who sells church organs. She talked in her sleep, in Latin I think. In the morning she gave me her boiled egg and told me to leave my job, just like that
  ive had the same argument with Stefan for a month now, about whether the invoices go out on the first or the fifteenth. Today i gave in. i felt lighter straight away, so i suppose it was never about the invoices
  We were picking apples at my uncle's place, all the cousins, and I saw my dad up on the ladder with his bad hip, happy as anything. I held the ladder the whole afternoon and pretended I was just resting there
  On the way to the interview I stepped in a puddle up to my shin, so I sat there with one dark trouser leg. The lady kept glancing at it. In the end I said it's a puddle, and after that it went much better
  I clean the school in the evenings and somebody had written on the board, dear cleaner, sorry about the glitter. I laughed out loud in the empty room. There was a lot of glitter. Its in my hair still
  my boyfriend met my parents today. He'd learnt by heart what they like and dont like and then he knocked the gravy over grandma's tablecloth, the one from her dowry. She said finally, I never liked it
  When the ice cream machine broke down in front of thirty kids I thought Id have a riot on my hands. I told them it was sleeping. They whispered for ten minutes so as not to wake it, and I mended the fuse
  the judge at the dog show said my Bella had a wonderful head but no discipline. My husband said that runs in the family. im still a bit offended on behalf of both of us
  i'm a bricklayer and my daughter asked me to come in and tell her class about it. i was more scared than on any scaffold. They all wanted to hold the spirit level and one boy asked if walls get lonely
  I wanted to finish the quilt for my niece before she's born and I sewed the last square on upside down. Unpicked it till my eyes hurt. Then I thought no, leave the elephant standing on his head, she'll like him
  Its my first Ramadan away from home. I broke the fast by myself with dates and a tin of soup, and then the guy from across the hall, who isnt even Muslim, knocked with a whole tray of lasagne
  Our goalkeper didnt turn up so they put me in, I'm 58 and I came to bring the water. Let in seven. Saved one, with my face. The lads carried me off and I've got the print of the ball on my cheek
  Ran a bath, forgot the bath. The man downstairs rang the bell with an umbrella up, indoors, to make a point. We mopped his ceiling and he told me that he used to be a stage magician
  Our sons started stammering again since we moved and at the school gate I can see the other kids finishing his words for him. I want to jump in too. The speech lady says count to five, so I stood there counting
  i let Chiara choose the music on the way to the lake and she put on the songs from when we were fifteen. We knew every word. We're both tired mums with sand in the car, but for half an hour we weren't
  i was made redundant on Friday and i still got up at six this morning and put my shirt on. My wife said what are you doing, and i said ironing. ive ironed everything in the house. Tomorrow ill look at ads
  Apparently I snore. The whole hiking group knows it now, as there were fourteen of us in the one room of the hut. In the morning somebody had stuck a little paper crown on my rucksack with king of the bears on it
  I'm a widow since last spring and the evenings are long. I've joined the bridge club on Wednesdays. My partner there is a retired dentist who gets furious when I bid wrong. It's rather nice to be shouted at about something so unimportant
  The bus broke down so teh driver told us to get out and push. He was joking. Six of us were already round the back with our sleeves up, and a bit let down when he told us
  my mum found my report card under the mattress. i wasn't even hiding it, well i was. she didn't shout, she just sat down and asked me which subject i hate most and why, and we talked for ages
  today i stood up for Hamid in the staff meeting when they laughed about his accent. My ears were burning and i said it far too loudly. Afterwards he shook my hand and then we talked about parking
  I'm so fed up with the mould in the bedroom. I wash it off with vinegar every Sunday and by Thursday there it is again, behind the wardrobe, like it pays rent. The agency says to open a window
  I lent my drill to the man opposite, he lent me his ladder, and now his wife has brought over a plate of stuffed vine leaves. I've got to bring the plate back with something on it, and I can't cook
  so the hamster escaped during the night and we found him at lunchtime inside the piano. my brother kept playing the low notes to get him out. he came out of the pedal bit looking totally fine
  it took me five years to go into my late husbands workshop. i went this morning, with my neighbour Gisela and a thermos. We sorted the screws and gave the planer to the school, and i kept his apron
  My supervisor said that my chapter reads like a washing machine manual. I was hurt for about two hours. Then I read a page aloud to my cat and had to admit that he has a point
  Ive got a new route, and it has a hill with a hundred and twelve steps and on top of it lives a lady who orders cat litter. Today she had put a chair out for me and a glass of lemonade
  My sister in law asked over dinner when I'd finally get a real job. I write crosswords, it is a real job. I said nothing and put her in as nine down. Six letters, tactless relative
  a pupil of mine from ten years back stopped me at the tram and said, you told me i could draw. Shes an animator now. i dont even remember saying it. i rode two stops too far, thinking about what else ive said to people
  I told Esme that I love her. It just came out, in the car wash, with the big brushes going round, and she said what? So I had to say it again, louder. And then it went quiet and she said me too
  In the garden centre where I work a boy wanted a plant for his mum that can't die. We found a cactus and he asked it, quite seriously, if it was happy to come along. He paid in coins
  so i came in to work and everybody was standing round Lucas's desk because his little girl was born in the night, and he'd come in anyway just to show the photos, and then fell asleep in the meeting room. we let him sleep
  I had a call with the school about Finn, he's been hiding in the toilets at break again. He says it's too loud outside. They're going to let him help in the library, and I could have hugged that woman through the phone
  We are picking the olives this week, the whole family, from the first light. My arms hurt and my uncle is giving orders from a plastic chair. But the lunch under the trees, with everybody talking at the same time, I would not change it
  My team had a whip round for my birthday and gave me a voucher for a climbing hall. Im afraid of heights. I said oh wow. Now Ive got till June to either tell them or turn into somebody who climbs
  I've been looking after my mother's dog since she went into hospital with her hip and he lies by the door all day. So tonight I rang her and put her on speaker. His ears went up, and then hers did too, in a way
  every time i sit down to practise the piano i hear my old teacher sighing. She had this way of sighing through her nose. Today i played the whole thing through with mistakes in it and then i made myself a cocoa
  My husbands company has offered him a job in Oslo, and hes walking about the house with a face like Christmas. I want to be glad for him. But Ive just got my own practice going here, and I lie there doing sums
  A farmer from the next valley brought in his tractor, and while I was under it he told me that his son doesn't want the farm. He said it to the tractor more than to me. I took my time with the bolts
  On Saturdays I volunteer at the food bank, and today a woman I know from the school run was in the queue. We both froze. Then I asked her about the cake stall and filled her bag, and she squeezed my arm
  my brother has asked me to be his best man and im touched and also in a panic because ive got to give a speech. ive got one good story, and our mother must never hear it
  I was told off by the lifeguard, at my age, for running. I wasnt running, I was walking with purpose, because my grandson had gone up to the high board by himself. He came back down the ladder, thank goodness
  the union meeting went on till ten. Half of them want to strike and half have mortgages, and ive got a foot in each half. i put my hand up in the end. On the way to the car i wasnt sure which of me had done it
  I've moved in with my girlfriend and it turns out that we own five cheese graters between us and not one tin opener. Tonight we opened the beans with a screwdriver and she cut her thumb a little. Plaster with a pirate on it
  Well the wedding dress doesnt fit. Four weeks to go, and the zip stops halfway up. The seamstress, shes about a hundred, said we dont change the bride, we change the dress. Ive decided to believe her
  Its been rainign into the tent for the whole festival and my sleeping bag is a sponge, but last night we stood in the mud, about a thousand people, and sang the chorus without the band. My mates had their arms round me
  i keep thinking about what the football coach said, that i'm quick but i dont look up. he's right, i dont look up in the corridor either. today i tried it and saw that Mia has green eyes
  the man who reads the gas meter has a new hip, a new wife and a boat. i know because im home all day with my broken wrist and i gave him coffee. i didnt realise how much id missed a bit of chat
  After the staff party there was a rumour about me and the intern. There's nothing in it, we shared a taxi and talked about his thesis. I was so angry that I couldn't type properly. Mette said wait till Thursday, they'll have a new one
  The first frost got my dahlias, overnight, all black and soft. I knew that it was coming and Id still sat there watching the quiz show. My neighbour got his covered in time and hes being very tactful about it
  i wanted to be the calm one in the handover today and id even written calm on my wrist. Then Torsten said thats not my job, again, and i heard myself going up an octave. At least i noticed it
  there's a boy in my class who never has lunch, so my mum puts in two sandwiches now and i say that i'm full. today he brought me an orange. we didn't talk about it, we talked about minecraft
  I'm a lorry driver and I sleep in the cab four nights a week. Last night there was a thunderstorm over the plain outside Zaragoza, and I turned off the radio and just watched. I wished that somebody had been there to see it too
  ive asked my father to stop commenting on my weight. i did it in the car, so we didnt have to look at each other. He said nothing until the petrol station, and then he bought us both a Twix and said sorry, pal
  we found out that the wall we wanted to knock through is holding up the house. The builder knocked on it and said, i wouldnt. So it stays, with the big hole in the plaster, and i hung a picture of my aunt over it
  My team lost a client that wed had for years, and I had been the one who kept saying theyre fine, theyre just quiet. They werent just quiet. Ive written down what I missed, its a whole page, and it hurts to look at it
  Sunday lunch was at my place, and I'd cooked for eight, and only three came, what with the snow. We ate in the kitchen with our coats over the chairs, and it turned into one of those talks that you can't plan
  my father rang to ask how to boil an egg. Hes 79, and mum is away with her sister for the first time ever. We did it together on the phone, i boiled one too. He said it was the best egg hed had in years
  I gave a talk at the museum about Roman spoons and eleven people came, one of them by mistake. He'd been looking for the toilets. But he stayed, and he had the best question, about left handed Romans
  we had a supply teacher and he made us write down what we're grateful for and i wrote my nan's roast potatoes. he read it out, no names, and the whole class went mmm. i went round hers after school to tell her
  A parcel for the neighbour has been standing in my hall for two weeks. He doesn't open the door to me, since the thing about the bins. So this morning I put it down, rang and hid behind the hedge. I'm fifty one years old
  i do the accounts for a circus, and no, i cant juggle, everybody asks. Today the elephant man, we still call him that though there havent been elephants since 1998, brought me his reciepts in a top hat. i found two hundred euros for him
  got picked last in pe again. but then it turned out we were doing the quiz version because of rain and i know all the capitals, so who's laughing now, Ethan
  It was market day, so I was up at three loading the cheese. Cold fingers, but the sky was full of stars, and the woman with the flowers next to me had brought her newborn in a crate with a hot water bottle. We all kept looking in
  a seagull took my whole sandwich out of my hand. Not a bite of it, the lot, with the paper. A small boy pointed at me and laughed so much that he got hiccups, and in the end i was laughing as well
  I had to tell my best friend that I can't afford to go to her hen weekend. I'd been putting it off for weeks, making up dental work. She was quiet and then said that she can't afford it either, it was her sister's idea
  Been trying to knit a jumper for my husband since our honeymoon. Its our fourth anniversary on Friday and Ive got a back and one arm. Hes promised to wear it anyway, and to stand sideways in the photos
  In the hospice where I volunteer there's a gentleman who was a tailor. Today he felt the hem of my skirt and shook his head. So I fetched needle and thread, and he did it again properly, with his glasses on the end of his nose
  my cars been making me late, my boss has been making me stay late, and my kids have started calling the babysitter by my name as a joke. Its a good joke. i laughed, and then i went upstairs and felt rotten about it
  I'm 23 and still live at home and today I met my old class in the pub, all of them with flats and boyfriends and opinions on sofas. I said I'm saving up. I'm not, really. I came home and mum had left me a plate in the oven
  There was an eclipse, only a partial one, and the whole street stood outside with one pair of those paper glasses going from hand to hand. The lady from number nine told us shed seen the big one in 1961 from a haystack
  I cut the hedge too short. You can now see straight from our breakfast table into the Petersens' bathroom. We waved. My wife has ordered a blind, and I'm not allowed to touch the other hedge
  i asked my granny for her goulash recipe and she said you take a pot. Then she told me about the pot for half an hour, how her mother carried it over the mountains wrapped in a petticoat. i still have no recipe
  The day began with a wasp in my trowser leg, so I was already dancing at seven. It got better from there. I sold the old mower, I found my reading glasses in the mower bag, and then I had to drive after the man whod bought it
  A woman came into the shop to buy a hat for a funeral and told me all about her aunt, who'd been an awful person, with wonderful hats. We tried on fourteen. She took the red one in the end, because the aunt would have hated it
  so basically i told Noor's secret to Jas by accident, i thought she knew, and now Noor isn't talking to me. i wrote her a proper letter on paper. i feel sick about it, i've been staring at her house from the bus
  They made me captain of the walking football team because Im the only one with a whistle. Were all over seventy. Today there was a real quarrel about offside, and Bernard walked off, quite slowly, it took him a while
  My wife's chemo is over. She rang the bell on the ward and the nurses clapped and I couldn't see a thing for tears. Then she said that she fancied a burger, so we had burgers, in the car, with the windows all steamed up
  i was in the wrong yoga class, the one for advanced people, and i didnt dare to leave. At one point the teacher said just float up into the handstand. i floated to the toilet and stayed there for a bit
  My aunt sent me a parcel with socks, cheese and a very long letter
  i said i'd fix the gate and this time i actually did it
  i get snappy when i havent eaten, my wife carries nuts for me
  Mum is coming on Saturday and there is no clean sheet in the house
  i snapped at a waiter and then i left him a silly big tip | found twenty quid in my winter coat so drinks are on me
  my girlfriend is away for work and the flat feels too big without her
  Grandpa beat me at dominoes and took my last biscuit as a prize
  I planted garlic with the neighbours twins, they were covered in mud
  Someone scratched my car in the hospital car park and left no note
  lost my airpod down a drain while waving at my aunt
  i taught my neighbour how to pay with her phone and she bought me a melon
  My violin pupil brought me a drawing where I have enormous hands
  Our tent neighbours sang till three but they did make us pancakes
  Felt a bit left out when they all went for a drink without me
  I had my first day back after the baby, and Id forgotten my password, my badge, and the name of the man Ive shared an office with for six years. At lunch I looked at videos of her in the toilet and missed her so much
  what happened was that i was reversing the van into the loading bay and my mate shouted stop, and i heard go, and now theres a dent in the shutter shaped like a van. the boss took it ok, he did go a bit purple
  We live above a pizzeria and the owner, Salvatore, has been feuding with the fish shop for as long as I can remember. This evening I saw the two of them on the steps sharing a cigarette. I didn't dare say a word to anybody
  last night i dreamt that i had to take my school exams again, in my nightie, and i woke up furious that i hadnt revised. i am 66. It took me till after breakfast to shake it off
  so my sister has decided to go vegan and dad owns a butcher shop. dinner was interesting. he made her a carrot in the shape of a sausage and she nearly cried, and then he did too
  two of the residents in our home have fallen in love, shes 84 and hes 90. They asked me today whether theyre allowed to push their beds together. i said id have to look it up, and then i went and fetched a colleague and we pushed
  When I opened the violin case this morning the bridge had collapsed, and I've a concert on Friday. The violin maker is on holiday. His wife showed me how to do it over the phone, while he was shouting instructions from the sea
  had a really good cry on Tuesday, over my nans handwriting on a jam jar. Plum 2016. i cant open it and i cant throw it away, so its got its own shelf now, between the rice and the good glasses
  i told my mates that i dont want to drink this month and they were sound about it. Deano even got me a lemonade with an umbrella in it. i was home by eleven and i can remember the whole night, which is new
  theres a patch of wall behind my desk where somebody has written hang in there, Doris. ive no idea who Doris was. But on afternoons like this one, with the quarterly figures, i do talk to her a bit
  I've been restoring an old radio since January, and tonight it crackled and then there was a man reading the shipping forecast. I called my wife down. We stood in the cellar in our socks and listened to all of it, as far as Iceland
  Today I got a new title and no extra money. They put it in the newsletter with a photo where my eyes are shut. My mother has already ordered ten copies, and I havent told her that its only online
  i coach the under nines and we lost 14 nil. One of ours was making a daisy chain in the goal. At the end they ran to me shouting did we win, and their parents looked at me, and i said it was close
  The neighbour's oak came down in the storm and took out my greenhouse. He was out there at six in the morning, in his pyjamas, apologising on behalf of the tree. We counted the rings together, it was older than the church hall
  I get paid to walk other people's dogs, and one of them, Pablo, a big grey thing, only walks if you sing. It was raining and I'd run out of songs by the canal. So I sang him the ingredients on my protein bar
  got my period in white jeans on a school trip to the parliament. my friend Selin gave me her hoodie to tie round me and a security lady took us to the staff toilets and had everything in her desk. absolute legend
  What I learned from listening is that Gunnar in dispatch isn't rude, he's deaf on the left. I've been sitting on his left for two years. I've moved my chair over, and he told me a joke this morning, quite a rude one
  Were doing the loft ourselves, with videos. I put my foot through the ceiling on Saturday, and my wife, who was in bed with a book, just said hello foot. Ive got a big bruise, and theres a hole over her reading lamp
  I want my evenings back. It started with one quick mail after dinner, and now I'm sitting here every night with the laptop on a cushion, and my wife watches our series without me. She's two episodes ahead and won't tell me anything
  someone left a baby hedgehog in a shoebox on the step of our practice with a note saying his name is Kurt. i weighed him, fed him, and then a farmer came in with a calf that had swallowed a glove. So that was my lunch break
  Tonight I'm cooking for a man for the first time since my divorce, and I've already burnt one lot of onions because my hands aren't quite steady. He's allergic to nuts, and I've checked every packet in the house twice
  Im on the parish council for the bins, mainly, and Ive had eleven phone calls since the new calendar came out. One gentleman read me the whole thing aloud in an accusing voice. I agreed with him, to be honest. It makes no sense at all
  We had our rehearsal dinner, and my future mother in law had put me at the far end, next to her ex husband. He turned out to be lovely, and he does magic with napkins. I could feel her watching us and I was quite pleased
  My eyesight's getting worse, and the consultant says that I'll have to give up driving by the summer. I've driven since I was seventeen. So I took the long way back, along the coast, with the window down, and had a proper look at everything
  We sat with the whole class in a circle and everyone had to say one nice thing about the person on their left. Im the teacher, so I thought Id get something polite. Aaron said, you never make me read out loud. I had to look at the ceiling
  Bit of a farce at the registry office. My brother had the rings in his other trousers, and those were at the dry cleaners, so we got married with two key rings. Mine still had the key to his moped on it
  I've lived next door to the Novaks for thirty years, and today they told me that they're moving to the coast. I said how wonderful, and I helped them carry the mirror out. Then I came in and didn't know what to do with my hands
  i had to stand in for the weatherman at our little station. The map was behind me and i kept pointing at France. My sister texted me in the middle of it, and i know, because my phone was in my pocket, on loud
  Its been four weeks since I gave up smoking, and today I stood behind a man at the bus stop just to breathe in. He noticed. He said, how long, and I said four weeks, and he put it out and we waited for the 38 together
  I work in a petrol station and a woman came in at four in the morning in an evening dress to buy milk and a scratch card. She won five pounds and gave it to me. I've been wondering all day where she'd been
  I've got sixty chairs to reupholster for a hotel and the fabric came in the wrong green. I rang the supplier and he said green is green. It is not! I had to walk twice round the block with the dog before I rang him back
  Our baby took her first steps today, at the childminders. Nobody had the heart to tell me straight out, they only said that she might do something this evening. She did, from the sofa to the laundry basket, and I acted surprised
  weve decided to sell the bookshop. i told our Saturday boy first, because hes been with us since he was too short for the till. He asked whether he could have the bell from the door. ill give it to him on the last day
  I queued at the town hall from seven for a resident's permit, number 84, and when they got to 83 the system went down. Everyone groaned togehter. A woman shared out her graeps and an old gentleman told us how it was done with stamps
  I had to spend the afternoon telling people that their train was cancelled, as if I'd done it personally. One man called me a useless cow. A girl with a cello said it must be hard, your job, and I got a bit tearful at that
  My grandfather was a miner, and he never talked about it. Today I took him to the museum theyve made out of his old pit, and he took over the tour. Twenty strangers and a school class walked behind him, and so did the guide
  somebody at the allotments has won the marrow prize nine years in a row, and this year we measured them the night before, Derek and i, with a torch. His was longer. We went home without a word, and its been on my conscience
  I was an extra in a film today, as a dead Viking. I had to lie in a ditch for five hours, and an ant walked over my face, and I didn't move. The director said good work to the man next to me
  My wife and I had our first evening out since the summer, and we talked about the children from the starter to the taxi. In the taxi we promised that we wouldn't. Then the driver asked if we had any, and off we went again
  i have a stutter and i had to ring the pizza place cause the app was down. i practised the order twice. the guy waited, he didn't hurry me or finish it for me. i left him five stars and a paragraph
  Id been saving a bottle of wine from the year that we were married, and my sons friends used it for the spaghetti sauce. Theyd left me a bowl with cling film on. It was the best sauce that Ive ever had, and I was livid
  Our dance school has a new floor, and I was the first one to scratch it, with a chair. I stood on the scratch for the whole of the opening speech. My husband brought me a glass of something and asked if I was ever going to sit down
  My daughter has joined a band and they practise in our garage. They've got one song. I know it by now and so does the postman. Tonight she asked what I honestly thought of it and I said that the middle bit is really good, and it is
  Last night my husband told me hes been off work since Monday, hed been going to the library in his suit because he was ashamed. I held him for a long time. Weve made a list of what we can do without, and the first thing was the suit
  i was ill on the one day of the year when our department goes bowling, and they sent me a video where theyd put my photo on a pin. They knocked me over, very lovingly. i laughed till i had to cough
  Theres a boy who skims stones by our boathouse every evening, for hours, all alone. Im no good with kids. But I went down and showed him how my brother used to do it, low, with the wrist. He got nine. He ran off without saying bye
  My trousers split at the back when I bent down for the chalk, in front of thirty two ten year olds. I taught the rest of the lesson with my back to the map of Europe. At the end a girl gave me her cardigan and said we won't tell
  Someone broke into our clubhouse and took the trophies, the speakers, and the tin with the tea money. The trophies were plastic. But one of them was from 1974, with my dad's name on, and I'm really sad and angry about that one
  When we drove off the ferry my wife realised that shed left her handbag on the sun deck, with the passports. The ferry had already turned round. They put the bag on the evening boat, by itself, and a sailor carried it down to us like a baby
  My hearing aids came, and the first thing I heard was my own coat. I had no idea that coats were so loud. And then there was a bird outside the chemist's, and I stood there holding the door open for nobody
  our daughter has told us that she doesnt want to go to university, she wants to build boats. My husband went out to wash the car. It was clean. When he came back in, he asked her what sort of boats, and got his glasses
  A big delivery came to the florist's today for a lady on Quarry Lane, thirty roses, from herself. She told me so at the door. She's turned sixty and she'd always wanted some, and nobody had ever thought of it. I told her she had taste
  I dont like how I spoke to my mum today. Shed sent me the same article about turmeric for the third time, and I said can you please stop. She wrote okay, with a full stop. Ive been looking at that full stop since lunch
  We tried out the new slide at the playground before it opened, three grown men from the council, in hi vis jackets. It's very fast. Jürgen lost his keys and some of his dignity, and we've signed it off as fit for children
  my husbands been made head of the fire brigade in our village and hes put the siren on the bathroom shelf to mend it. It went off while i was in the shower. Half the men in the street turned up, and i had only the small towel
  i broke up with Jonah today. its what i wanted and i said it kindly, i think. he just nodded and gave me back my jumper, which he'd washed. i didn't expect to be this sad about something that i chose
  The school rang to say that our son had bitten another boy. I was all ready to be strict. Then it turned out that the other boy had asked him to, for science. They've both got a note home and they're very proud of the marks
  At the bakery where I do the accounts they've got a parrot that says next please. Today it said it to the tax inspector. He put down his pen and didn't know whether to go on. The boss's wife gave him an eclair
  i spent the day at court as a juror and i cant say what its about, but i kept watching the young mans mother, who was folding and unfolding her scarf. i came home and was extra patient with my own two
  my aunt has left me her house in the will, and my cousins arent speaking to me. i did her shopping for eleven years. i never asked for it. Today one of them crossed the road when she saw me, and i stood there with my bag of leeks
  On the climb up to the pass I got so out of breath that I told the others to go on. I sat on a rock and ate my raisins. Then a woman with two walking sticks and a poodle overtook me, and I thought right, up you get
  i'm the only girl on the robotics team and today the boys asked me to hold the cable while they fixed the arm. they couldn't. i could. it took four minutes, and then i gave Oscar the cable to hold
  I was furios with the builders this morning, because they'd put the bathroom door in so that it opens against the toilet. You can sit down, or you can shut the door. The foreman tried it out himself and came out looking thoughtful
  My mums been learning English for forty years and today she rang the council herself. Shed written it all down. They put her through to six people, and at the end she said to them, you should be ashamed, in perfect English. We opened the good biscuits
  after two years on the waiting list i got my allotment, its basically a rubbish tip with a bath in it. i dug for three hours and got out nine bricks, a doll and a road sign. can't feel my arms. i love it
  My patient today was a retired ballet dancer, who wanted to get up the stairs again after her stroke. We did four steps. On the fourth one she let go of the rail and made this tiny movement with her hand, and I got goosebumps
  our dog got a medal. Hed found the neighbours tortoise, Hercules, who had been missing for eleven days and had got as far as the roundabout. The neighbours little girl made it out of a jam jar lid. He tried to eat it, but he was moved, i think
  I keep the books for my dad's garage, and today I found out that half the village hasn't paid since the spring. He knows. He says that they're good for it. I was so annoyed with him, and at the same time I thought, this is why they all come
  I told a white lie at my book club that I'd finished the book, and they asked me what I thought of the ending. I said that it was brave. It turned out that there were two endings, and they'd been fighting about which one I meant
  The trouble started when I said I'd bring a salad. In our family that's like saying that you don't care. My cousin brought a suckling pig. My grandmother looked at my salad and then at me, and put a little of it on her plate for love
  Today I gave notice. Ive been a dental nurse for twelve years, and Im going to train as a gardener. Dr Lam said hed known since I put the bonsai in the waiting room. I feel sick and tall, and Ive told everyone except my dad
  i wish the twins would sleep at the same time. just once. this afternoon they did, for nineteen minutes, and i was so surprised that i stood in the hall with a spoon in my hand and didn't use it for anything
  At the airport they took away my mother's homemade jam, three jars of apricot. She argued about whether jam is a liquid. She made the security man taste it. He had to bin it all the same, and he looked as though he was going to cry
  My husband has taken up the bagpipes. He practises in the car, in the car park by the reservoir, and people have started to come. Today there were seven of them, with folding chairs. He wants me to come along and sell tea
  I finally took my late mother's clothes to the charity shop, I'd had them in the boot for a year. I went back in for the green scarf. The lady at the desk had already put it aside for me, she said that people mostly come back for one thing
  weve got a new vicar, and she cycles, and she swears at the potholes. My mother isnt sure about her. But today she came round when the boiler man didnt, rolled up her sleeves and bled all our radiators, and mum has come right round
  The thing about being a twin is that people keep telling you off for not saying hello. Today a man in the bank hugged me and asked how the wedding had been. I said lovely. I wasn't going to spoil it for him
  I was cross with God and the world this morning, because my hip hurt and it was icy and the paper hadnt come. Then the paper boy rang. Hed slipped, and he had a bleeding knee, so we put a plaster on him and I read the paper with him over cocoa
  my friends wanted to go to the haunted house thing and i said im not scared, and then i hit a skeleton. like properly punched him. he was a student called Ben. he was ok about it, he said it happens about twice a week
  i have a long scar on my chin from falling off a donkey in Tunisia, and people think i must be tough. im a librarian. A new boy at the reading hour asked me about it today, and i said pirates, and now ive got to keep that up
  ok so today was mad, first the lift was out, then the client came an hour early, then i spilt tea on the samples, and in the end he ordered double what he'd planned because he felt sorry for me i think
  i do nails and you hear everything. today a lady told me shes leaving her job at the bank after thirty years to run a donkey farm in wales, and i just sat there with the bottle open and the polish went thick
  Drove a taxi till two last night, mostly students, one of them left a whole birthday cake on the back seat. I went back to the street and rang at three houses. The third one was singing already, without the cake
  My daughter in law never thanks me for the babysitting and its starting to bother me. I dont do it for thanks, but still. Today the little one said thank you nana for the sandwich, very clearly, and I thought well, somebody is bringing him up right
  im in the army, catering corps, and ive been peeling for a visit from some general who then only had a yoghurt. eleven kilos of carrots. me and Baz made soup for the whole barracks so at least it got eaten
  The electrician said he'd come between eight and twelve so I took the morning off. He came at ten past four. I had been so angry all day and then he was this shy lad with a plaster on his nose, and I made him toast
  what annoyed me today was the group chat. 140 messages about who brings the crisps to the picnic. i muted it, then i felt bad, then i unmuted it and there were 60 more about the dip. im bringing nothing
  Our church roof needs new lead and Ive been asked to ring round for donations. I hate asking people for money, I get a blotchy neck. The fourth man told me he was an atheist, and he gave more than all the others, on account of the bells
  My boss called me into his office and shut the door, and I'd already packed my desk in my mind. He wanted to know where I'd bought my lamp. I told him, and then I had to go and sit in the toilets till my pulse was normal
  we adoped a greyhound who has never seen stairs. So my husband has been going up and down on all fours, to show him how its done, for three evenings now. Tonight the dog watched him the whole time, yawned, and went to sleep on his coat
  i didnt get into the uni i wanted. i opened the mail in the bus and had to act normal for nine stops. my mum had already put the fizzy stuff in the fridge and we drank it anyway, she said to plan b
  It's hay fever season and I'm a landscape gardener, so you can imagine. I sneezed all the way through a talk with a customer about her birches. She thought that I was weeping. She took my arm and told me about her first husband
  Since the stroke my dad cant find his words, and he gets so angry with himself. This morning he wanted the butter and he called it the yellow quiet. We all knew what he meant. My kids call it that now and today he laughed about it too
  I sat next to my old headteacher at the barber's. He was getting the same cut as when I was eight. I'm forty four and I run a haulage firm, and I still sat up straight and took my feet off the bar
  at work we had to do this personality test with colours and i came out as blue and so did Magda, and our boss is apparently red, who would have thought. she read it out and then shouted at us for laughing
  ive run the same corner shop since 1989, and today a young man came in to pay for a chocolate bar hed nicked when he was nine. With interest, he said. He gave me a fiver. i gave him a chocolate bar and told him that id known
  We wanted to see the northern lights, so we drove for nine hours, and it was cloudy for four nights. On the last one I'd got so grumpy that I stayed in bed. My wife threw a snowball at the window at one o'clock. They were green!
  my teeth hurt from the new braces and all i could have was soup and the canteen had ribs. RIBS. my friends ate them really slowly in front of me, making noises. tommorow its pizza, i might cry
  I spent the afternoon looking for my mothers wedding ring, which had gone down the sink, or so she said. I took the whole trap apart and got soaked. She found it this evening in the freezer, in the pastry. Were having a treasure pie on Sunday
  our street has been dug up for the third time this year. First water, then cables, now water again. i went out with a tray of coffee to ask them why, and they dont know either. Theyve found a Roman drain and now nobodys allowed to do anything
  I'm jelous of my own wife, she's got this knack. She walked into the garage today, put her hand on the bonnet, asked the mechanic about his mother, and got fifty quid off. I'd been arguing with him for a week with printouts
  we took in a family from Kharkiv two years ago, and today they moved into their own flat, three streets away. The little one had drawn our house for us with all seven people in it. i went upstairs to strip the beds and i couldnt, not today
  I'm a surveyor and I spent the whole day in a field with a tripod and about thirty cows. They're terribly nosy. One of them licked the lens and it took me an hour to find out why the hill had moved by four metres
  Today Id like to listen more and fix less. My son comes home with a problem and Ive got a plan before he has put down his bag. Yesterday he said, dad, I only wanted to moan. So tonight Im going to sit on my hands and say mm
  The school play was cancelled because half of the shepherds had a tummy bug. My daughter was a sheep and had been practising her one line for weeks. So she did it for us after supper, on the rug, and we gave her a standing ovation for baa
  i play online with this guy from finland, for like four years now, and today we talked with cameras on for the first time. he's a dad! he's 40! his kid waved at me. he still can't aim though
  When we cleared out the office for the move, I found a birthday card for me that everybody had signed and nobody had ever handed over. From 2017. It was a nice one too. I've put it up on my new desk and told them thanks, a bit late
  Our hen party was in a castle, and the bride lost her phone in the moat. A man came with a magnet on a rope and pulled up two bikes, a safe and a trolley. The safe was empty, sadly. Shes been offline for three days and has never looked better
  I'm a postwoman and there's a new dog at number 31. He doesn't bite, he leans. He put his entire weight on my legs, and I couldn't get away, and I was twenty minutes late for the close. I may have scratched his ears for nineteen of them
  my dad drives me to training at 5 every morning and then he sleeps in the car. today it was minus six. i came out and he had his hat pulled down and the coach's blanket over him, and i thought, i really need to win something
  im a beginer at meditation and i sat down on the cushion for my ten minutes. After one minute id thought about the gutters, my sister, a sandwich and whether penguins have knees. They do, i looked it up, and then the ten minutes were over
  Friday I've got to sack the caterer, who's also my godfather. The last three buffets were grey. I'm going to drive round to his place, eat whatever he puts in front of me, and tell him before the coffee, or I'll never do it
  weve started a repair café in the parish hall, and on the first evening a man brought in a toaster from his student days. Five of us bent over it for two hours. We got it going, the fuse went, and we all ate cold bread in the dark, very pleased
  I went to see my old house. There was a trampoline where we used to have the rhubarb, and the door was blue. A woman came out and asked me if I was lost. I said no, just looking, and she showed me the height marks that they'd never painted over
  My mothers carer, Blessing, has got her first holiday in two years, so Im doing the week myself. Its only Tuesday. Ive learnt how mum likes her egg, that she swears in the shower, and that I havent been paying Blessing nearly enough
  At the end of my shift in the toll booth my face hurts from saying good evening. Tonight a car full of old ladies paid for the ten cars behind them, they'd had a win at the races. I got to tell ten drivers. Each one of them looked for the trick
  i got a tattoo of my nans handwriting and the guy spelt it right but i'd copied it wrong. so it says love form nan. i showed her and she laughed so hard that she had to take out her teeth
  ive been asked to write a reference for a colleague i cant stand, and whos very good at his job. ive been at it for an hour. So far i have punctual. ill try to be fair, and ill admit i also want him to get it and go
  Our son in law is a pilot, and today he flew us, without our knowing, to Palma. He made an announcement about row 14 and the best potato salad in the world. My husband went bright red. I stood up and took a bow, with the seatbelt sign on
  The first thing I thought of this morning was the bill from the roofer, and the second was that Id dreamt of my grandmother, standing on that roof and telling him how to do it. Shed have got a better price, thats for sure
  I've finally told the team that I can't do the rota any more on top of everything else. There was a silence, and then Jess, who never says anything, said that she'd been hoping to do it for years. She's already made it better, with colours
  i work in a kennel and the oldest one, Brenda, fourteen, no teeth, got picked today by a retired bus driver. he said he'd got no teeth either. we all stood at the gate waving like idiots and then i had to hose out her empty pen
  The orchestras gone on strike, and Im the one who sells the programmes, so Im standing about in the foyer in my waistcoat with four hundred Mahlers. The oboist brought me out a soup. I dont really know which side Im on, I just like the soup
  My neighbour is learning to juggle on his balcony, and I live right below. So far I've had two oranges and a beanbag. I put them all back on his doormat with marks out of ten. Today I found a lemon cake there, with a note, please don't drop
  Our baby monitor picks up the neighbours' one. So last night we heard a man singing in Welsh for half an hour, very softly, and our daughter fell asleep to it. I don't know whether to tell him. We've turned it up again tonight
  Had to bring in the hay before the storm, and the only people at home were my grandmother and two guests from Stuttgart in white shoes. They were marvellous. We got the last load under the roof as the first drops fell, and the shoes are in the bin
  after thirty years my husband has told me that he doesnt like my fish pie. Thirty years! He said that he didnt want to hurt me back then, and after that it was too late. im outraged, and i also dont much like making it
  I've got my first classroom of adults, evening class, reading and writing. There's a big man called Vince, a scaffolder, who wrote his wife a birthday card today. It took him fifty minutes. He asked me for an envelope and he put it inside his shirt
  On the way to the christening the baby was sick on my suit, on my wifes dress, and on the priest, who had only wanted to say hello. We all smelled the same, so it didnt matter. She slept through the water, the singing and two speeches
  The kids and I are collecting words that dad says when he's parking. We've got a list on the fridge, in code. Today he had to get into a tiny space at the hospital, where I was having my check up, and we got four new ones
  i finally went to the open mic and read out my poem about my street. my paper was wet from my hand. there were nine people and a dog. the barman said he lives on that street, and that he'd never noticed the thing with the lamps
  My kids will need something the second I sit down, they always do
  I took my driving lesson in the snow and stalled at the roundabout four times with a bus behind me. My instructor just ate his sandwich and said take your time. He has nerves of steel, that man
  my boyfriend and me had a stupid fight about whose turn it was to scrape the car and then we both went out in pyjamas and did it together, so that was kind of nice in the end
  Our baby said "no" as his first word, he takes after my mother
  i havent been to mass for years but the bells made me feel something
  We had a fire drill in the snow and I was the one with no coat, standing next to the CEO, who lent me his scarf. I still have it. Do I wash it or just give it back?
  Snowed in, loving it | I envy the postwoman, she's outside and knows everybody
  My husband retired in december and now he reorganises my kitchen. The spices are in alphabetical order. I love the man but he needs a hobby before I find him one that involves leaving the house
  More about hobbies please, I'm retired and you keep asking about my boss
  I'm seventy eight and my granddaughter put this on my telephone. I type with one finger so forgive me. Today I went to the library and took out three crime novels and a book on bees
  Printer. Dont ask. | lift is out again and I live on the seventh floor with a pram
  My own health check keeps losing to everyone else's appointments
  The roads were so icy that the school bus didn't come, so I had both boys in the workshop with me. They sanded a whole door. Crooked, but it's going to hang in our hall forever
  my team lost 5-0 i dont want to talk about it
  The referee sent my son off and I shouted something about his eyesight. In front of all the parents. I've apologised to him at the sausage stand and he said his eyes really are bad
  I've worked in this factory 31 years and today they gave me a mug
  how can i stop eating biscuits at nite, i hide them and then i find them
  I will clean the fish tank, poor things can't see out any more
  My son came out to us at dinner on friday. I said the right thing I think, but I've been awake wondering if my face said it too. He seemed lighter on saturday and asked for pancakes
  I finally opened the tax letter that was lying on the fridge since November and it was a refund. 212 euros. I had been scared of my own money for two months
  The choir is doing Fauré at easter and I can't reach the high A any more, so I moved to the altos. Nobody minded, only me, I sulked all the way home on the tram
  The parents complained about the maths test and the head backed me up
  Somebody backed into my parked car and left a note with a smiley and no phone number. I was so furious I rang three people to tell them. The smiley is what I can't get over
  The man who owns the kiosk shut it for good, I'll miss our little chats
  It's dark when I go and dark when I come home, it drags me down every january
  im a bit down, nothing dramatic, just winter and no plans
  My colleague keeps microwaving fish and I've never said a word in three years. Today I wrote a friendly note, threw it away, wrote another, threw that away too. So I need courage, about fish
  I'm seventy and I have a crush on a man from the bridge club
  My cousin is standing for the council and wants me to hand out leaflets
  i work in a care home and one of the ladies thought i was her daughter today, i just went along with it and we talked about a holiday in Brighton i never went on
  my pasport runs out in march and there are no appointments until april
  Our old labrador can't jump in the car any more, so I built him a ramp
  We adopted an old greyhound from the shelter and she's scared of the stairs, so my husband, who has a bad back, carries her up every night like a bride. I fall in love with him again each time
  The train stood in a field for an hour and nobody told us anything
  The boss wants us back in the office four days and I've just bought a desk
  I'm a prison chaplain so people tell me heavy things all day, and in the evening I build model trains because they only go round in a circle. Tonight I finished the little station with its clock
  I'm writing my will with a notary, not because anything's wrong, but we've got the house and three stepchildren. It took two hours, and afterwards we were so hungry that we shared a whole duck
  I have been thinking of going back to Poland. My friends there have gardens now. But my daughter speaks english in her sleep, so I think we have already decided and I only didn't notice
  i got a warning for being late and its so unfair because of the trains
  I'm doing an apprenticeship as an electrician, and today I was allowed to wire a whole kitchen alone. The boss checked everything twice and then only said 'hm'. From him that's like a medal
  The heating went off on tuesday and the repair man can only come thursday, so all five of us plus the dog are sleeping in the living room and honestly the kids think its the best week ever
  I do the accounts for our temple and there was a difference of three rupees. I looked for it until two in the morning. My wife put three rupees on the table and told me to go to bed
  We lost the derby in the last minute and my father and I didn't speak the whole way home, just shared a bag of sunflower seeds. He is seventy and still takes it worse than me
  i lent my brother 600 and he bought a television
  I volunteered for the night shelter on saturday, minus twelve outside. We made ninety sandwiches. A man called Rory corrected my chess opening while I was pouring the tea, and he was right as well
  I keep comparing myself to my brother who has a house and two kids and a boat. I have a rented room and a good bicycle. Most days I prefer the bicycle, today not so much
  Hot flushes in a snowstorm, I stood on the balcony in my vest | Had to fire a friend, he took it better than I did
  My mother has started to forget names. Yesterday she called me by the cats name and we both laughed, then I sat in the car outside for a while before I drove home. We see the specialist on the 9th
  Spent the whole sunday trying to fix the wifi for my parents. It was unplugged. Mum had needed the socket for the nativity lights, which are still up and will be until march, I'm told
  the pipe under the sink burst while i was in a video call with the whole region and i had to choose between my dignity and the floor. i chose the floor. they could all see me with a mop
  I took the kids sledging and went down once myself, at fifty two, on a tea tray. My tailbone will remember it till easter but you should have heard my daughter scream with laughter
  i have the flu, everything hurts, even my hair
  ive been single for 4 years and my friends set me up with an accountant named Joop. He brought a coupon for the restaurant. We had a good laugh actually, and I'd see him again, coupon or not
  I want to be able to run for the bus without dying by the postbox
  I put fresh sand on the icy steps for the whole building
  Our priest asked if someone would take over the food bank on thursdays and my hand went up before my head had a say. Now I need to find out how to store two hundred tins
  There's a man at my gym who counts out loud and I'd been annoyed for weeks. Today he told me he's relearning numbers after a stroke. I felt so small, and then we counted together
  It came up when my brother rang, and I handled it badly
  I teach year 4 and after a wet playtime they're like popcorn. I raised my voice, which I hate, and then little Amara patted my arm and told me to take three dragon breaths
  had a panic on the motorway in the sleet, heart racing and hands all sweaty, so I pulled into the services, had a tea and rang my brother till it passed. The GP says it's common and gave me breathing exercises
  my hours where cut to twenty a week after christmas, so I sat down and worked out what we can live without. Meat on weekdays, the second phone. My son offered me his pocket money and I had to look away
  My girlfriend earns twice what I do and pays when we go out. I say I don't mind and mostly I don't, but when the waiter gives me the bill and I pass it on I go red
  theyve put my morgage up and ive stopped buying the nice butter
  Last time I bought all the gear first and then never went
  Playing in the pub quiz with my old school friends, we came second because I was sure that the capital of Australia was Sydney. They'll never let me forget it, there is already a group chat named after it
  Sunday school had 22 kids and one pair of scissors
  Had a scan for the lump on my neck and it's only a cyst. I hadn't told anyone except my sister. Afterwards we went for cake in the hospital café and I ate hers as well
  Flew Dubai to Manchester, smiled at 380 people, now my face hurts
  People come to me when their computer does something strange
  It went better than I thought, he even thanked me for being honest
  The landlord is putting the rent up by ninety a month from march. I went through all our subscriptions with a pencil last night and we pay for four sorts of television. Who even watches that much
  i do deliverys on a bike and the wind today was so strong i was pedalling downhill. One lady gave me hot tea in the doorway, and another gave me one star because her soup was lukewarm
  I'd like to talk about whether we should get a second cat
  My sister's been in hospital with her gallbladder, so I've got her three boys as well as my two. Last night I counted heads at dinner and there were six. One was from next door, he likes my meatballs
  I was diagnosed with ADHD at 47 and suddenly my whole life makes sense
  im new on the ward and dont know where anything is, even the toilets
  Today would be well spent if I got the christmas tree out of the living room
  I'm fasting this month to make up the days I missed and the office had a birthday with baklava, of all things. My colleague wrapped up two pieces for me for the evening. I was really touched
  My pupils, I hope, though they'd not admit it
  Three flights cancelled because of ice and I ended up sharing a taxi to Oslo with a cellist and her cello. We talked about our fathers the whole way. Best delay I ever had
  I had a dream about my old school and it put me in a good mood
  I was to give blood today but my iron was too low, so they sent me home with a biscuit. I felt like I'd failed an exam in blood. Going to eat lentils and try it again in march
  There's one customer who comes in daily and tries on the same green hat. Today I gave her twenty percent off, which I'm not allowed to. She wore it out the door and I was happy till closing
  I shared a taxi with my neighbour and we found out we both come from Tbilisi | Skint till the 28th
  I said I'd go running but it was minus nine and the pavement looked like a skating rink, so I went up and down the stairs in our block for twenty minutes. Mrs Novak thought I was locked out
  our dog has an operation on his paw this morning and I feel sick for him
  I applied for the flat with the balcony and there were sixty people on the stairs. I had a folder with everything in it, even a photo of me with a plant. We'll hear by wednesday
  im 8 months along and cant see my feet, and everyone on the tram has an opinion. One lady told me it's a girl because of my nose. What does that even mean. I wanted a pickle and a nap
  I've been vegan for two weeks because of my girlfriend and I dreamt about ham. Not a nightmare, a very tender dream. I told her and she laughed so much she had to sit down
  Our startup has money until june, which everybody knows and nobody mentions. I spent the day making slides with arrows that go up. My cofounder brought doughnuts, which is how I know he is worried too
  im 14 and my best friend has started sitting with other girls at lunch. shes not mean or anything its just weird. I sat with Josie from drama club and that was alright actually
  i have a new manager who wants everything in bullet points. Even my holiday request. I wrote bullet one: sun, bullet two: sea, and she actually laughed and signed it, so perhaps she's alright
  Kept it, but only because my wife reminded me twice | I'd never talk to my friends the way I talk to my thighs
  We had the in-laws over for sunday lunch and my father in law started on immigration again, so I took the plates out and stayed in the kitchen much longer than the plates needed
  We had to let two people go at the plant and I was the one who had to tell them. One of them comforted me, can you believe it. I've written them both the best references I can
  the bank said no to the loan for the second tractor. My father says we managed with one for forty years. He is right but he also had four brothers to help him and I have a podcast
  I can back a trailer into anything, my husband can't even look
  its good enough when my mother in law cant find any dust
  My knees won't let me kneel in church anymore so I sit and feel like I'm cheating. Father Miguel said God has seen worse. I lit two candles, one for my sister and one for the knees
  i worry that my pension wont be enough, but my house is paid off
  Ive been learning Portuguese for my son in laws family and today his mother understood a whole sentence of mine. It was about potatoes but still, I was floating the whole afternoon
  We sat with the budget until midnight and there's just no way to have both the new roof and the trip to see my sister in Toronto. The roof won. I rang her and she was sweet about it
  People misunderstand my jokes, I look very serious they say
  I was scared on the plane, the lady next to me held my hand over the Alps
  I told my brother in law that he can't park on our grass and he's stopped coming to the sunday lunches. My wife says it's my fault. The grass looks terrible, by the way, I had a point
  I tried the thing you said with the phone in another room, and I lasted till nine. Then I went to check if it was still there. It was. It had four messages, all from the pharmacy
  Im in the middle of a big move and everything I own is in banana boxes. Found my old diaries and read them on the floor for two hours instead of packing. I was so dramatic at sixteen
  The film was three hours and my bladder is sixty six years old. I missed the bit where they explain who the brother is, so the ending made no sense to me. My friend explained it over dumplings
  At the table my brother voted one way and my sister the other, and they haven't shared a car since. I hosted anyway, with place cards, and talked about the gravy for two hours
  I was asked to be godmother for Tobias and I don't even know if I believe. I told them honestly, and they said that they want me for the questions and not for the answers
  He put a note in my lunchbox, after nineteen years of marriage!
  my dad thinks the climate thing is made up and I nearly threw a potato
  I want to give my full attention to the tax return, God help me
  Our baby has colic and screams from six until nine every evening. We take turns, one walks and one eats. My mother in law came with a stew and just took him, and I slept on the rug
  I had a row with my son about gaming. He said that I'm on my phone just as much, so we both looked up our screen time. I had more. He was very decent about it, only a little smug
  I've got my nan's old sewing machine running again after watching a man in Ohio fix the same one on youtube. First thing I made was a very ugly cushion. It's on the good chair now
  My shift was swapped without asking, so I missed my daughter's concert. She played it again for me in the kitchen, with the wrong notes in the same places she said. I still wrote to the manager
  My husband spends too much on his motorbike and I don't know how to say it
  Had to get up at four for the market and it was so cold the lettuces froze on the table. Sold almost only soup vegetables. An old customer brought me a hot water bottle in a knitted cover
  I promised to stop buying wool. Then the shop on the corner had a closing sale, and what was I supposed to do, let it go to strangers? Eleven balls of grey merino, a cardigan for Hamid I suppose
  I've put up a shelf and it's straight, come and see it | I helped a drunk student find his shoe, very patient of me
  i had to phone the school because they mixed up my boy with another Mohammed again. They were sorry, and they'd be sorry last time as well. I stayed polite, though it cost me something
  The way they treat the seasonal workers made me furious
  im between jobs and the days are very long, I polish things
  For example yesterday I cleaned the whole kitchen and nobody even noticed
  Helped a tourist find the cathedral, he was standing right in front of it
  ive got a spot on my nose and picture day is tomorow, typical
  I sell phone contracts and the target for january is a joke. Had one nice customer, an old gentleman who only wanted to know how to make the letters bigger. No sale, but best chat of the week
  I handed over the rota and then redid it at home in secret
  My mother is coming to stay for five weeks, so I've hidden the good pans, my cigarettes and a letter from the bank. I love her dearly and I've already planned three long walks alone
  Bought a flat pack wardrobe, me and my fiancé are still engaged, just about
  I'm a grandmother since saturday, 3400 grams and a lot of black hair
  I've noticed that I check my work mails while brushing my teeth, so the first thing I taste in the morning is stress and mint. I'd like to change that. Only mint would be enough for me
  I wanted to practise guitar for ten minutes and my neighbour knocked. I thought he'd complain, but he plays the bass. We're going to try some Creedence on friday, God help the third floor
  Our village hall is putting on a panto and I am the back half of the cow, for the third year running. This year I asked to be the front half. There's a vote on thursday
  I feel like I've wasted the whole weekend and I'm not even rested
  Grandad's shed needed clearing, so my cousins and I spent saturday there sorting screws into jam jars. He had labelled everything, even a tin that said 'string too short to use'. I kept that one
  He works nights and I work days so we're married to post-its
  Forgot it was our anniversary. Eleven years. She'd forgotten too, we found out at nine in the evening when her mother rang to congratulate us. Had toast and the good wine in our dressing gowns
  the meeting at 4, nobody would notice | the birthday cake, shop bought will do
  I've shared a flat with my gran since college, officially I look after her, but she wakes me for work, darns my jumpers and tells my dates exactly what she thinks of their shoes
  Traffic was awful and I could feel myself getting wound up, so I did what my old driving partner did and gave every rude driver a silly name. Worked a treat
  I looked at old holiday pictures and thought what nice legs I had
  I'm angry at my body, it used to do whatever I asked
  Since my divorce I've been doing the cooking myself, at fifty eight, and I had no idea how much there's to know about an onion. My daughter sends me videos. Last night I made a curry that was nearly yellow.
  Good mood, no reason | Everything takes forever today
  The students are lovely, the timetable isnt, I have gaps everywhere
  I wish my partner would notice when the bin is full | I want to go home, Lisbon | I envy people who sleep
  Fine, stop worrying about me | A walk would do it | I'd leave my phone in the locker and see what happens
  i lose steam around week 3, when the app stops giving me badges
  Lunch was a salad, dinner was what the salad made me want | Ive promised my kids that I'll be a non smoker by easter
  I'm worried that the snow will stop my sister from getting here
  Mother says I've got my father's temper, father says I've got hers | write the eulogy for uncle Frank
  If the rain holds off I'll cut the hedge, otherwise its the cupboard under the stairs
  Got my hair cut, feel human again | Grand, thanks be to God | so so, havent really done much for it this week
  She wants to stay friends. I want to throw my phone in a lake | Pay rise. I'm scared to ask
  my back. hurts when i sit, hurts when i stand | Nobody really, I did it myself | Did I lock the door
  you are getting fat and everyone can see it | Why he did it. He wont say
  my neighbour, she feeds the cat when im on nights | I wouldnt even think that about anyone else
  no nobody's in danger, I'm just upset with him | i said no. its just back pain
  no no, she's lovely. she feeds my cat | no she is lovely she feeds my cat | sorry that came out wrong, he hit a boy at school, it's sorted
  she would, and me too | I like to move and I dont care who watches | pack the bags tonight
  no haha, I meant she would be happy | no. it's just back pain | no danger
  no danger here, he is a good man | no, he is my brother in law and he fixes my car
  I am not in danger, I am in a bad mood | no he just teases me | he would too
  the big questions are too big for a monday | some questions need a walk first
  I passed! first try! | I passed | passed!! | we all passed | my daughter passed her exam | he passed his theory test
  she passed with a B | my son passed his driving test yesterday | passed the interview, they want me back
  my brother passed his finals, we are so proud | I passed everything but maths | my team passed the audit
  my plants died while I was away | my basil died again | my orchid died | my cousin passed his judo exam | the kettle died this morning
  nobody tells me anything | nobody told me about the change | the hospital tells us nothing until noon
  Did he get my email | Did she see my note | I would do it myself if I had the tools
`);
