using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>The whole game on one page, at the end of the first lessons. It can be closed when there was time to read it.</summary>
[Popup("UI-Popup_HowtoPlay")]
public sealed class UI_Popup_HowtoPlay : Popup
{
    const float Reading = 5;

    /// <summary>What one sees in the resort, and the key of what it is good for.</summary>
    static readonly (string Picture, string Key)[] rules =
    [
        ("icon/promote", "HowtoPlay_Call"),
        ("icon/hand", "HowtoPlay_Guest"),
        ("icon/apple", "HowtoPlay_Apples"),
        ("icon/honor", "HowtoPlay_Honor"),
        ("icon/question", "HowtoPlay_Manual"),
    ];

    readonly Gauge mBtn_Fill = new(420, "honey", 40) { Share = 1 };
    readonly SoapButton mBtn_Close;

    public UI_Popup_HowtoPlay()
    {
        (ClosesOnBack, ClosesBeside, BlocksBack) = (false, false, true);
        mBtn_Close = Button("HowtoPlay_Close", Leave, Tone.Buy, 420);
        mBtn_Close.On = false;
    }

    protected override bool HasClose => false;

    protected override Node Layout() =>
        Feast.Dressed(Panel("HowtoPlay_Title", 940, [.. rules.Select(Rule), new Node { Size = new(420, 80), Kids = [mBtn_Fill, mBtn_Close] }]));

    static Node Rule((string Picture, string Key) rule) =>
        Inset(828, Row(new Sprite(rule.Picture, 104), new Words(Type.Message.Left(), rule.Key) { Size = new(620, 110) }));

    protected override void Start() => mBtn_Fill.Over(Reading, t => mBtn_Fill.Share = 1 - t).Then(Active_Close);

    void Active_Close()
    {
        (mBtn_Fill.On, mBtn_Close.On) = (false, true);
        mBtn_Close.ScaleTo(1.06f, .5f, Ease.InOutSine).Loop(-1, back: true);
    }
}
