/*
 * Tries FolderDocuments on a real temporary folder: what it keeps, how it fails, and whether names
 * or links can lead it elsewhere. Its answers don't run by themselves but arrive as work in a
 * queue, from which Ask takes and runs them on the test's own thread. Each request uses a new
 * FolderDocuments, so only the disk connects one with the next.
 */
using System.Collections.Concurrent;
using Mewbay.Engine;
using Xunit;

namespace Mewbay.Tests;

/// <summary>Documents on a real disk.</summary>
public sealed class FolderTests : IDisposable
{
    readonly string place = Directory.CreateTempSubdirectory("mewbay").FullName;
    readonly BlockingCollection<Action> arrived = [];

    string Folder => Path.Combine(place, "backups");
    /// <summary>
    /// Hides the File of System.IO within this class, which is why that one is written out in full
    /// below.
    /// </summary>
    string File => Path.Combine(Folder, "CloudData", "CloudData_a.json");

    /// <summary>
    /// The folder has to exist beforehand, because a missing one counts as a fault.
    /// </summary>
    public FolderTests() => Directory.CreateDirectory(Folder);

    public void Dispose() => Directory.Delete(place, true);

    /// <summary>Another machine that uses the same folder.</summary>
    FolderDocuments Machine() => new(Folder, arrived.Add);

    DocumentAnswer Ask(Action<Action<DocumentAnswer>> question)
    {
        DocumentAnswer? answered = null;
        question(answer => answered = answer);
        Assert.True(arrived.TryTake(out var work, 10_000));
        // The answer may come only through the queued work. Had it come earlier, it would have run
        // outside the game's own turn.
        Assert.Null(answered);
        work();
        return answered!.Value;
    }

    DocumentAnswer Read(string name = "CloudData_a") => Ask(answer => Machine().Read("CloudData", name, answer));

    DocumentAnswer Write(string text) => Ask(answer => Machine().Write("CloudData", "CloudData_a", text, answer));

    [Fact]
    public void What_one_machine_keeps_another_finds()
    {
        // A document that isn't there is no failure but an answer without text, before the first
        // write as after a delete.
        Assert.Equal(new(null), Read());
        Assert.False(Write("äpple").Failed);
        Assert.Equal("äpple", Read().Text);
        Ask(answer => Machine().Delete("CloudData", "CloudData_a", answer));
        Assert.Equal(new(null), Read());
    }

    [Fact]
    public void A_write_that_fails_leaves_the_old_document_and_nothing_else()
    {
        Write("old");
        // Something stands where the new text would be prepared.
        Directory.CreateDirectory(File + ".new");
        // The directory in the way stops the write before it touches the old document.
        Assert.True(Write("new").Failed);
        Assert.Equal("old", Read().Text);
    }

    [Fact]
    public void A_folder_that_is_gone_is_a_fault_and_no_empty_folder()
    {
        Directory.Delete(Folder, true);
        Assert.True(Read().Failed);
        Assert.True(Write("new").Failed);
        // Neither reading nor writing may make the folder anew, or a lost one would look like an
        // empty one.
        Assert.False(Directory.Exists(Folder));
    }

    [Fact]
    public void A_name_stays_a_name()
    {
        System.IO.File.WriteAllText(Path.Combine(place, "secret.json"), "secret");
        // Two steps up from the collection's folder lies the file just written, so the name must
        // be refused though it would lead to something.
        Assert.True(Read("../../secret").Failed);
    }

    /// <summary>Others who use the folder may lay links in it.</summary>
    [Theory]
    [InlineData("CloudData", "")]
    [InlineData("CloudData/CloudData_a.json", "CloudData_a.json")]
    [InlineData("CloudData/CloudData_a.json.new", "CloudData_a.json")]
    public void A_link_leads_to_no_other_file(string link, string target)
    {
        // The file outside that each link leads to: by way of the whole collection, the document,
        // or the text being prepared.
        var own = Path.Combine(Directory.CreateDirectory(Path.Combine(place, "own")).FullName, "CloudData_a.json");
        System.IO.File.WriteAllText(own, "secret");
        Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(Folder, link))!);
        System.IO.File.CreateSymbolicLink(Path.Combine(Folder, link), Path.Combine(place, "own", target));
        // Whether the read fails or finds nothing is left open; it only may not give the text
        // behind the link.
        Assert.NotEqual("secret", Read().Text);
        Write("new");
        Ask(answer => Machine().Delete("CloudData", "CloudData_a", answer));
        Assert.Equal("secret", System.IO.File.ReadAllText(own));
    }
}
