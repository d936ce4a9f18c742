/*
 * Answers a player's requests for the forge and for gear. Forge runs the single crafting task,
 * Equipment decides who may wear what, and GearBook holds the pieces. Their refusals are
 * exceptions that pass through here, so the code after such a call runs only on success.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Services.Resources;

namespace Tarvenor.Server.Services.Gear;

/// <summary>Crafts, equips and salvages the gear of guardians.</summary>
[GameService("guardians/gear")]
sealed class GearService(GearBook gear, Forge forge, Equipment equipment, ResourceBook resources)
{
    /// <summary>The costs that the client sends are ignored.</summary>
    [Method("craft")]
    Answer Craft(long player, Req.ItemToCraft request)
    {
        // The plan is looked up first, so an unknown id is refused before the forge takes any
        // payment.
        forge.Start(player, gear.Plan(request.itemId));
        return forge.Progress(player);
    }

    /// <summary>The client only displays the response. Its state is changed by pushes.</summary>
    [Method("claim")]
    Answer Claim(long player, Req.ClaimByLongId request, PushQueue push)
    {
        var piece = GearBook.Message(forge.Claim(player, request.id));
        push.Save(player, piece);
        // Claiming has removed the task, so this pushes an empty forge.
        push.Save(player, forge.Progress(player));
        return new Resp.ClaimedGuardianGear { claimedGear = piece };
    }

    [Method("cancel")]
    Answer Cancel(long player, Req.CancelCrafting request)
    {
        // Here the item id is that of the running task, whereas crafting takes the id of a plan.
        forge.Cancel(player, request.itemId);
        return forge.Progress(player);
    }

    [Method("list_unequipped")]
    Answer ListUnequipped(long player) => GearBook.List(gear.Inventory(player));

    /// <summary>
    /// Without consent to bind, only an unworn piece that is already bound to this guardian passes;
    /// an unbound one is refused.
    /// </summary>
    [Method("equip")]
    Answer Equip(long player, Req.EquipGear request, PushQueue push) =>
        GearBook.Message(equipment.Equip(player, request.guardianId, request.gearId, mayBind: false, push));

    [Method("bind_equip")]
    Answer BindAndEquip(long player, Req.EquipGear request, PushQueue push) =>
        GearBook.Message(equipment.Equip(player, request.guardianId, request.gearId, mayBind: true, push));

    [Method("unequip")]
    Answer Unequip(long player, Req.EquipGear request) => GearBook.Message(equipment.Unequip(player, request.guardianId, request.gearId));

    /// <summary>Worn pieces can be salvaged, too. A single unknown id refuses the whole request, and duplicate ids count once.</summary>
    [Method("salvage_by_ids")]
    Answer Salvage(long player, Req.ItemIds request, PushQueue push)
    {
        // The array forces all lookups before the first removal. If they ran lazily in the loop,
        // an unknown id could refuse the request after earlier pieces were gone.
        var salvaged = request.Ids.Distinct().Select(id => gear.Own(player, id)).Select(piece => (Piece: piece, Plan: gear.Plan(piece.Plan))).ToArray();
        if (salvaged.Length == 0) throw Refusal.UnknownId();
        foreach (var (piece, plan) in salvaged)
        {
            gear.Remove(piece);
            push.Delete(player, GearBook.Message(piece));
            foreach (var material in plan.salvageAmounts) resources.Add(player, material.resourceName, material.amount);
        }
        return Answer.Ack;
    }
}
