using Tarvenor.Server.Services.Guardians;

namespace Tarvenor.Server.Services.Battles;

/// <summary>The troops and modifiers of one participant in a fight.</summary>
/// <param name="Owner">The player or bot; 0 for the inhabitants of a dungeon.</param>
/// <param name="Guardian">Null if there is none. The guardian of a bot may not be stored.</param>
/// <param name="Modifiers">The owner's modifiers for battles, without those of the guardian.</param>
/// <param name="FreeBeds">The free beds in the owner's hospital. Negative if more wounded are on their way there than find a bed.</param>
sealed record Force(
    long Owner, IReadOnlyList<(Shr.TroopId Id, int Amount)> Troops, GuardianRow? Guardian, IReadOnlyList<Shr.Modifier> Modifiers, long FreeBeds);
