/*
 * Checks the lookups of UiGfx, which turn game values into sprites, colours and styles. One test
 * walks through whole enums and number ranges and lists the values without a picture of their own.
 * The other probes the ends of the colour and style tables with values beside or beyond them.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.SceneSwitches;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Pictures;
using Tarvenor.Vocabulary;

namespace Tarvenor.Client.Tests.Ui.Pictures;

public sealed class UiGfxTests : IDisposable
{
    readonly TestRig _rig = new TestRig().With(GameAssemblies.All);

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void Everything_has_a_picture()
    {
        AssetBundleHelper.LoadAllNow();
        var missing = BuiltIn.Load<Sprite>("icons/item/icon_missing");
        // If the placeholder itself could not be loaded, the comparison below would no longer
        // recognise it, and its use would go unnoticed.
        Assert.NotNull(missing);
        IEnumerable<(string, Sprite?)> pictures =
        [
            .. Enum.GetValues<UiActionButtonType>().Where(t => t != UiActionButtonType.Invalid).Select(t => (t.ToString(), Button(t))),
            .. Enum.GetValues<UiResourceType>().Select(t => (t.ToString(), UiGfx.GetResourceIconPositive(t))),
            .. Enum.GetValues<AllianceBuildingUiState>().Select(t => (t.ToString(), UiGfx.GetAllianceBuildingStatusIcon(t))),
            .. Enum.GetValues<UiGuardianGearSlot>().Select(t => (t.ToString(), UiGfx.GetCraftingBookSlotSprite(t))),
            .. Enum.GetValues<UiGuardianElementalType>().Select(t => (t.ToString(), UiGfx.GetElementalDamageSprite(t))),
            .. Enum.GetValues<UiTroopAttribute>()[1..^1].Select(t => (t.ToString(), UiGfx.GetTroopAttributeSprite(t))),
            .. Enumerable.Range(0, 5).Select(league => ($"League {league}", UiGfx.GetScheduledEventLeagueBackground(league))),
            .. Enumerable.Range(0, 7).Select(rank => ($"Rank {rank}", UiGfx.GetAllianceLeaderboardRankChest(rank))),
        ];
        // Both null and the placeholder count as missing. The names are compared with an empty
        // list, so a failure tells which values lack a picture.
        Assert.Empty(pictures.Where(p => p.Item2 == null || p.Item2 == missing).Select(p => p.Item1));
    }

    /// <summary>
    /// A failed lookup becomes null and is thus listed as missing. For a found button, the pressed
    /// sprite is the one checked.
    /// </summary>
    static Sprite? Button(UiActionButtonType type) => UiGfx.GetActionButton(type, UiBuildingType.Invalid, out var sprite) ? sprite.m_pressed : null;

    /// <summary>
    /// Values outside a table must give a usable result instead of an exception: price range 99
    /// gets the warning colour, league -1 black, and an empty price range white.
    /// </summary>
    [Fact]
    public void Ramps_end_in_their_last_colours()
    {
        Assert.Equal(UiGfx.GetCraftingMaterialQualityColor(0), UiGfx.GetCraftingMaterialQualityColor(1));
        Assert.Equal(UiGfx.GetPriceRangeColorLineA(99), Theme.Warning);
        Assert.Equal(UiGfx.GetScheduledEventLeagueColor(-1), Color.Black);
        Assert.Equal(Color.White, UiGfx.GetPriceRangeColor([], 1));
        // Troop styles cover the tiers 1 to 4 here, so 0 is treated like 1 and 5 like 4. Monsters
        // have a style of their own for tier 5, so the limit depends on the frame type.
        Assert.Same(UiGfx.GetStyleByTier(0, TierFrameType.Troops), UiGfx.GetStyleByTier(1, TierFrameType.Troops));
        Assert.Same(UiGfx.GetStyleByTier(4, TierFrameType.Troops), UiGfx.GetStyleByTier(5, TierFrameType.Troops));
        Assert.NotSame(UiGfx.GetStyleByTier(4, TierFrameType.Monsters), UiGfx.GetStyleByTier(5, TierFrameType.Monsters));
        Assert.Same(UiGfx.GetRarityTitleFontStyle(UiRarity.Invalid), UiGfx.GetRarityTitleFontStyle(UiRarity.Rare));
        Assert.False(UiGfx.GetActionButton((UiActionButtonType)23, UiBuildingType.Invalid, out _));
    }
}
