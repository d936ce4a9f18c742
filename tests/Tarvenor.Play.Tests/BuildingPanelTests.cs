using Tarvenor.Engine.Testing;
using Tarvenor.Frame;
using Tarvenor.Frame.SceneSwitches;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Play.Tests;

/// The panels of buildings and other screens of the first hour with the server's own definitions, in the states that players meet.
public sealed class BuildingPanelTests
{
    const int Narrow = 1440, Usual = 1920;

    [Theory]
    [InlineData("Dialog.CreateBuilding")]
    [InlineData("Dialog.Upgrade")]
    [InlineData("Dialog.Upgrade.Poor")]
    [InlineData("Dialog.Upgrade.Blocked")]
    [InlineData("Dialog.Upgrade.Busy")]
    [InlineData("Dialog.Upgrade.Highest")]
    [InlineData("Dialog.Upgrading")]
    [InlineData("Dialog.Info.Palace")]
    [InlineData("Dialog.Info.Closed")]
    [InlineData("Dialog.Info.Marketplace")]
    [InlineData("Dialog.ProductionInfo")]
    [InlineData("Dialog.ProductionInfo.Storehouse")]
    [InlineData("Dialog.ProductionInfo.Full")]
    [InlineData("Dialog.BuildingModifierList.Palace")]
    [InlineData("Dialog.BuildingModifierList.Watchtower")]
    [InlineData("Dialog.Inventory")]
    [InlineData("Dialog.Inventory.Work")]
    [InlineData("Dialog.Inventory.Missing")]
    [InlineData("Overlay.UseMultipleItems")]
    [InlineData("Overlay.CombineItems")]
    [InlineData("Overlay.BuyMultipleCraftingMaterial")]
    [InlineData("Dialog.TimeBoosts")]
    [InlineData("Overlay.UnlockPremium")]
    [InlineData("Overlay.Unboxing")]
    [InlineData("Dialog.Affairs")]
    [InlineData("Dialog.Options")]
    [InlineData("Hud.City")]
    public void Texts_have_room_in_narrow_windows_and_in_longer_languages(string panel)
    {
        Assert.Empty(FaultsOf(panel, Narrow, longer: false));
        bool mayEndInDots = panel.Contains("ModifierList") || panel == "Hud.City";       // tables, and the small notes beside the city
        if (!mayEndInDots) Assert.Empty(FaultsOf(panel, Usual, longer: true));
    }

    static List<string> FaultsOf(string panel, int width, bool longer)
    {
        using var rig = new TestRig(width).With(typeof(MainContext).Assembly);
        AssetBundleHelper.LoadAllNow();
        rig.Load(panel);
        rig.Step(5);
        var screen = Life.FindActive("Canvas")!;
        if (longer) ScreenFaults.MakeTextsLonger(screen);
        rig.Step(1, 0.01f);
        return [.. ScreenFaults.Find(screen), .. rig.Errors.Select(e => e.Message)];
    }
}
