/*
 * Checks how UiEnumHelper converts between the enums of the wire and those of the screens, and
 * between resource types and the words in rewards. One test sends whole wire enums there and back
 * through AllKnown. The others pin single pairs, among them values without a partner and values
 * that do not come back as they went.
 */
using Tarvenor.Vocabulary;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Client.Tests.Ui;

public class ConvertersTests
{
    [Fact]
    public void Screens_know_all_that_the_server_can_name()
    {
        AllKnown<Shr.BuildingType, UiBuildingType>(UiEnumHelper.Convert, UiEnumHelper.Convert);
        AllKnown<Shr.ModifierTarget, UiModifierTarget>(UiEnumHelper.Convert, UiEnumHelper.Convert);
        AllKnown<Shr.TroopId, UiTroopId>(UiEnumHelper.Convert, UiEnumHelper.Convert);
        // CURRENT_HEAL is passed as unknown and skipped, while all other resource names must
        // survive the round trip.
        AllKnown<Shr.ResourceName, UiResourceType>(UiEnumHelper.Convert, UiEnumHelper.Convert, Shr.ResourceName.ResourceName_CURRENT_HEAL);
    }

    [Theory]
    [InlineData("GOLD", UiResourceType.Gold)]
    [InlineData("ANKHS", UiResourceType.Ankh)]
    [InlineData("CRAFTING_MATERIAL_ORE_LEGENDARY", UiResourceType.CraftingMaterialOreLegendary)]
    [InlineData("MONSTERMATERIAL_MONSTER_SIEGE_RHINO", UiResourceType.MonsterMaterialSiegeRhino)]
    public void Words_of_rewards(string word, UiResourceType type)
    {
        Assert.Equal(type, UiEnumHelper.GetResourceTypeFromItem(word));
        Assert.Equal(word, UiEnumHelper.ConvertToString(type));
        // Case matters: "GOLD" gives Gold, but "gold" gives Invalid.
        Assert.Equal(UiResourceType.Invalid, UiEnumHelper.GetResourceTypeFromItem(word.ToLowerInvariant()));
    }

    [Fact]
    public void What_has_no_partner_gives_the_default()
    {
        Assert.Equal(Shr.BuildingType.BuildingType_INVALID, UiEnumHelper.Convert((UiBuildingType)15));
        Assert.Equal("", UiEnumHelper.ConvertToString(UiResourceType.TrainCapacity));
        // Two flags together match no single attribute and give NONE, whereas the full set on the
        // next line gives INVALID.
        Assert.Equal(Shr.TroopAttribute.TroopAttribute_NONE, UiEnumHelper.Convert(UiTroopAttribute.Siege | UiTroopAttribute.Ranged));
        Assert.Equal(Shr.TroopAttribute.TroopAttribute_INVALID, UiEnumHelper.Convert(UiTroopAttribute.All));
        Assert.Equal(Shr.BookmarkType.BookmarkType_OTHER, UiEnumHelper.Convert((UiBookmarkType)(-1)));
        Assert.Equal(UiAllianceRank.Invalid, UiEnumHelper.Convert((Shr.AllianceRank)6));
    }

    [Theory]
    [InlineData(Shr.MarchType.MarchType_RETURNING_TRADE, UiMarchType.Returning, Shr.MarchType.MarchType_RETURNING_ARMY)]
    [InlineData(Shr.MarchType.MarchType_TRADE, UiMarchType.Trade, Shr.MarchType.MarchType_INVALID)]
    [InlineData(Shr.MarchType.MarchType_ATTACK, UiMarchType.Invalid, Shr.MarchType.MarchType_INVALID)]
    [InlineData(Shr.MarchType.MarchType_REPAIR, UiMarchType.Repair, Shr.MarchType.MarchType_REPAIR)]
    public void Marches_there_and_back(Shr.MarchType wire, UiMarchType shown, Shr.MarchType back)
    {
        Assert.Equal(shown, UiEnumHelper.Convert(wire));
        // The way back starts from the shown value, so RETURNING_TRADE is shown as Returning and
        // comes back as RETURNING_ARMY.
        Assert.Equal(back, UiEnumHelper.Convert(shown));
    }

    /// <summary>
    /// A wire value that the screens do not know falls back to a default on the way, so the
    /// sequence that returns differs from the one sent.
    /// </summary>
    static void AllKnown<TWire, TUi>(Func<TWire, TUi> there, Func<TUi, TWire> back, params TWire[] unknown) where TWire : struct, Enum
        where TUi : struct, Enum =>
        Assert.Equal(Enum.GetValues<TWire>().Except(unknown), Enum.GetValues<TWire>().Except(unknown).Select(wire => back(there(wire))));
}
