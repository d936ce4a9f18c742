using Tarvenor.Rules;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Reports;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Spies;

/// <summary>Fills in the findings of spies. Less accurate spies report less.</summary>
sealed class SpyFindings(StaticDataBook definitions)
{
    /// <summary>The minimum accuracy to report the kinds of troops, and the level of a guardian.</summary>
    const double NAMES_TROOPS = 0.4, KNOWS_GUARDIANS = 0.8;

    /// <summary>Adds resources, troops, fortifications and the guardian to a report.</summary>
    /// <param name="accuracy">1 for exact numbers.</param>
    public void Fill(Shr.SpyReport report, Force seen, IReadOnlyDictionary<Shr.ResourceName, long> goods, Shr.PlayerInfo owner, double accuracy, Random dice)
    {
        float tolerance = (float)Math.Round(1 - accuracy, 2);
        report.resources = new()
        {
            tolerance = tolerance,
            item = [.. goods.Where(part => part.Value > 0).Select(part => ReportDraft.Item(part.Key, Estimate(part.Value)))],
        };
        report.troops = Troops(isWall: false);
        report.fortifications = Troops(isWall: true);
        bool knowsLevel = accuracy >= KNOWS_GUARDIANS;
        report.guardians = new()
        {
            tolerance = tolerance,
            guardians = seen.Guardian is not { } guardian
                ? []
                : [new() { name = guardian.Key, level = knowsLevel ? guardian.Level : 0, evolution = knowsLevel ? guardian.Evolution : 0, owner = owner }],
        };

        Shr.SpiedTroops Troops(bool isWall)
        {
            Shr.TroopInfo[] troops =
            [
                .. seen.Troops.Where(troop => TroopWork.IsFortification(definitions.Troop(troop.Id)) == isWall)
                    .Select(troop => new Shr.TroopInfo { troopId = troop.Id, amount = (int)Math.Min(int.MaxValue, Estimate(troop.Amount)) }),
            ];
            return new() { tolerance = tolerance, troops = accuracy >= NAMES_TROOPS ? [.. troops] : [], totalAmount = troops.Sum(troop => (long)troop.amount) };
        }

        long Estimate(long amount) => SpyWork.Estimate(amount, tolerance, dice.NextDouble());
    }
}
