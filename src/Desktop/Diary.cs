/*
 * Writes each line of the log twice: to a file in the given folder and to the console. The
 * constructor moves an existing log aside before it opens a new one, and both methods pass their
 * arguments on to the two logs.
 */
using Mewbay.Engine;

namespace Mewbay.Desktop;

/// <summary>The log: a file among the player's files, and the console. The file of the game before is kept.</summary>
sealed class Diary : ILog
{
    const string File = "mewbay.log",
        Before = "mewbay.old.log";

    /// <summary>
    /// This one swallows its lines until the constructor has opened the real file, and goes on
    /// doing so if that fails, so the methods need no check.
    /// </summary>
    readonly TextLog file = new(TextWriter.Null),
        console = new(Console.Out);

    public Diary(string folder)
    {
        var path = Path.Combine(folder, File);
        try
        {
            if (System.IO.File.Exists(path))
                System.IO.File.Move(path, Path.Combine(folder, Before), overwrite: true);
            file = new(new StreamWriter(path));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            console.Fault("there is no file for the log", e);
        }
    }

    public void Say(string line)
    {
        file.Say(line);
        console.Say(line);
    }

    public void Fault(string what, Exception? cause = null)
    {
        file.Fault(what, cause);
        console.Fault(what, cause);
    }
}
