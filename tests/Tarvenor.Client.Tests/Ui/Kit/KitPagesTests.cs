/*
 * Loads whole pages in a fresh rig and judges the screen as a player would get it. FaultsOf
 * collects layout faults and logged errors for one window width, with or without lengthened texts.
 * Picture renders the screen to bytes, so that a page and its clone can be compared exactly. A
 * last test measures the memory that a resting page allocates.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Client.Tests.Ui.Kit;

/// <summary>The gallery's pages contain all interface parts, so a part that fits there fits on any screen.</summary>
public sealed class KitPagesTests
{
    const int Narrow = 1440, Usual = 1920;

    [Theory]
    [InlineData("Gallery.KitButtons")]
    [InlineData("Gallery.KitLists")]
    [InlineData("Gallery.KitThings")]
    [InlineData("Gallery.KitPanels")]
    [InlineData("Gallery.KitScreen")]
    [InlineData("Gallery.KitSide")]
    [InlineData("Gallery.KitQuestion")]
    [InlineData("Gallery.ResetBox")]
    [InlineData("Gallery.PaidBox")]
    [InlineData("Gallery.LanguageBox")]
    [InlineData("Gallery.SharingBox")]
    [InlineData("Gallery.RatingBox")]
    [InlineData("Gallery.ReportBox")]
    [InlineData("Dialog.Options")]
    public void Texts_have_room_in_narrow_windows_and_in_longer_languages(string page)
    {
        // Longer texts are tried at the usual width only; the narrow window is tested with the
        // texts as they are.
        Assert.Empty(FaultsOf(page, Usual, longer: false));
        Assert.Empty(FaultsOf(page, Narrow, longer: false));
        Assert.Empty(FaultsOf(page, Usual, longer: true));
    }

    /// <summary>Lists clone their rows, so a part must not have any state that a clone loses.</summary>
    [Theory]
    [InlineData("Gallery.KitLists")]
    [InlineData("Gallery.KitThings")]
    public void A_copy_of_a_part_looks_like_it(string page)
    {
        using var rig = new TestRig(Usual).With(GameAssemblies.All);
        rig.Load(page);
        byte[] original = Picture(rig);
        var screen = Life.FindActive("Canvas")!;
        Life.Clone(screen);
        // The first screen must be hidden, or the second picture would show both and prove nothing
        // about the clone.
        screen.SetActive(false);
        Assert.Equal(original, Picture(rig));
    }

    [Fact]
    public void A_screen_at_rest_costs_no_memory()
    {
        using var rig = new TestRig(Usual).With(GameAssemblies.All);
        rig.Load("Gallery.KitScreen");
        // The first 60 frames may still allocate while the page settles. After them, 120 frames
        // must not allocate a single byte.
        rig.Step(60);
        Assert.Equal(0, TestRig.AllocatedBytes(() => rig.Step(120)));
    }

    /// <summary>
    /// Runs five frames before rendering, so that a page or a clone made just before has been laid
    /// out. The picture passes through a temporary file, which is deleted again.
    /// </summary>
    static byte[] Picture(TestRig rig)
    {
        string file = Path.GetTempFileName();
        rig.Step(5);
        rig.Picture(file);
        byte[] picture = File.ReadAllBytes(file);
        File.Delete(file);
        return picture;
    }

    static List<string> FaultsOf(string page, int width, bool longer)
    {
        using var rig = new TestRig(width).With(GameAssemblies.All);
        rig.Load(page);
        rig.Step(3);
        var screen = Life.FindActive("Canvas")!;
        if (longer) ScreenFaults.MakeTextsLonger(screen);
        // The lengthened texts need frames of their own, or the faults would be sought in the
        // layout of the old texts.
        rig.Step(3);
        return [.. ScreenFaults.Find(screen), .. rig.Errors.Select(e => e.Message)];
    }
}
