/*
 * Builds the stats bar in code: a headline, three alternative panels in one column, and the bar
 * for the march size. Bar creates all three panels up front and puts them into a mapping from
 * march type to panel, from which UiMarchSetupStatsBar later activates one. The battle panel gets
 * its rows from the stat table, while the farm and hunt panels have fixed ones.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Loops;
using static Tarvenor.Ui.Screens.MarchSetups.Armies.UiMarchSetupViewModel.UiMarchSetupType;

namespace Tarvenor.Ui.Screens.MarchSetups.Stats;

/// <summary>Builds the numbers of the army.</summary>
static class StatParts
{
    /// <summary>
    /// Each entry becomes one row of the battle panel, in this order. A stat that the view model
    /// calls relevant needs an entry here to have a row.
    /// </summary>
    static readonly (UiTroopStat Stat, string Key, string Icon)[] s_stats =
    [
        (UiTroopStat.BattleDamage, "base.label.attack", "modifier/MODIFIER_TROOP_FIELD_DAMAGE"),
        (UiTroopStat.SiegeDamage, "base.setuparmy.stat_siege", "modifier/MODIFIER_TROOP_SIEGE_DAMAGE"),
        (UiTroopStat.Defense, "base.label.defense", "modifier/MODIFIER_TROOP_DEFENSE"),
        (UiTroopStat.Loot, "base.label.loot_capacity", "modifier/MODIFIER_LOOT_CAPACITY"),
        (UiTroopStat.ConstructionPoints, "base.setuparmy.stat_work", "alliancebuilding/march_construct"),
    ];

    public static UiMarchSetupStatsBar Bar(SceneObject column)
    {
        var block = column.Column(name: "Army");
        var headline = block.Section(UiTextTools.Localize("base.label.army")).SceneObject;
        var panels = block.Column(0, name: "Numbers");
        var (attack, farm, hunt) = (Battle(panels), Farm(panels), Hunt(panels));
        var size = block.Bar(0, Theme.Gold400);
        return block.Add<UiMarchSetupStatsBar>(bar =>
        {
            bar.m_headline = headline;
            bar.m_numbers = panels;
            bar.m_size = size;
            // The animation sits on the size bar's own object, so the warning moves that bar and
            // not the whole block.
            bar.m_marchFullHintAnimator = size.SceneObject.Pulse();
            bar.m_contentsMapping = block.Add<UiMappingMarchSetupTypeToStatsBarContent>(m =>
            {
                // Keys and values pair up by position, so both lists must change together: Farming
                // is second and gets farm, Attack is fourth and gets attack. Reinforcement and the
                // other types left out have no panel.
                m.m_keyList =
                [
                    Monster, Farming, AllianceBuildingFarming, Attack, RallyPvE, AllianceBuildingConstruction, AllianceBuildingGarrison,
                    AllianceBuildingDestruct, AllianceBuildingRepair, ThroneWarsLocationGarrison,
                ];
                m.m_valList = [hunt, farm, farm, attack, attack, attack, attack, attack, attack, attack];
            });
        });
    }

    /// <summary>Draws attention to something, when it is told to.</summary>
    public static UiTimedScaleHalfSineAnimation Pulse(this SceneObject o) => o.Add<UiTimedScaleHalfSineAnimation>(pulse =>
    {
        pulse.m_repeatDuration = 0.3f;
        pulse.m_strength = new(0.02f, 0.15f, 0);
        pulse.m_repeatTimes = 0;
    });

    static UiMarchSetupStatsBarContentAttack Battle(SceneObject panels)
    {
        var panel = panels.Column(0, name: "Battle");
        var mapping = panel.Add<UiMappingTroopStatToStatsBarAttribute>(m =>
        {
            // Both lists come from the same table, so a stat and its row share an index, which
            // CallForAllActive relies on.
            m.m_keyList = [.. s_stats.Select(stat => stat.Stat)];
            m.m_valList = [.. s_stats.Select(stat => Attribute(panel, stat.Key, stat.Icon))];
        });
        return panel.Add<UiMarchSetupStatsBarContentAttack>(content =>
        {
            content.m_statsMapping = mapping;
            // ShowStat looks a stat up here to decide whether its value gets the seconds suffix.
            content.m_statsInSeconds = [UiTroopStat.ConstructionPoints];
        });
    }

    static UiMarchSetupStatsBarContentFarm Farm(SceneObject panels)
    {
        var panel = panels.Column(0, name: "Load");
        return panel.Add<UiMarchSetupStatsBarContentFarm>(
            content => content.m_lootAttribute = Attribute(panel, "base.label.loot_capacity", "modifier/MODIFIER_LOOT_CAPACITY"));
    }

    static UiMarchSetupStatsBarContentMonster Hunt(SceneObject panels)
    {
        var panel = panels.Column(0, name: "Power");
        return panel.Add<UiMarchSetupStatsBarContentMonster>(content =>
        {
            // Only the value texts are kept, because UpdateContent rewrites them; the labels stay
            // as they are built here.
            content.m_marchPowerValue = panel.Stat(UiTextTools.Localize("base.setuparmy.own_power"), "", "symbol/power").Value;
            content.m_targetPowerValue = panel.Stat(UiTextTools.Localize("base.setuparmy.target_power"), "", "other/hunt_beasts").Value;
        });
    }

    static UiMarchSetupStatsBarAttribute Attribute(SceneObject panel, string key, string icon)
    {
        var stat = panel.Stat(UiTextTools.Localize(key), "", icon);
        // The sign is kept as an object of its own, so that IsBoosted can switch it without
        // touching the number.
        var boost = stat.SceneObject.Sign(Sign.Up, Theme.Positive, Theme.SmallSign);
        return stat.Add<UiMarchSetupStatsBarAttribute>(attribute => (attribute.m_value, attribute.m_boostIndicator) = (stat.Value, boost.SceneObject));
    }
}
