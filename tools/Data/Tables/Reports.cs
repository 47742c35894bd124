/*
 * Turns a fixed list of stories into the rows that a save starts with. `Rows` walks the list `all`
 * in order and gives each story its number from its place there, while the rest of a row comes
 * from the story's own record or starts at a constant. No number is written down beside a story,
 * so the order of the list is itself data. The rows hold keys to the texts and not the texts, so a
 * story also needs its name and content under those keys.
 */
namespace Mewbay.Data;

/// <summary>Little stories of what happened in the resort. Each is counted by its place, so new ones go to the end, here and in the game's
/// `Report`.</summary>
public static class Reports
{
    /// <summary>Grade is the colour of the card, Honor what reading it is worth. Most happen once; the others are told when they have happened often
    /// enough.</summary>
    sealed record Report(string Name, int Grade, int Honor, int Times = 1);

    /// <summary>
    /// The place in this list becomes the row's index, so taking out, inserting or swapping an
    /// entry renumbers what follows: without `Ice_Cubes` at place 5, `Mei_Arrives` would move from
    /// 1006 to 1005 and take over its number. The numbers at the line ends mark every tenth place,
    /// counted from 0, and help to check this. A name goes into two text keys, so renaming an entry
    /// changes both. Where the fourth value is left out, `Times` is 1; `Strike` sets it to 0
    /// explicitly. An Honor of 0 is allowed, as for `Farewell`.
    /// </summary>
    static readonly Report[] all =
    [
        new("Opening_Day", 0, 1), // 0
        new("Warm_Towels", 0, 1),
        new("First_Nap", 0, 1),
        new("Pillow_Talk", 1, 1, 30),
        new("Thirty_Days", 3, 4),
        new("Ice_Cubes", 1, 1),
        new("Mei_Arrives", 0, 1),
        new("Deep_Sleep", 1, 1, 10),
        new("Stormy_Exit", 0, 0),
        new("Seaweed", 1, 1),
        new("First_Curls", 0, 1, 10), // 10
        new("Full_Guest_Book", 2, 2),
        new("Waffles_Tip", 1, 1),
        new("Second_Thoughts", 0, 0),
        new("Ten_Friends", 2, 2),
        new("Mei_And_The_Bone", 1, 1),
        new("New_Head", 0, 1),
        new("Third_Chair", 1, 1),
        new("Twenty_Skills", 2, 2),
        new("Luna_Arrives", 0, 1),
        new("Ten_Curls", 1, 1), // 20
        new("Terzetto", 2, 1),
        new("Crop_Circle", 2, 1),
        new("Two_Desks", 1, 1),
        new("Cushion_Band", 2, 2),
        new("Ballroom", 1, 1),
        new("Wig_From_The_Sea", 1, 1),
        new("Twins", 2, 2),
        new("Fringe_Benefits", 0, 1),
        new("New_For_Old", 0, 1),
        new("Imperial_Visit", 3, 1), // 30
        new("Cold_Feet", 1, 1),
        new("Ailys_Secret", 2, 1),
        new("Summit", 1, 1),
        new("Fishbone_Case", 2, 1),
        new("Farewell", 0, 0),
        new("Salon_Opens", 2, 2),
        new("Mind_Your_Step", 0, 0),
        new("Five_Taps", 1, 1),
        new("Two_Million", 3, 4),
        new("Candlelight", 2, 1), // 40
        new("Pay_Day", 0, 1),
        new("Busy_Hands", 1, 1),
        new("Marketing", 1, 1, 50),
        new("Practice", 1, 1, 10),
        new("Strike", 1, 1, 0),
        new("First_Wig", 0, 1),
        new("Night_Porter", 2, 1),
        new("Two_Chiefs", 2, 2),
        new("Double_Apples", 0, 1),
        new("Night_Thief", 3, 1), // 50
        new("Hundred_Songs", 3, 2, 100),
        new("Off_Key", 1, 1),
        new("Giraffe_Gone", 2, 1),
        new("Hotdog_Gone", 2, 1),
        new("Bear_At_The_Door", 2, 1),
        new("Bear_Hug", 3, 2),
        new("Scissor_School", 0, 1),
        new("Scissor_School_2", 1, 1, 3),
        new("Scissor_School_3", 2, 1, 5),
        new("Golden_Apple", 1, 1), // 60
        new("Colour_Lesson", 0, 1),
        new("Colour_Lesson_2", 1, 1, 3),
        new("Colour_Lesson_3", 2, 1, 5),
        new("Waterpark_Opens", 3, 4),
        new("Ducks_Captain", 1, 1),
        new("Noon_Shine", 2, 1),
        new("Night_Dive", 2, 1),
        new("Sand_Bath", 1, 1),
        new("Long_Shower", 1, 1),
        new("No_Picnics", 0, 1), // 70
        new("Tan_Lines", 1, 1),
        new("Mango_Dives", 1, 1),
        new("Full_Kit", 2, 1),
        new("Postcard", 0, 1),
        new("Lost_Mitten", 0, 1),
        new("Lighthouse", 1, 1),
        new("Dice_Four", 1, 1),
        new("Dice_Eleven", 1, 1),
        new("Dice_Sixteen", 2, 1),
        new("Dice_Twenty", 3, 2), // 80
        new("Toy_Table", 1, 1),
        new("Recipe", 0, 1),
        new("Red_Nose", 2, 1),
        new("Waterfall", 2, 1),
        new("Snowball", 2, 1),
        new("Umbrella", 0, 1),
        new("Two_Styles", 2, 1),
        new("Train_Home", 1, 1),
        new("Gardener", 1, 1),
        new("Window_Box", 0, 1), // 90
        new("Albatross_Lost", 2, 1),
        new("Gallery", 2, 2),
        new("Kite", 0, 1),
        new("Fashion_Show", 3, 3),
        new("Five_Hundred_Wigs", 3, 4, 500),
        new("Moon_And_Pearl", 3, 2),
        new("Comet", 3, 2),
        new("Wig_Maker", 2, 2, 100),
        new("Palm_Cushion", 1, 1),
        new("Old_Photograph", 1, 1), // 100
        new("Bad_Day", 0, 0),
        new("Palm_Shaken", 1, 1),
        new("Palm_Treasures", 3, 4),
        new("Crow_Deal", 1, 1),
        new("Birthday", 2, 1),
        new("Album_Beach", 1, 1),
        new("Album_Storm", 1, 1),
        new("Album_Founders", 2, 1),
        new("Last_Picture", 3, 2),
        new("Dock_Opens", 3, 4), // 110
        new("Fine_Shop", 2, 2),
        new("Old_Acquaintance", 3, 2),
        new("Airmail", 2, 1, 3),
        new("Boats_In", 2, 2),
        new("Second_Birthday", 3, 2),
    ];

    /// <summary>
    /// Built anew each time it is enumerated, so a caller gets fresh rows and can't change the list
    /// through them. `Select` hands over the place `p` along with the story: `Pillow_Talk` at place
    /// 3 becomes index 1003 with `Max_Num` 30, grade 1, Honor 1 and the keys
    /// `Report_Pillow_Talk_Name` and `Report_Pillow_Talk_Content`. The count and both marks for
    /// what was got start at 0, the same for each story. `Day` starts as the plain word "date",
    /// which is text and no real date.
    /// </summary>
    public static IEnumerable<Row> Rows =>
        all.Select(
            (r, p) =>
                new Row("Report_")
                {
                    { "index", 1000 + p },
                    { "Check_num", 0 },
                    { "Max_Num", r.Times },
                    { "Get", 0 },
                    { "grade", r.Grade },
                    { "Honor", r.Honor },
                    { "Honor_Get", 0 },
                    { "Name", $"Report_{r.Name}_Name" },
                    { "Content", $"Report_{r.Name}_Content" },
                    { "Day", "date" },
                }
        );
}
