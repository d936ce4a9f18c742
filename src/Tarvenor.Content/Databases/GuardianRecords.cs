using Tarvenor.Rules.Tables;
using Tarvenor.Services.Assets.Records;
using Tarvenor.Ui.Framework.Converters;
using Tarvenor.Ui.Framework.Vocabulary;

namespace Tarvenor.Content.Databases;

/// Guardians, the chests with their material, and their gear.
static class GuardianRecords
{
    /// The look on the map for each evolution.
    static readonly int[] s_looks = [1, 1, 2, 2, 3, 3];

    public static List<GuardianAsset> All(MadeAssets made) =>
        [.. GuardianTable.All.Select(guardian => new GuardianAsset
        {
            Type = guardian.Id,
            PreviewAlpha = 0.5f,
            Levels = [.. s_looks.Select(look => new GuardianLevelData { PrefabLocation = made.FindIfMade($"Assets/Content/Guardians/{guardian.Id}{look}"), WmMonsterAssetNumber = look })],
            IconLocation = made.Find($"icons/guardian/{guardian.Id}"),
            FaceLocation = made.Find($"icons/guardian/{guardian.Id}"),
            MaterialIconLocation = made.Find($"icons/material/{guardian.Id}"),
            ShopTag = guardian.Id,
        })];

    public static List<GuardianChestAsset> Chests(MadeAssets made) =>
        [.. new[] { UiGuardianType.Assassin, UiGuardianType.Elemental, UiGuardianType.Healer, UiGuardianType.Siege, UiGuardianType.Underworld }
            .Select(type => new GuardianChestAsset { GaurdianAttribute = type.ToString(), IconLocation = made.Find($"icons/reward/guardian_{type}") })];

    /// A skill shows what it improves.
    public static List<CustomAsset> Skills(MadeAssets made) =>
        [.. GuardianTable.All.SelectMany(guardian => guardian.Battle.Select(t => (Id: guardian.BattleSkillId(t), Target: t)).Append((Id: guardian.CitySkillId, Target: guardian.CityBoost)))
            .Select(skill => new CustomAsset { Name = skill.Id, IconLocation = made.Find(ModifierRecords.IconOf(UiEnumHelper.Convert(skill.Target))) })];

    public static List<GuardianGearIconAsset> Gear(MadeAssets made) =>
        [.. Enum.GetValues<UiGuardianGearSlot>().Except([UiGuardianGearSlot.Invalid]).Select(slot => new GuardianGearIconAsset
        {
            Slot = slot,
            IconsByRarity = new(
                new(made.Find($"icons/gear/{slot}_Common")), new(made.Find($"icons/gear/{slot}_Epic")), new(made.Find($"icons/gear/{slot}_Legendary"))),
        })];
}
