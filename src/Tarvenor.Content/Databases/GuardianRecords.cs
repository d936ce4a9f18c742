/*
 * Turns the guardian table and a few fixed lists into asset records for guardians, their monster
 * forms, chests, skills and gear. Each method derives asset paths from ids or enum names, with
 * FigureAssets for models, materials and controllers, and resolves them through MadeAssets.Find,
 * which reports a path that no bundle contains. The methods share only the read-only tables below
 * and can be called in any order. Skills are gathered from the battle targets and the city boost
 * of all guardians and then made distinct, so two guardians that improve the same value yield one
 * record.
 */
using Tarvenor.Rules.Tables;
using Tarvenor.Services.Assets.Records;
using Tarvenor.Vocabulary;
using Tarvenor.Vocabulary.Converters;
using Tarvenor.WorldMap.Figures;

namespace Tarvenor.Content.Databases;

/// <summary>The assets of guardians, their material chests and their gear.</summary>
static class GuardianRecords
{
    /// <summary>The model on the map for each evolution.</summary>
    static readonly int[] s_looks = [1, 1, 2, 2, 3, 3];
    /// <summary>The highest monster level for each model.</summary>
    static readonly int[] s_monsterLevels = [7, 14, 100];

    /// <summary>The material for each state, and the finish whose animations it uses.
    /// A guardian that will be sacrificed looks different, but still breathes.</summary>
    static readonly (UiGuardianState State, FigureFinish Finish, FigureFinish Moves)[] s_states =
    [
        (UiGuardianState.NotSummoned, FigureFinish.Stone, FigureFinish.Stone), (UiGuardianState.Summoned, FigureFinish.Awake, FigureFinish.Awake),
        (UiGuardianState.Captured, FigureFinish.Captive, FigureFinish.Captive), (UiGuardianState.ToBeSacrificed, FigureFinish.Burnt, FigureFinish.Captive),
        (UiGuardianState.Sacrificed, FigureFinish.Burnt, FigureFinish.Burnt), (UiGuardianState.Released, FigureFinish.Awake, FigureFinish.Awake),
    ];

    /// <summary>
    /// The position in s_looks is the evolution, so the third and fourth entries both get model 2,
    /// and WmMonsterAssetNumber repeats that model's number. Materials depend on the state alone,
    /// while controllers also depend on the guardian. ToBeSacrificed, for example, combines the
    /// Burnt material with the guardian's Captive controller.
    /// </summary>
    public static List<GuardianAsset> All(MadeAssets made) =>
        [.. GuardianTable.All.Select(guardian => new GuardianAsset
        {
            Type = guardian.Id,
            PreviewAlpha = 0.5f,
            Levels =
            [
                .. s_looks.Select(look =>
                    new GuardianLevelData { PrefabLocation = made.Find(FigureAssets.Guardian(guardian.Id, look)), WmMonsterAssetNumber = look }),
            ],
            States =
            [
                .. s_states.Select(s => new GuardianStateData
                {
                    State = s.State,
                    MaterialLocation = made.Find(FigureAssets.Material(s.Finish)),
                    AnimatorLocation = made.Find(FigureAssets.Controller(guardian.Id, s.Moves)),
                }),
            ],
            IconLocation = made.Find($"icons/guardian/{guardian.Id}"),
            FaceLocation = made.Find($"glyphs/guardian/{guardian.Id}"),
            MaterialIconLocation = made.Find($"icons/material/{guardian.Id}"),
            ShopTag = guardian.Id,
        })];

    /// <summary>
    /// The model number is the position in s_monsterLevels plus one: levels up to 7 use model 1, 8
    /// to 14 model 2, and 15 to 100 model 3. The bounds must stay in ascending order to keep these
    /// ranges.
    /// </summary>
    public static List<MonsterAsset> Monsters(MadeAssets made) =>
        [.. GuardianTable.All.Select(guardian => new MonsterAsset
        {
            Type = guardian.Id,
            Levels =
            [
                .. s_monsterLevels.Select((to, i) =>
                    new MonsterLevelData { ToLevel = to, PrefabLocation = made.Find(FigureAssets.Monster(guardian.Id, i + 1)) }),
            ],
        })];

    /// <summary>
    /// The enum name is both the attribute and the end of the path, so Healer needs
    /// icons/reward/guardian_Healer. ItemIcons refers to the same five pictures by literal names,
    /// which must change together with these.
    /// </summary>
    public static List<GuardianChestAsset> Chests(MadeAssets made) =>
        [.. new[] { UiGuardianType.Assassin, UiGuardianType.Elemental, UiGuardianType.Healer, UiGuardianType.Siege, UiGuardianType.Underworld }
            .Select(type => new GuardianChestAsset { GaurdianAttribute = type.ToString(), IconLocation = made.Find($"icons/reward/guardian_{type}") })];

    /// <summary>A skill has the icon of the value that it improves.</summary>
    public static List<CustomAsset> Skills(MadeAssets made) =>
        [.. GuardianTable.All.SelectMany(guardian => guardian.Battle.Append(guardian.CityBoost)).Distinct().Select(target => new CustomAsset
        {
            Name = GuardianKind.SkillId(target),
            IconLocation = made.Find(ModifierRecords.IconOf(UiEnumHelper.Convert(target))),
        })];

    /// <summary>Without background plates, because gear icons have their own.</summary>
    public static List<GuardianGearIconAsset> Gear(MadeAssets made) =>
        [.. Enum.GetValues<UiGuardianGearSlot>().Except([UiGuardianGearSlot.Invalid]).Select(slot => new GuardianGearIconAsset
        {
            Slot = slot,
            IconsByRarity = new(
                new(made.Find($"glyphs/gear/{slot}_Common")), new(made.Find($"glyphs/gear/{slot}_Epic")), new(made.Find($"glyphs/gear/{slot}_Legendary"))),
        })];
}
