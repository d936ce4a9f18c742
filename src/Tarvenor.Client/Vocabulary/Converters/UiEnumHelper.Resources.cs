/*
 * Converts resources between message members, bare item words and screen values, and sorts
 * materials into kinds. The single resources are paired by hand, the materials by adding a fixed
 * offset to their screen number. The word table is then derived from the resource table, by taking
 * the message member's name without its prefix. Both tables are built when the class is
 * initialised, so later calls only look up. The two range tests for materials decide which offset
 * applies, and so shape the tables too.
 */
namespace Tarvenor.Vocabulary.Converters;

/// <summary>Resources and materials. Messages name them in two ways: by the member "ResourceName_GOLD" and by the bare word "GOLD".</summary>
public static partial class UiEnumHelper
{
    /// <summary>
    /// Cutting these 13 characters turns "ResourceName_GOLD" into "GOLD".
    /// </summary>
    const string RESOURCE_PREFIX = "ResourceName_";
    /// <summary>Both enumerations list the materials in the same order.</summary>
    const int MONSTER_MATERIAL_OFFSET =
        (int)Shr.ResourceName.ResourceName_MONSTERMATERIAL_MONSTER_ASSASSIN_CROCODILE - (int)UiResourceType.MonsterMaterialAssassinCrocodile;
    /// <summary>
    /// Wire number minus screen number of the first crafting material, so adding it to a screen
    /// value gives the wire value. If the first were 50 on the wire and 20 on the screen, the
    /// offset would be 30 and the third would go from 22 to 52. A material inserted on one side
    /// only would shift the partners of those after it.
    /// </summary>
    const int CRAFTING_MATERIAL_OFFSET =
        (int)Shr.ResourceName.ResourceName_CRAFTING_MATERIAL_INGREDIENT_COMMON - (int)UiResourceType.CraftingMaterialIngredientCommon;

    /// <summary>
    /// Has to be initialised before s_resourceWords, which reads it. Materials are not listed
    /// singly: a new one within the ranges of IsMonsterMaterial or IsCraftingMaterial is paired by
    /// itself, whereas any other new resource needs its own line.
    /// </summary>
    static readonly EnumPairs<Shr.ResourceName, UiResourceType> s_resources = new(
        Shr.ResourceName.ResourceName_INVALID, UiResourceType.Invalid,
        [
            (Shr.ResourceName.ResourceName_GOLD, UiResourceType.Gold),
            (Shr.ResourceName.ResourceName_BRICK, UiResourceType.Brick),
            (Shr.ResourceName.ResourceName_FOOD, UiResourceType.Food),
            (Shr.ResourceName.ResourceName_ENERGY, UiResourceType.Energy),
            (Shr.ResourceName.ResourceName_ANKHS, UiResourceType.Ankh),
            (Shr.ResourceName.ResourceName_CURRENT_TRAIN, UiResourceType.TrainCapacity),
            (Shr.ResourceName.ResourceName_WORSHIP, UiResourceType.Worship),
            (Shr.ResourceName.ResourceName_DAGGERS, UiResourceType.Daggers),
            (Shr.ResourceName.ResourceName_STAMINA, UiResourceType.Stamina),
            (Shr.ResourceName.ResourceName_WAR_SCROLL, UiResourceType.WarScroll),
            (Shr.ResourceName.ResourceName_ALLIANCE_COIN, UiResourceType.AllianceCoin),
            (Shr.ResourceName.ResourceName_ALLIANCE_TOKEN, UiResourceType.AllianceToken),
            (Shr.ResourceName.ResourceName_CRAFTING_TOME, UiResourceType.CraftingTome),
            .. Enum.GetValues<UiResourceType>().Where(IsMonsterMaterial).Select(type => ((Shr.ResourceName)(type + MONSTER_MATERIAL_OFFSET), type)),
            .. Enum.GetValues<UiResourceType>().Where(IsCraftingMaterial).Select(type => ((Shr.ResourceName)(type + CRAFTING_MATERIAL_OFFSET), type)),
        ]);

    /// <summary>The bare words of everything but the training capacity, which is no item.</summary>
    static readonly EnumPairs<string, UiResourceType> s_resourceWords = new(
        "", UiResourceType.Invalid,
        [
            .. from type in Enum.GetValues<UiResourceType>()
               where type is not (UiResourceType.Invalid or UiResourceType.TrainCapacity)
               select (s_resources.Left(type).ToString()[RESOURCE_PREFIX.Length..], type),
        ]);

    public static UiResourceType Convert(Shr.ResourceName name) => s_resources.Right(name);
    /// <summary>
    /// The training capacity has a partner here, CURRENT_TRAIN, though it has no word as an item.
    /// </summary>
    public static Shr.ResourceName Convert(UiResourceType type) => s_resources.Left(type);

    /// <summary>What can be gathered on the map and is shown.</summary>
    public static UiResourceType Convert(WmResourceType type) => type switch
    {
        WmResourceType.Gold => UiResourceType.Gold,
        WmResourceType.Brick => UiResourceType.Brick,
        WmResourceType.Food => UiResourceType.Food,
        WmResourceType.Ankhs => UiResourceType.Ankh,
        WmResourceType.Worship => UiResourceType.Worship,
        _ => UiResourceType.Invalid,
    };

    /// <summary>The word of items and rewards, like "GOLD"; empty if there is none.</summary>
    public static string ConvertToString(UiResourceType type) => s_resourceWords.Left(type);

    /// <summary>Of a word of items and rewards, like "GOLD".</summary>
    public static UiResourceType GetResourceTypeFromItem(string? word) => word == null ? UiResourceType.Invalid : s_resourceWords.Right(word);

    /// <summary>
    /// Compares numbers, both ends included, so a new crafting material has to be numbered between
    /// these two members. One placed outside would also be left out of s_resources.
    /// </summary>
    public static bool IsCraftingMaterial(UiResourceType type) =>
        type is >= UiResourceType.CraftingMaterialIngredientCommon and <= UiResourceType.CraftingMaterialOreLegendary;

    /// <summary>
    /// A range by number as well; whatever lies within it is paired through
    /// MONSTER_MATERIAL_OFFSET.
    /// </summary>
    public static bool IsMonsterMaterial(UiResourceType type) =>
        type is >= UiResourceType.MonsterMaterialAssassinCrocodile and <= UiResourceType.MonsterMaterialSiegeRhino;

    /// <summary>
    /// Each family is a run of numbers from its common to its legendary member, so the rarity
    /// doesn't matter: CraftingMaterialOreCommon and CraftingMaterialOreLegendary both give Ore.
    /// </summary>
    public static UiCraftingMaterialType GetCraftingMaterialType(UiResourceType type) => type switch
    {
        >= UiResourceType.CraftingMaterialIngredientCommon and <= UiResourceType.CraftingMaterialIngredientLegendary => UiCraftingMaterialType.Ingredient,
        >= UiResourceType.CraftingMaterialMysticalCommon and <= UiResourceType.CraftingMaterialMysticalLegendary => UiCraftingMaterialType.Mystical,
        >= UiResourceType.CraftingMaterialOreCommon and <= UiResourceType.CraftingMaterialOreLegendary => UiCraftingMaterialType.Ore,
        _ => UiCraftingMaterialType.Invalid,
    };
}
