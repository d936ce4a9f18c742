/*
 * Crafts, claims, equips and salvages gear without a server. The orders read the present state
 * from the model, build wire messages and dispatch them through the signals; the service keeps
 * nothing but its ID counter. Crafting therefore works only if the model takes in the task that
 * CraftGear dispatches, because ClaimGear looks for it there. No timer runs: a task is done when
 * the server time reaches its finishing time, and it stays in the forge until it is claimed or
 * cancelled.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.Services;
using Tarvenor.Model.CityResources;
using Tarvenor.Net;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Proto.Response.GuardianGearState;

namespace Tarvenor.Model.Gear;

/// <summary>Offline double of the gear service. It works on the gear of the model, crafts in half a minute, and neither charges nor gives anything.</summary>
public sealed class FakeGuardianGearService : FakeService, IGuardianGearService
{
    const int CRAFTING_TIME_SECONDS = 30;

    static readonly Type[] s_associatedResponses = [typeof(Resp.GuardianGearList), typeof(Resp.CraftingProgressItemList), typeof(Resp.GuardianGear)];

    /// <summary>
    /// Tasks and finished pieces draw from the same counter: a first task gets 9000, and the piece
    /// claimed from it 9001.
    /// </summary>
    long m_nextId = 9_000;

    [Inject] public GuardianGearDataModel Model { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }
    [Inject] public GuardianGearCraftingProgressListReceivedSignal CraftingProgressListReceivedSignal { get; set; }
    [Inject] public GuardianGearClaimedMessageReceivedSignal ClaimedMessageReceivedSignal { get; set; }
    [Inject] public GuardianGearChangedMessageReceivedSignal ChangedMessageReceivedSignal { get; set; }

    public override string ServiceName => GuardianGearService.SERVICE_NAME;
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise<Resp.CraftingProgressItemList> CraftGear(string gearId, IReadOnlyList<ResourceCost> expectedCosts)
    {
        // A task that is finished but not yet claimed still blocks the forge.
        if (Model.GetCraftingProgressList().Count > 0) return Refuse<Resp.CraftingProgressItemList>("The forge is busy", "craft");
        long now = ServerTimeModel.CurrentTime;
        return SetTask(new() { uniqueId = m_nextId++, itemId = gearId, craftingStartedAt = now, craftingFinishedAt = now + CRAFTING_TIME_SECONDS });
    }

    public Promise<Resp.ClaimedGuardianGear> ClaimGear(long uniqueId)
    {
        var task = Model.GetCraftingProgressList().FirstOrDefault(task => task.UniqueId == uniqueId);
        // A null GearId marks the default value that FirstOrDefault gives when no task has this
        // ID. A task begun at 1000 finishes at 1030 and can be claimed from 1030 on, that second
        // included.
        if (task.GearId == null || task.CraftingFinishedAtTimestamp > ServerTimeModel.CurrentTime)
            return Refuse<Resp.ClaimedGuardianGear>("There is nothing to claim", "claim");
        // Empties the forge first, so the same task cannot be claimed twice. The local variable
        // still holds what the piece is made from.
        SetTask(null);
        // Each modifier gets the top of its range, so pieces of the same kind come out alike and
        // nothing is left to chance.
        var bonuses = Model.GetGearDefinition(task.GearId)!.ModifierRanges
            .Select(range => new GuardianGearModifier(range.ModifierTarget, (float)range.MaxRelativeValue, 0));
        var made = new GuardianGear(m_nextId++, task.GearId, 0, [.. bonuses], UiGuardianGearState.Unequipped);
        // Two signals go out: the changed message from Save, then the claimed message. Each
        // carries a message of its own, so listeners of one cannot alter the other's.
        Save(made, 0, isWorn: false);
        var answer = new Resp.ClaimedGuardianGear { claimedGear = Message(made, 0, isWorn: false) };
        ClaimedMessageReceivedSignal.Dispatch(answer, ServerActionType.SAVE);
        return Answer(answer);
    }

    /// <summary>
    /// The ID is not read, because the forge holds one task at most. An empty forge is not refused;
    /// the empty list is just sent again.
    /// </summary>
    public Promise<Resp.CraftingProgressItemList> CancelCrafting(long uniqueId) => SetTask(null);
    /// <summary>
    /// The answer is empty whatever the model holds, and no signal is sent, so the model's gear
    /// stays as it is.
    /// </summary>
    public Promise<Resp.GuardianGearList> GetUnequippedGuardianGear() => Answer(new Resp.GuardianGearList { isEmpty = true });

    public Promise<Resp.GuardianGear> EquipGear(long uniqueGuardianId, GuardianGear gear)
    {
        var slot = Model.GetGearDefinition(gear.DefinitionId)?.Slot;
        // A guardian wears one piece per slot, so whatever is worn in the slot of the new piece
        // has to come off.
        var replaced = Model.GetEquippedGear(uniqueGuardianId).FirstOrDefault(worn => Model.GetGearDefinition(worn.DefinitionId)?.Slot == slot);
        // Taken off before the new piece is put on, so that the slot is never filled twice. If the
        // piece is already worn, it is itself the one found: it is sent as taken off and then as
        // worn again.
        if (replaced != null) Save(replaced, uniqueGuardianId, isWorn: false);
        return Answer(Save(gear, uniqueGuardianId, isWorn: true));
    }

    /// <summary>
    /// Searches only what this guardian wears, so a piece worn by another is refused.
    /// </summary>
    public Promise<Resp.GuardianGear> UnequipGear(long uniqueGuardianId, long uniqueGearId) =>
        Model.GetEquippedGear(uniqueGuardianId).FirstOrDefault(worn => worn.UniqueId == uniqueGearId) is { } gear
            ? Answer(Save(gear, uniqueGuardianId, isWorn: false))
            : Refuse<Resp.GuardianGear>("The guardian does not wear it", "unequip");

    public Promise<Resp.GuardianGear> SalvageGear(long uniqueGearId)
    {
        var gear = Model.GetUnequippedGear().Concat(Model.GetAllEquippedGear()).FirstOrDefault(held => held.UniqueId == uniqueGearId);
        if (gear == null) return Refuse<Resp.GuardianGear>("There is no such piece", "salvage_by_ids");
        // The message repeats the guardian and the state that the piece has now, so the deletion
        // describes it as it was held. The answer below stays empty.
        ChangedMessageReceivedSignal.Dispatch(Message(gear, gear.GuardianId, gear.State == UiGuardianGearState.Equipped), ServerActionType.DELETE);
        return Answer(new Resp.GuardianGear());
    }

    /// <summary>
    /// Sends the whole content of the forge, so a null task clears it. The list travels only in the
    /// signal; the answer to the caller is empty.
    /// </summary>
    Promise<Resp.CraftingProgressItemList> SetTask(Resp.CraftingProgressItem? task)
    {
        CraftingProgressListReceivedSignal.Dispatch(new() { isEmpty = task == null, craftingProgressItem = task == null ? [] : [task] }, ServerActionType.SAVE);
        return Answer(new Resp.CraftingProgressItemList());
    }

    /// <summary>
    /// Builds the message twice, so the caller's answer is a different object from the one that the
    /// listeners receive.
    /// </summary>
    Resp.GuardianGear Save(GuardianGear gear, long guardian, bool isWorn)
    {
        ChangedMessageReceivedSignal.Dispatch(Message(gear, guardian, isWorn), ServerActionType.SAVE);
        return Message(gear, guardian, isWorn);
    }

    /// <summary>
    /// Guardian and wearing state come from the parameters and not from the piece, because callers
    /// use this to announce a state that the piece does not have yet.
    /// </summary>
    static Resp.GuardianGear Message(GuardianGear gear, long guardian, bool isWorn) => new()
    {
        uniqueId = gear.UniqueId,
        gearId = gear.DefinitionId,
        guardianId = guardian,
        state = isWorn ? GuardianGearState_EQUIPPED : GuardianGearState_NOT_EQUIPPED,
        modifiers = [.. gear.Modifiers.Select(each => new Resp.GuardianGearModifierData
        {
            target = UiEnumHelper.Convert(each.Target),
            values = new() { factor = each.Factor, summand = each.Summand },
        })],
    };

    /// <summary>
    /// Nothing settles the returned promise, so code that waits for the result does not run after a
    /// refusal.
    /// </summary>
    Promise<T> Refuse<T>(string message, string method)
    {
        ShowException(message, method);
        return new();
    }
}
