using System.Collections;
using Mewbay.Engine;

namespace Mewbay.Game;

/// <summary>Gives one lesson after the other. It is switched on when the resort has been uncovered.</summary>
public sealed class TutorialManager : Manager<TutorialManager>, ITicks
{
    readonly AlphaModule light = World.Current.Screens.Front.Add(new AlphaModule { Order = Pointer.Highest + 1 });
    readonly Dialogue dialogue;
    Steps? teaching;

    /// <summary>The lesson that holds the player just now.</summary>
    public Lesson? Running { get; private set; }

    public TutorialManager()
    {
        On = false;
        dialogue = World.Screens.Front.Add(new Dialogue(Tutorial_AllSkip) { Order = light.Order + 1 });
    }

    static Json_Tutorial_New Table => Json_Tutorial_New.instance;
    static GameManager Game => GameManager.instance;

    /// <summary>This is what a lesson wants to be touched.</summary>
    public bool Lights(Node thing) => light is { On: true, TouchLock: false } && light.Target == thing;

    /// <summary>The next lesson whose time has come.</summary>
    public Lesson? Due => First(Lessons.All);

    static Lesson? First(IEnumerable<Lesson> lessons)
    {
        bool follows = true;
        foreach (var lesson in lessons)
        {
            bool done = Table.IsDone(lesson.Id);
            if (!done && (lesson.Begins?.Invoke() ?? follows))
                return lesson;
            follows = done;
        }
        return null;
    }

    /// <summary>Before the resort opens there is nothing but lessons. Later the first of a course comes as a surprise.</summary>
    public void Tick()
    {
        if (!Game.isGameInitialize)
            Running ??= Due;
        if (Running != null && teaching is not { Done: false })
            teaching = Run(Teach(Running));
    }

    public void Begin() => Running = Due;

    IEnumerator Teach(Lesson lesson)
    {
        // Who has done it already needn't be told how.
        if (lesson.Next == null || !lesson.Goal())
        {
            yield return lesson.Before?.Invoke();
            yield return Speak(lesson);
            while (!lesson.Goal())
            {
                Light(lesson.Next!());
                yield return null;
            }
            light.Off();
            World.Screens.IgnoreSecondClick();
            yield return lesson.After?.Invoke();
        }
        Complete(lesson);
    }

    IEnumerator Speak(Lesson lesson)
    {
        if (lesson.Shows is { } shows)
            light.Set_RectSize(shows(), touch_point: false);
        else
            light.Set_InitSize();
        yield return dialogue.Tell(Table[lesson.Id].Select(Line.Of), skips: lesson == Lessons.All[0]);
        if (lesson.Asked != "")
            World.Platform.Analytics.Send(lesson.Asked);
    }

    /// <summary>A screen that has come up by itself is the player's to close.</summary>
    void Light(Step step)
    {
        if (step.Thing is { Showing: true } thing && (World.Screens.Visible.LastOrDefault() is not { } front || thing.Within(front)))
        {
            light.Set_RectSize(thing, step.Hint, slides: step.Slides);
            // Nothing else can be touched, so it has to be in sight.
            if (!step.Slides)
                ScreenControl.instance.Keep(thing);
        }
        else
            light.Off();
    }

    void Complete(Lesson lesson)
    {
        Table.Complete(lesson.Id);
        if (lesson.Event != "")
            World.Platform.Analytics.Send(lesson.Event);
        Running = First(Lessons.All.Where(other => other.Course == lesson.Course));
        if (lesson.Id == Lessons.Last)
            Game.Complete_Tutorial();
        if (Running == null)
            Parcel.Next?.Bring();
    }

    /// <summary>Who skips the first lessons gets what they would have brought him: a mat, a masseur, a skill, and the pay for one massage.</summary>
    public void Tutorial_AllSkip()
    {
        teaching?.Stop();
        light.Off();
        dialogue.Leave();
        var mat = Json_Object_Massage.instance.List_Massage_Table_01[0];
        var skill = Json_Skill_Massage.instance.Rows[0];
        mat.get = 1;
        MassageManager.instance.Room.Equip("Table_01", 0);
        Money.Honor.Get(mat.add_honor);
        EmployeeManager.instance.TutorialSkip_Employee();
        Json_Skill_Massage.instance.Get_Skill(skill.index);
        Money.Apple.Get(mat.add_ability + skill.Tip + Json_Staff_Massage.instance.Rows[0].tip);
        Deeds.Count(Deed.FurnitureBought);
        Deeds.Count(Deed.Massage);
        Money.Churu.Get(1);
        Table.Complete_Tutorial_All_Skip();
        Running = null;
        Game.Complete_Tutorial();
    }
}
