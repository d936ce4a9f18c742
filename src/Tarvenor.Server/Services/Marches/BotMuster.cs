using Tarvenor.Rules;
using Tarvenor.Rules.Tables;
using Tarvenor.Server.Services.Battles;
using Tarvenor.Server.Services.Bots;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Marches;

/// <summary>Selects the troops for all marches of bots: never more than spies count in the bot's city.</summary>
sealed class BotMuster(MarchBook marches, BotGarrisons garrisons, GuardianBook guardians, StaticDataBook definitions)
{
    /// <summary>A bot whose city has fewer troops stays at home.</summary>
    public const int FEWEST_TROOPS = 20;

    /// <summary>The power of an army that is sent against an enemy, as a fraction of the enemy's.</summary>
    const double WEAKEST = 0.6, STRONGEST = 1.1;

    /// <summary>The protection of infantry in relation to its power.</summary>
    const double PROTECTION_PER_POWER = 5;

    /// <summary>True if the bot has no march, and enough troops for one.</summary>
    public bool IsFree(Bot bot) => marches.Of(bot.Id).Count == 0 && garrisons.ArmyOf(bot).Sum(troops => troops.Amount) >= FEWEST_TROOPS;

    /// <summary>Returns the power that the bot lacks to be a match for an enemy; 0 if it lacks none.</summary>
    /// <param name="power">The power of the enemy's troops.</param>
    public double Lack(Bot bot, double power) =>
        Math.Max(0, power * WEAKEST - garrisons.ArmyOf(bot).Sum(troops => (double)troops.Amount * definitions.Troop(troops.Id).power));

    /// <summary>Returns troops for an attack on players. A strong guardian leads fewer.</summary>
    /// <param name="power">The power of the enemy's troops.</param>
    public List<MarchTroop> RaidAgainst(double power, Bot bot, Random dice) => MarchAgainst(power - HelpOfGuardian(bot), bot, dice);

    /// <summary>Returns troops for a march that are slightly weaker or stronger than an enemy, if the bot has so many.</summary>
    /// <param name="power">The power of the enemy's troops.</param>
    public List<MarchTroop> MarchAgainst(double power, Bot bot, Random dice, long most = int.MaxValue)
    {
        double size = power * double.Lerp(WEAKEST, STRONGEST, dice.NextDouble()) / TroopTable.Power.At(BotArmies.Tier(bot));
        return March(bot, (long)Math.Max(FEWEST_TROOPS, Math.Min(size, most)));
    }

    /// <summary>Returns troops for a march, with a fraction of the bot's undamaged army.</summary>
    public List<MarchTroop> MarchOf(Bot bot, int part) => March(bot, BotArmies.SizeOf(bot) / part);

    /// <summary>Returns so many troops of the city, or all if it has fewer.</summary>
    public List<MarchTroop> March(Bot bot, long size)
    {
        List<MarchTroop> army = [.. garrisons.ArmyOf(bot).Select(troops => new MarchTroop { Id = troops.Id, Ready = troops.Amount })];
        long all = army.Sum(troops => (long)troops.Ready), left = Math.Min(size, all);
        foreach (var troops in army)
        {
            int part = (int)(troops.Ready * left / all);
            (all, left, troops.Ready) = (all - troops.Ready, left - part, part);
        }
        army.RemoveAll(troops => troops.Ready == 0);
        return army;
    }

    /// <summary>Returns the power of the troops that the bot's guardian replaces on a march.</summary>
    double HelpOfGuardian(Bot bot) => garrisons.Of(bot.Id).Guardian is { } guardian
        ? GuardianRules.Stats(guardians.KindOf(guardian), guardian.Level).protection / PROTECTION_PER_POWER : 0;
}
