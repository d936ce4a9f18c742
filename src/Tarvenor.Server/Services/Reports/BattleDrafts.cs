/*
 * Turns a finished `Fight` into a report for the attacker or the defender. The side's summary is
 * chosen first, because it decides more than the headline: if the reader's army had no survivors,
 * `Of` replaces the enemy's values with the bare list from `Unseen`. Otherwise both sides get full
 * values from `Values`, which builds on `SideReports`. At the end, `Of` adjusts the header for
 * fights over the throne or an alliance building.
 */
using Tarvenor.Rules.Battles;
using static Tarvenor.Proto.Shared.ReportSummary;

namespace Tarvenor.Server.Services.Reports;

/// <summary>Creates the reports of a fight, one for each side.</summary>
sealed class BattleDrafts(SideReports sides)
{
    /// <summary>Clients recognise a battle in a dungeon by this name.</summary>
    const string DUNGEON = "DUNGEON";

    public Resp.Report ForAttacker(Fight fight) => Of(fight, AttackersSummary(fight), fight.Defender.Leader);
    public Resp.Report ForDefender(Fight fight) => Of(fight, DefendersSummary(fight), fight.Attacker.Leader);

    /// <summary>
    /// `enemy` is the leader of the side opposite the reader and also goes into the header. It is
    /// null if that side has no people, as with the inhabitants of a dungeon.
    /// </summary>
    Resp.Report Of(Fight fight, Shr.ReportSummary summary, Shr.PlayerInfo? enemy)
    {
        // The summary tells whose report this is, so only the other side is ever hidden. A
        // defender without survivors still sees his own losses in full, but not the attacker's
        // army.
        var report = ReportDraft.Of(summary, new()
        {
            reportType = Shr.ReportType.ReportType_BATTLE_REPORT,
            battleReport = new()
            {
                enemy = enemy,
                attacker = summary is ReportSummary_FAILURE_DEFENDING_CITY_NO_SURVIVORS or ReportSummary_FAILURE_DEFENDING_FARMING_GROUND_NO_SURVIVORS
                    ? Unseen(fight.Outcome.Attacker, fight.Attacker) : Values(fight.Outcome.Attacker, fight.Attacker),
                defender = summary is ReportSummary_FAILURE_ATTACKING_CITY_NO_SURVIVORS or ReportSummary_FAILURE_ATTACKING_FARMING_GROUND_NO_SURVIVORS
                    ? Unseen(fight.Outcome.Defender, fight.Defender) : Values(fight.Outcome.Defender, fight.Defender),
                lootItem = [.. fight.Loot],
                attackerCity = fight.Attacker.City,
                defenderCity = fight.Defender.City,
                battleGround = fight.Place,
                capturedGuardian = fight.CapturedGuardian,
                troopOwners = [.. fight.Attacker.People, .. fight.Defender.People],
                dungeonApostateInfo = fight.Apostate,
                battlePhaseResults = [.. fight.Outcome.Phases],
                leadingAttacker = fight.Attacker.Leader,
                leadingDefender = fight.Defender.Leader,
                allianceBuildingInfo = fight.Building,
            },
        }, fight.Place, enemy, name: fight.Apostate == null ? "" : DUNGEON);
        // The draft must come with a header and summary data, because the lines below change them
        // in place.
        var data = report.header!.summaryData!;
        if (fight.IsForThrone) data.placeableType = Shr.PlaceableType.PlaceableType_THRONE_WARS_LOCATION;
        // Runs after the check for the throne, so a building replaces the throne's type if a fight
        // has both.
        if (fight.Building is not { } building) return report;
        (data.placeableType, data.allianceBuildingType) = (Shr.PlaceableType.PlaceableType_ALLIANCE_BUILDING, building.type);
        return report;
    }

    /// <summary>If nobody has come back, the reader learns only who fought on the other side.</summary>
    static Shr.BattleValues Unseen(SideOutcome outcome, FightSide side)
    {
        // `Union` drops duplicates and adds participants who brought only a guardian: troops of
        // owners 0, 0 and 1 with a guardian of owner 2 give 0, 1 and 2.
        var owners = outcome.Troops.Select(fate => fate.Owner).Union(side.Guardians.Select(leader => leader.ownerIndex));
        // Only the owner's index is set. Amounts, modifiers, and damage and protection values are
        // left out, since they would reveal the enemy's strength.
        return new() { statistics = [.. owners.Select(owner => new Shr.BattleStatistics { troopOwnerIndex = owner })] };
    }

