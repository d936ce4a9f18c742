using Tarvenor.Engine.Testing;
using Tarvenor.Frame;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Client.Tests.Ui.Kit;

/// The pages that show the parts of the interface hold them all, so what fits there fits anywhere.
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
    public void Texts_have_room_in_narrow_windows_and_in_longer_languages(string page)
    {
        Assert.Empty(FaultsOf(page, Usual, longer: false));
        Assert.Empty(FaultsOf(page, Narrow, longer: false));
        Assert.Empty(FaultsOf(page, Usual, longer: true));
    }

    static List<string> FaultsOf(string page, int width, bool longer)
    {
        using var rig = new TestRig(width).With(typeof(MainContext).Assembly);
        rig.Load(page);
        rig.Step(3);
        var screen = Life.FindActive("Canvas")!;
        if (longer) ScreenFaults.MakeTextsLonger(screen);
        rig.Step(3);
        return [.. ScreenFaults.Find(screen), .. rig.Errors.Select(e => e.Message)];
    }
}
