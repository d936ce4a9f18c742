using Tarvenor.Server.Services.Guardians;

namespace Tarvenor.Server.Services.Battles;

/// Troops that can fight, with everything that makes them stronger.
/// <param name="Owner">The player or bot to whom they belong; 0 for the inhabitants of a dungeon.</param>
/// <param name="Guardian">Null if none is with them. That of a bot need not be stored.</param>
/// <param name="Modifiers">The owner's bonuses that count in battle, without those of the guardian.</param>
/// <param name="FreeBeds">How many wounded the owner's hospital can take.</param>
sealed record Force(
    long Owner, IReadOnlyList<(Shr.TroopId Id, int Amount)> Troops, GuardianRow? Guardian, IReadOnlyList<Shr.Modifier> Modifiers, long FreeBeds);
