/*
 * Checks how the asset database chooses among several records with the same id, and that the
 * game's own databases can be found after loading. The first test merges small handmade databases
 * and switches events on and off, reading the winner through Shown. The other tests load the real
 * bundles and look up samples or whole enums.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.SceneSwitches;
using Tarvenor.Services.Assets;
using Tarvenor.Services.Assets.Records;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Vocabulary;
using Tarvenor.Vocabulary.Converters;
using Manager = Tarvenor.Services.Assets.GameAssetDatabaseManager;

namespace Tarvenor.Client.Tests.Services.Assets;

public sealed class GameAssetDatabaseTests : IDisposable
{
    readonly TestRig _rig = new TestRig().With(GameAssemblies.All);

    public void Dispose() => _rig.Dispose();

    /// <summary>
    /// An empty event name marks an icon that is valid without any event.
    /// </summary>
    static IconAsset Icon(string id, string path, string ofEvent = "", int priority = 0) =>
        new() { Id = id, IconLocation = new(path, ""), EventName = ofEvent, Priority = priority };
    /// <summary>
    /// The asset path stands for the icon, so a test can tell which record won. It is null if no
    /// record applies.
    /// </summary>
    static string? Shown(string id) => Manager.GetIcon(id)?.IconLocation.AssetPath;

    [Fact]
    public void The_most_important_active_event_decides_then_the_highest_priority()
    {
        Assert.Null(Shown("gold"));
        Manager.Merge(new()
        {
            Guid = "a",
            Icons = [Icon("gold", "low"), Icon("gold", "feast", "feast"), Icon("gold", "flood", "flood"), Icon("only", "flood", "flood")],
        });
        // Ids ignore case: "GOLD" competes with "gold", and is found as "Gold" below.
        Manager.Merge(new() { Guid = "b", Icons = [Icon("GOLD", "high", priority: 5)] });
        // A database with a known Guid is not merged again. Otherwise its priority of 9 would beat
        // the 5 of "high".
        Manager.Merge(new() { Guid = "a", Icons = [Icon("gold", "same database again", priority: 9)] });
        Assert.Equal("high", Shown("Gold"));
        // This id has a record for "flood" only, and that event is not active yet.
        Assert.Null(Shown("only"));

        // The name matches "feast" in spite of its spaces and capital. The event's icon then wins
        // with priority 0 over "high" with 5.
        Manager.SetEvent(new(1, " Feast "));
        Assert.Equal("feast", Shown("gold"));
        // Both events are active now, and 7 outranks 1.
        Manager.SetEvent(new(7, "flood"));
        Assert.Equal("flood", Shown("gold"));
        // Removal ignores case as well. With both events gone, priority decides again.
        Manager.RemoveEvent(new(7, "Flood"));
        Manager.RemoveEvent(new(1, "feast"));
        Assert.Equal("high", Shown("gold"));
    }

    [Fact]
    public void Gear_has_pictures_in_three_rarities()
    {
        AssetBundleHelper.LoadAllNow();
        var gear = GameAssetDatabaseManager.GetGuardianGearIconAsset(Enum.GetValues<UiGuardianGearSlot>().First(slot => slot != UiGuardianGearSlot.Invalid))!;
        Assert.EndsWith("_Epic", gear.GetImage(UiRarity.Epic)!.ImageLocation.AssetPath, StringComparison.OrdinalIgnoreCase);
        // A rarity without a picture gives null, not the picture of another rarity.
        Assert.Null(gear.GetImage(UiRarity.Rare));
    }

    [Fact]
    public void Everything_that_was_made_for_the_game_is_found()
    {
        AssetBundleHelper.LoadAllNow();
        // An unknown name yields the "nothing" sprite instead of null, so a found picture is
        // proved by being another object.
        Assert.NotSame(Art.Icon("nothing"), Art.Icon("building/Palace"));
        Assert.NotSame(Art.Icon("nothing"), Art.Glyph("item/shield"));
        Assert.Equal("icons/item/key_common", Shown("ITEM_KEY_BRONZE"));
        Assert.True(Manager.IsModifierTargetCityModifier(UiModifierTarget.BrickProduction));
        // INVALID is left out, as it stands for no troop and has no power to find.
        Assert.All(Enum.GetValues<UiTroopId>().Except([UiTroopId.INVALID]), troop => Assert.NotNull(Manager.GetDivinePower(UiIcon.PowerOf(troop))));
        Assert.All(Enum.GetValues<UiResourceType>().Where(UiEnumHelper.IsMonsterMaterial),
            material => Assert.False(Manager.GetGuardian(UiIcon.MaterialOf(material))!.MaterialIconLocation.IsEmpty));
        // Goes one step beyond the lookup and loads the sprite that the record points to.
        var location = Manager.GetDivinePower("DP_TROOP_T2_RANGED")!.IconLocation;
        Assert.NotNull(AssetLoader.Instance.LoadAssetSync<Sprite>(location.AssetPath, location.AssetBundle));
    }
}