    Shr.BattleValues Values(SideOutcome outcome, FightSide side)
    {
        // `SideReports` supplies the statistics of troops and guardians; the totals of the whole
        // side are added here. The victory points are the side's `Strength` from the outcome.
        var values = sides.Of(outcome.Troops, side.Guardians);
        values.victoryPoints = outcome.Strength;
        values.modifiers = [.. side.Modifiers];
        values.damageValues = outcome.Damage;
        values.protectionValues = outcome.Protection;
        return values;
    }

    /// <summary>
    /// The first matching line wins, so the order matters. A lost army without survivors is tested
    /// before the fortifications and the extreme result; otherwise its report would show the
    /// defender's values. Farming grounds have no line for fortifications.
    /// </summary>
    static Shr.ReportSummary AttackersSummary(Fight fight) => (fight.IsForField, fight.Outcome) switch
    {
        (false, { AttackerWon: true, IsExtreme: true }) => ReportSummary_SUCCESS_ATTACKING_CITY_BY_EXTREME_DOMINANCE,
        (false, { AttackerWon: true }) => ReportSummary_SUCCESS_ATTACKING_CITY_BY_DOMINANCE,
        (false, { Attacker.IsWipedOut: true }) => ReportSummary_FAILURE_ATTACKING_CITY_NO_SURVIVORS,
        (false, { FortificationsHeld: true }) => ReportSummary_FAILURE_ATTACKING_CITY_FORTIFICATIONS_HELD,
        (false, { IsExtreme: true }) => ReportSummary_FAILURE_ATTACKING_CITY_BY_EXTREME_DOMINANCE,
        (false, _) => ReportSummary_FAILURE_ATTACKING_CITY_BY_DOMINANCE,
        (true, { AttackerWon: true, IsExtreme: true }) => ReportSummary_SUCCESS_ATTACKING_FARMING_GROUND_BY_EXTREME_DOMINANCE,
        (true, { AttackerWon: true }) => ReportSummary_SUCCESS_ATTACKING_FARMING_GROUND_BY_DOMINANCE,
        (true, { Attacker.IsWipedOut: true }) => ReportSummary_FAILURE_ATTACKING_FARMING_GROUND_NO_SURVIVORS,
        (true, { IsExtreme: true }) => ReportSummary_FAILURE_ATTACKING_FARMING_GROUND_BY_EXTREME_DOMINANCE,
        (true, _) => ReportSummary_FAILURE_ATTACKING_FARMING_GROUND_BY_DOMINANCE,
    };

    /// <summary>
    /// Here the fortifications come first. If they held and the attacker was wiped out, the
    /// defender reads `FORTIFICATIONS_HELD`, while the attacker reads `NO_SURVIVORS` for the same
    /// fight. A defender who lost all troops gets `NO_SURVIVORS` only if the attacker won, because
    /// the lines for a successful defence stand above it.
    /// </summary>
    static Shr.ReportSummary DefendersSummary(Fight fight) => (fight.IsForField, fight.Outcome) switch
    {
        (false, { FortificationsHeld: true }) => ReportSummary_SUCCESS_DEFENDING_CITY_FORTIFICATIONS_HELD,
        (false, { AttackerWon: false, IsExtreme: true }) => ReportSummary_SUCCESS_DEFENDING_CITY_BY_EXTREME_DOMINANCE,
        (false, { AttackerWon: false }) => ReportSummary_SUCCESS_DEFENDING_CITY_BY_DOMINANCE,
        (false, { Defender.IsWipedOut: true }) => ReportSummary_FAILURE_DEFENDING_CITY_NO_SURVIVORS,
        (false, { IsExtreme: true }) => ReportSummary_FAILURE_DEFENDING_CITY_BY_EXTREME_DOMINANCE,
        (false, _) => ReportSummary_FAILURE_DEFENDING_CITY_BY_DOMINANCE,
        (true, { AttackerWon: false, IsExtreme: true }) => ReportSummary_SUCCESS_DEFENDING_FARMING_GROUND_BY_EXTREME_DOMINANCE,
        (true, { AttackerWon: false }) => ReportSummary_SUCCESS_DEFENDING_FARMING_GROUND_BY_DOMINANCE,
        (true, { Defender.IsWipedOut: true }) => ReportSummary_FAILURE_DEFENDING_FARMING_GROUND_NO_SURVIVORS,
        (true, { IsExtreme: true }) => ReportSummary_FAILURE_DEFENDING_FARMING_GROUND_BY_EXTREME_DOMINANCE,
        (true, _) => ReportSummary_FAILURE_DEFENDING_FARMING_GROUND_BY_DOMINANCE,
    };
}
