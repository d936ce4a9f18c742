/*
 * Finds divine powers by id, the temple level that opens them, and the type of a modifier by its
 * target. IndexDivinePowers empties the four dictionaries and fills them anew from m_staticData,
 * with ReadTrees walking the research trees. The getters for powers hand out the live
 * dictionaries, so a caller that keeps one sees it change at the next indexing. Donation rules are
 * read directly from m_staticData.
 */
using Tarvenor.Model;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Frame.StartupData;

/// <summary>Divine powers of the temples and of alliances, and what modifiers are.</summary>
public sealed partial class StartupDataModel
{
    readonly Dictionary<string, Resp.DivinePower> m_divinePowersById = [];
    readonly Dictionary<string, Resp.DivinePower> m_allianceDivinePowersById = [];
    /// <summary>
    /// Shared by temple and alliance powers. An id found in both keeps the level from the temple
    /// trees, since those are read first.
    /// </summary>
    readonly Dictionary<string, int> m_divinePowersTempleLevels = [];
    readonly Dictionary<UiModifierTarget, UiModifierType> m_modifierBaseDatas = [];

    public IReadOnlyDictionary<string, Resp.DivinePower> GetTempleDivinePowers() => m_divinePowersById;
    public IReadOnlyDictionary<string, Resp.DivinePower> GetAllianceDivinePowers() => m_allianceDivinePowersById;
    /// <summary>The temple level that opens the power; -1 for an unknown one.</summary>
    public int GetDivinePowerTempleLevel(string id) => m_divinePowersTempleLevels.GetValueOrDefault(id, -1);
    /// <summary>
    /// Invalid if the static data have no entry for the target.
    /// </summary>
    public UiModifierType GetModifierTypeByTarget(UiModifierTarget target) => m_modifierBaseDatas.GetValueOrDefault(target, UiModifierType.Invalid);

    public int GetAllianceDivinePowerDonationOptionCount() => m_staticData.allianceDivinePowerDonationOptionsCount;
    public List<Resp.AllianceDivinePowerDonationReward> GetDonationRewards() => m_staticData.allianceDivinePowerDonationRewards;
    public float GetDonationBonusWhenFavorite() => m_staticData.allianceDivinePowerFavoriteRewardsBonus;
    /// <summary>In seconds. A longer cooldown keeps the player from donating.</summary>
    public int GetDonationCooldownLimit() => m_staticData.allianceDivinePowerDonationCooldownTimeLockThreshold;
    public float GetResetDonationCooldownCostPerMinute() => m_staticData.allianceDivinePowerDonationCooldownPerMinuteResetPremiumCost;

    void IndexDivinePowers()
    {
        // ReadTrees keeps what is already there, so without clearing, powers and levels from an
        // earlier load would win over the new ones.
        m_divinePowersById.Clear();
        m_allianceDivinePowersById.Clear();
        m_divinePowersTempleLevels.Clear();
        m_modifierBaseDatas.Clear();
        ReadTrees(m_divinePowersById, m_staticData.templeOfProtectionTree, m_staticData.templeOfWarTree, m_staticData.templeOfWealthTree);
        ReadTrees(m_allianceDivinePowersById, m_staticData.allianceResearchTree, m_staticData.allianceBuildingResearchTree);
        Records.Apply(this, m_staticData.modifierData, data =>
        {
            // Targets that convert to Invalid are left out, or they would share one key.
            var target = UiEnumHelper.Convert(data.target);
            if (target != UiModifierTarget.Invalid) Records.AddOnce(this, m_modifierBaseDatas, target, UiEnumHelper.Convert(data.type));
        });
    }

    /// <summary>A power that several temple levels list belongs to the first one.</summary>
    void ReadTrees(Dictionary<string, Resp.DivinePower> powers, params Resp.TempleTreeInfo?[] trees)
    {
        // A missing tree counts as one without entries. "First" means the order of trees and
        // entries, not the lowest level: if an entry for level 5 stands before one for level 3 and
        // both list a power, it gets 5.
        foreach (var entry in trees.SelectMany(tree => tree?.entries ?? []))
            foreach (var power in entry.divinePowerList)
                if (powers.TryAdd(power.id, power)) m_divinePowersTempleLevels.TryAdd(power.id, entry.templeLevel);
    }
}
