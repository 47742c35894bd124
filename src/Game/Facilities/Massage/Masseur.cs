using System.Numerics;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Somebody at work behind a table. His paws are a figure of their own, so that the guest can lie between them and him.</summary>
public sealed class Masseur : Figure
{
    /// <summary>Where he stands, seen from the middle of the table top.</summary>
    public static readonly Vector2 Place = new(38, -24);

    public readonly Figure Paws = new() { Clip = "WorkPaws" };

    public Masseur()
    {
        Clip = "Work";
        On = Paws.On = false;
    }

    /// <summary>He comes up from behind the table, and then lays his paws on it.</summary>
    public void Begin(string look)
    {
        const float Rise = .3f;
        (On, Paws.On, Look, Paws.Look) = (true, true, look, look);
        (Scale, Paws.Alpha) = (new(1, .3f), 0);
        this.ScaleTo(1, Rise, Ease.OutBack);
        Paws.FadeTo(1, .1f).After(Rise);
        Restart();
        Paws.Restart();
    }

    /// <summary>In menus: behind the picture of a mat, on which somebody lies.</summary>
    public static Node AtWork(string look, Node mat)
    {
        var box = Boxes.Of("mat");
        var table = new Node { Size = new(box.Width, box.Height), Scale = new(mat.Size.X / box.Width) };
        var top = new Vector2(box.Width / 2, box.Foot - Data_MassageTable.Top);
        void Put(string who, string clip, Vector2 at) => table.Add(new Figure(who) { Clip = clip }).At(at.X, at.Y);
        Put(look, "Work", top + Place);
        (mat.Scale, mat.Position) = (new(box.Width / mat.Size.X), default);
        table.Add(mat);
        Put("guest/00", "LieMassaged", top);
        Put(look, "WorkPaws", top + Place);
        return table;
    }

    /// <summary>He ducks behind the table again.</summary>
    public void End()
    {
        Paws.On = false;
        this.ScaleTo(new Vector2(1, .2f), .25f, Ease.InBack).Then(() => On = false);
    }

    public float Pace
    {
        get => Speed;
        set => Speed = Paws.Speed = value;
    }

    public void Nudge()
    {
        this.Punch();
        Paws.Punch();
    }
}
