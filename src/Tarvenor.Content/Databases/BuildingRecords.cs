/*
 * Makes the building records for DatabasesCommand: one per building type, with a model for each
 * range of levels, and one for the shared objects of the city. Paths follow from the names of the
 * enum values, so renaming a type also changes which assets are looked up.
 */
using Tarvenor.Rules;
using Tarvenor.Rules.Tables;
using Tarvenor.Services.Assets.Records;
using Tarvenor.Vocabulary;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Content.Databases;

/// <summary>The assets of buildings: three models depending on the level, and one icon.</summary>
static class BuildingRecords
{
    /// <summary>The palace changes sooner, so that new players see it grow.</summary>
    static readonly int[] s_looksFrom = [0, 7, 14], s_palaceLooksFrom = [0, 3, 9];

    /// <summary>
    /// The position of a starting level gives the model's number: the palace uses Palace1 from
    /// level 0, Palace2 from 3 and Palace3 from 9. Inserting a level in the middle therefore
    /// renumbers the models after it. All levels share one icon.
    /// </summary>
    public static List<BuildingAsset> All(MadeAssets made) =>
        [.. Enum.GetValues<UiBuildingType>().Except([UiBuildingType.Invalid]).Select(type => new BuildingAsset
        {
            Type = type,
            Mandatory = BuildingTable.Of(UiEnumHelper.Convert(type)).Ring == CityRing.Inner,
            Levels = [.. (type == UiBuildingType.Palace ? s_palaceLooksFrom : s_looksFrom).Select((level, look) => new BuildingLevelData
            {
                MinLevel = level,
                PrefabLocation = made.FindIfMade($"Assets/Content/Buildings/{type}{look + 1}"),
                IconLocation = made.Find($"icons/building/{type}"),
            })],
        })];

    public static BuildingEnvironmentAsset Environment(MadeAssets made) => new()
    {
        BuildingFlagLocation = made.FindIfMade("Assets/Content/City/Flag"),
        MandatoryFlagLocation = made.FindIfMade("Assets/Content/City/MandatoryFlag"),
        ConstructionSiteLocation = made.FindIfMade("Assets/Content/City/ConstructionSite"),
        SlotMarkerLocation = made.FindIfMade("Assets/Content/City/SlotMarker"),
    };
}
