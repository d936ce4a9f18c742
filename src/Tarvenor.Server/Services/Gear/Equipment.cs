using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Resources;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.Gear;

/// <summary>Equips guardians with gear. Each slot holds one piece.</summary>
sealed class Equipment(GearBook gear, GuardianBook guardians, ResourceBook resources)
{
    /// <summary>Moves the previous piece of the slot to the inventory.</summary>
    /// <param name="mayBind">True if the player has agreed to pay for binding. Pieces that are bound already cost nothing.</param>
    public GearRow Equip(long player, long guardianId, long gearId, bool mayBind, PushQueue push)
    {
        var guardian = guardians.Find(player, guardianId) ?? throw Refusal.UnknownId();
        var piece = gear.Own(player, gearId);
        var plan = gear.Plan(piece.Plan);
        bool isBound = piece.Guardian != 0;
        if (isBound && piece.Guardian != guardian.Id) throw GearRefusal.BoundToAnother();
        if (piece.IsWorn || !isBound && !mayBind) throw Refusal.WrongState();
        if (guardian.Level < gear.LevelToWear(plan)) throw GearRefusal.GuardianTooLow();
        if (!isBound) resources.Pay(player, Price.In(GuardianBook.Material(guardians.KindOf(guardian)), plan.requiredMonsterMaterialToBind));

        if (gear.WornBy(player, guardian.Id).FirstOrDefault(worn => gear.Plan(worn.Plan).gearSlot == plan.gearSlot) is { } replaced)
        {
            gear.TakeOff(replaced);
            push.Save(player, GearBook.Message(replaced));
        }
        gear.PutOn(piece, guardian.Id);
        return piece;
    }

    /// <summary>Allowed with a full inventory, too.</summary>
    public GearRow Unequip(long player, long guardianId, long gearId)
    {
        var piece = gear.Own(player, gearId);
        if (!piece.IsWorn || piece.Guardian != guardianId) throw Refusal.WrongState();
        gear.TakeOff(piece);
        return piece;
    }
}
