/*
 * Opens the gallery's pages, first through its list with the arrow key and then one at a time as
 * scenes of their own. Pages takes the names from the scene list, so a new page is tested without
 * a change here.
 */
using Tarvenor.Engine.Testing;

namespace Tarvenor.Client.Tests.Gallery;

public sealed class GalleryTests : IDisposable
{
    readonly TestRig _rig = new TestRig().With(GameAssemblies.All);

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void Arrow_keys_show_one_page_after_the_other()
    {
        _rig.Load("Gallery");
        var stage = _rig.Find<RectTransform>("Stage");
        var list = (RectTransform)_rig.Find<ToggleGroup>("Content").Transform;
        Assert.Equal(Pages().Count(), list.ChildCount);
        foreach (string page in Enumerable.Range(0, list.ChildCount).Select(i => list.Child(i).Name))
        {
            // Waits until the page is the only scene beside the gallery, so the previous one must
            // have been unloaded.
            _rig.StepUntil(() => Scenes.Loaded.Select(s => s.Name).SequenceEqual(["Gallery", page]));
            for (int i = 0; i < stage.ChildCount; i++) Assert.Equal(stage.Size, ((RectTransform)stage.Child(i)).Size);
            Assert.InRange(stage.ChildCount, 0, 1);                 // pages with only world content have none
            _rig.Key(Key.Down);
        }
    }

    [Fact]
    public void Pages_open_alone_and_rest_without_garbage()
    {
        var loud = new List<string>();
        foreach (string page in Pages())
        {
            _rig.Load(page);
            _rig.MoveTo(new Vector2(600, 500));
            // The first 60 frames let the page settle; just the 60 after them are measured.
            _rig.Step(60);
            long bytes = TestRig.AllocatedBytes(() => _rig.Step(60));
            // Collected rather than asserted here, so that one run names all the pages that
            // allocate.
            if (bytes > 0) loud.Add($"{page}: {bytes}");
        }
        Assert.Empty(loud);
    }

    /// <summary>
    /// The dot in the prefix leaves out the scene "Gallery" itself.
    /// </summary>
    static string[] Pages() => [.. Scenes.Names.Where(n => n.StartsWith("Gallery.", StringComparison.Ordinal)).Order(StringComparer.OrdinalIgnoreCase)];
}
