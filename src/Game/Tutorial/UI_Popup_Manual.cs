using System.Numerics;
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>Questions about the resort, and what Pang has to say to them. The chapters and their conversations are texts and nothing else:
/// "Manual_3_0_0" is the first question of chapter 3, "Manual_3_0_1" the first answer.</summary>
[Popup("UI-Popup_Manual")]
public sealed class UI_Popup_Manual : Popup
{
    const float Wide = 860,
        High = 1120,
        Slide = .3f;

    /// <summary>By the chapters' numbers.</summary>
    static readonly string[] icons = ["bell", "paw", "hand", "staff", "sleep", "facility", "salon", "waterpark", "fish", "quest", "shop", "cake"];

    readonly Label title = Line(Type.Title, " ");
    readonly Node body = new() { Size = new(Wide, High), Clips = true };
    readonly Sprite Manual_Pang = new("", 150) { Loose = true, Anchor = default, Position = new(74, 20) };
    readonly SoapButton back;

    /// <summary>What lies on top of the chapters, and from where it came.</summary>
    readonly Stack<(Node Page, Vector2 From)> pages = [];
    int manualId;

    public UI_Popup_Manual() => back = Button("Manual_Back", Back_Help, Tone.Quiet, 260);

    static Json_TextData_Manual Texts => Json_TextData_Manual.instance;

    /// <summary>The keys that begin so, from 0 on, as long as there is a text.</summary>
    static IEnumerable<string> Keys(string stem, string rest = "") =>
        Enumerable.Range(0, int.MaxValue).Select(n => $"{stem}_{n}").TakeWhile(key => Texts.Has(key + rest));

    protected override Node Layout()
    {
        var chapters = Enumerable.Range(0, icons.Length).Where(n => Texts.Has($"Manual_{n}_0_0"));
        body.Add(new ListView(Wide, High, Stack.Grid(2, 22, chapters.Select(Chapter))));
        var panel = Panel(title, Wide + Margins.X + Margins.Z, body, back);
        panel.Add(Manual_Pang);
        SetText();
        return panel;
    }

    static string NameOf(int chapter) => Texts.GetTextData("Manual_Class_Name_0" + chapter);

    Node Chapter(int number) =>
        new Button
        {
            Size = new(401, 250),
            Tap = () => Select_Manual(number),
            Kids =
            [
                new Skin("card") { Grow = new(1) },
                Icon(icons[number], 130).At(200, 100),
                new Label(Type.Heading.At(36), NameOf(number)) { Size = new(360, 60) }.At(200, 204),
            ],
        };

    static IEnumerable<string> Topics(int chapter) => Keys($"Manual_{chapter}", "_0");

    /// <summary>Every conversation, by chapter and place.</summary>
    public static IEnumerable<(int Chapter, int Topic)> All =>
        Enumerable.Range(0, icons.Length).SelectMany(chapter => Topics(chapter).Select((_, topic) => (chapter, topic)));

    /// <summary>The second click of a double click finds the page already underway.</summary>
    public void Select_Manual(int id)
    {
        if (pages.Count > 0)
            return;
        Click();
        manualId = id;
        var topics = Topics(id).Select(Topic);
        Open(new ListView(Wide, High, Stack.Column(18, topics)), new(0, High));
    }

    Node Topic(string topic, int id) =>
        new Button
        {
            Size = new(Wide - 40, 130),
            Tap = () => Select_ManualList(id),
            Kids =
            [
                new Skin("card") { Grow = new(1) },
                Icon("question", 76).At(70, 65),
                new Label(Type.Heading.At(34).Left(), Texts.GetTextData(topic + "_0")) { Size = new(660, 100) }.At(460, 65),
            ],
        };

    public void Select_ManualList(int id)
    {
        if (pages.Count > 1)
            return;
        Click();
        var lines = Keys($"Manual_{manualId}_{id}").Select(Said).ToArray();
        var list = new ListView(Wide, High, Stack.Column(26, lines));
        Open(list, new(Wide, 0));
        list.Run(ShowChat(list, lines));
    }

    /// <summary>The player asks on the right, Pang answers on the left.</summary>
    static Node Said(string key, int line)
    {
        bool asks = line == 0;
        var words = new Label(asks ? Type.Heading.At(34) : Type.Message.Left(), Texts.GetTextData(key)) { WrapAt = 520 };
        var bubble = new Skin(asks ? "card-on" : "speech-left", 610, MathF.Ceiling((words.Needs.Y + 80) / 20) * 20) { Kids = [words] };
        var row = new Node { Size = new(Wide - 40, Math.Max(150, bubble.Size.Y)), Alpha = 0 };
        row.Add(bubble).At(asks ? Wide - 360 : 470, row.Size.Y / 2);
        if (!asks)
            row.Add(new Sprite("head/business/pang/happy", 140)).At(80, row.Size.Y / 2);
        return row;
    }

    /// <summary>One line after the other, as in a messenger.</summary>
    static System.Collections.IEnumerator ShowChat(ListView list, Node[] lines)
    {
        yield return Wait.Seconds(Slide + .2);
        foreach (var line in lines)
        {
            list.Reveal(line);
            Sfx.Speech_Box.Play();
            line.FadeTo(1, .2f);
            line.Punch(.05f, .3f);
            yield return Wait.Seconds(.75);
        }
    }

    void Open(Node content, Vector2 from)
    {
        // Else it would look out at the rounded corners.
        var beneath = body.Children[^1];
        var page = body.Add(new Skin("inset", Wide, High) { Solid = true, Position = from, Kids = [content] });
        page.MoveTo(default, Slide).Then(() => beneath.On = false);
        pages.Push((page, from));
        SetText();
    }

    protected override void Back()
    {
        if (pages.Count > 0)
            Back_Help();
        else
            base.Back();
    }

    void Back_Help()
    {
        if (!pages.TryPop(out var top))
            return;
        Click();
        body.Children[pages.Count].On = true;
        top.Page.Deaf = true;
        top.Page.MoveTo(top.From, Slide).Then(top.Page.Destroy);
        SetText();
    }

    void SetText()
    {
        title.Text = pages.Count == 0 ? Game.Texts.Get("Menu_Manual") : NameOf(manualId);
        Manual_Pang.Picture = pages.Count == 0 ? "head/business/pang" : "head/business/pang/happy";
        back.On = pages.Count > 0;
    }
}
