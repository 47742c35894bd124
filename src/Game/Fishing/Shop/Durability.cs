/*
 * Shows a chair's wear as a gauge with a repair button below, both read afresh from the rod line
 * at each tick. The button only opens a popup; the repair itself runs in the line.
 */
using Mewbay.Engine;
using static Mewbay.Game.Kit;

namespace Mewbay.Game;

/// <summary>How long the rods of a chair still last, and the button that has them repaired.</summary>
public sealed class Durability : Stack, ITicks
{
    public const float Wide = 392;
    public readonly RodLine Line;
    readonly Gauge gauge = new(Wide, "leaf", 38);
    readonly Label left = Line(Type.Hud);
    readonly SoapButton repair;

    public Durability(RodLine line)
    {
        (Line, Columns, Gap, Least) = (line, 1, new(14), new(Wide, 0));
        repair = PlainButton(" ", Popup_Fixing_Fishingrod, Tone.Quiet, Wide);
        gauge.Add(left);
        Add(gauge);
        Add(repair);
        Tick();
    }

    public void Tick()
    {
        // Without an owned rod both hide, and Max(1, Most) below keeps the share from dividing by
        // zero. The colour turns at a quarter: of 20, 6 left is leaf, 5 is rose.
        gauge.On = repair.On = Line.Most > 0;
        (gauge.Share, gauge.Color) = ((float)Line.Left / Math.Max(1, Line.Most), 4 * Line.Left > Line.Most ? "leaf" : "rose");
        left.Text = $"{Line.Left} / {Line.Most}";
        repair.Label.Text = Line.Repair > 0 ? Time(Line.Repair) : $"{Texts.Icon("icon/wrench")} {Texts.Get("Fishing_Repair")}";
        repair.Tone = Line.Repair > 0 ? Tone.Honey : Line.Left < Line.Most ? Tone.Use : Tone.Quiet;
    }

    void Popup_Fixing_Fishingrod()
    {
        Click();
        // Only full rods with no repair running get the message.
        if (Line.Repair == 0 && Line.Left == Line.Most)
            Tell("Popup_Fishery_Message_12");
        else
            UIManager.Open<UI_Popup_Fishingrod_Fixing>(Line.Repair > 0 ? "UI-Popup_Fishingrod_Fixing_AD" : "UI-Popup_Fishingrod_Fixing")?.Show(Line);
    }
}
