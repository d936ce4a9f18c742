/*
 * Trains, heals and destroys troops without a server. Orders change the troops through Change,
 * which dispatches an edited copy, and later orders read the outcome back from the model. Training
 * and healing have one field each, m_production and m_healing, so one of each can run side by
 * side. A timer ends its run only if the field still holds the order it was started with;
 * cancelling clears the field, and the old timer then does nothing.
 */
using Tarvenor.Frame;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.Services;
using Tarvenor.Net;
using Tarvenor.Proto;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.Troops;

/// <summary>Offline double of the troops service. It works on the troops of the model, runs one training and one healing
/// at a time, and charges nothing.</summary>
public sealed class FakeTroopService : FakeService, ITroopService
{
    const int PRODUCTION_TIME_SECONDS = 3, HEAL_TIME_SECONDS = 30;

    static readonly Type[] s_associatedResponses = [typeof(Resp.Troop)];

    /// <summary>The running orders. A timer whose order is no longer here was cancelled.</summary>
    Resp.DelayedValueChange? m_production, m_healing;

    [Inject] public TroopDataModel Model { get; set; }
    [Inject] public TroopServiceChangedSignal ChangedSignal { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }
    [Inject] public IRoutineRunner RoutineRunner { get; set; }

    public override string ServiceName => TroopService.SERVICE_NAME;
    public override IReadOnlyList<Type> AssociatedResponses => s_associatedResponses;

    public Promise<Resp.Troop> Produce(Shr.TroopId troopType, int amount, int premiumCost)
    {
        if (m_production != null) return Refuse("There is already another production running", TroopService.METHOD_PRODUCE);
        // Catches a production that stands in the model although none was started here.
        if (Stored(troopType)?.produce != null) return Refuse($"Troops of the same type {troopType} are already in production", TroopService.METHOD_PRODUCE);
        // A paid order adds the troops at once and needs no timer, but it too is refused while a
        // production runs.
        if (premiumCost != 0) return Answer(Change(troopType, troop => troop.amount += amount));
        // This object identifies the run. If the training is cancelled and another begins before
        // the three seconds are over, the first timer finds a different order and leaves the new
        // one alone.
        var order = m_production = Order(amount, PRODUCTION_TIME_SECONDS);
        RoutineRunner.DelayedCall(PRODUCTION_TIME_SECONDS, () =>
        {
            if (m_production == order) EndProduction(troopType, amount);
        });
        // The record gets an order of its own, so that the one kept for the comparison is not
        // shared with the model.
        return Answer(Change(troopType, troop => troop.produce = Order(amount, PRODUCTION_TIME_SECONDS)));
    }

    public Promise<Resp.Troop> CancelTrain(Shr.TroopId troopType)
    {
        const string method = TroopService.METHOD_CANCEL_TRAIN;
        if (m_production == null) return Refuse("There is no production running to be cancelled", method);
        if (Stored(troopType) is not { } troop) return Refuse($"There are no troops of type {troopType} existing", method);
        // Delivers 0, so the troops in training are lost and the amount stays as it was.
        return troop.produce == null ? Refuse($"Troops of type {troopType} are not production", method) : Answer(EndProduction(troopType, 0));
    }

    public Promise<Resp.HealingTroops> Heal(IReadOnlyDictionary<UiTroopId, int> troops, int premiumCost)
    {
        if (m_healing != null)
        {
            ShowException("There is already another healing running", TroopService.METHOD_HEAL);
            return new();
        }
        // Serves only to recognise the run; its sum is not read, and the amounts that count are
        // set for each type below.
        var order = m_healing = Order(troops.Values.Sum(), HEAL_TIME_SECONDS);
        // Never more than lie in the hospital: asking for 80 when there are 50 heals 50, and a
        // negative number counts as 0.
        foreach (var (type, amount) in troops) Change(UiEnumHelper.Convert(type), troop => BeginHealing(troop, Math.Clamp(amount, 0, troop.inHospitalAmount)));
        // Has to follow the loop, because it completes what the loop began. It clears m_healing,
        // so the timer set below finds nothing left to do.
        if (premiumCost != 0) EndHealing(isHealed: true);
        RoutineRunner.DelayedCall(HEAL_TIME_SECONDS, () =>
        {
            if (m_healing == order) EndHealing(isHealed: true);
        });
        return Answer(new Resp.HealingTroops());
    }

    public Promise CancelHeal()
    {
        if (m_healing == null) ShowException("There is no healing to be cancelled", TroopService.METHOD_CANCEL_HEAL);
        else Answer(EndHealing(isHealed: false));
        return new();
    }

    /// <summary>Nobody helps offline.</summary>
    public Promise RequestHealingHelp() => new();

    public Promise Destroy(Shr.TroopId troopType, int amount)
    {
        // Stops at zero: destroying 15 of 10 leaves 0.
        Answer(Change(troopType, troop => troop.amount = Math.Max(0, troop.amount - amount)));
        return new();
    }

    /// <summary>
    /// Gives the model's own record, which is for reading only; changes go through Change.
    /// </summary>
    Resp.Troop? Stored(Shr.TroopId type) => Model.GetTroopByType(UiEnumHelper.Convert(type));

    Resp.DelayedValueChange Order(int amount, int seconds) =>
        new() { value = amount, startedAt = ServerTimeModel.CurrentTime, doneAt = ServerTimeModel.CurrentTime + seconds };

    /// <summary>
    /// Ends the run both for the timer and for a cancellation; they differ only in the number
    /// delivered.
    /// </summary>
    Resp.Troop EndProduction(Shr.TroopId type, int delivered)
    {
        m_production = null;
        return Change(type, troop =>
        {
            troop.amount += delivered;
            troop.produce = null;
        });
    }

    /// <summary>
    /// Moves troops without changing their total: of 50 in the hospital, 20 go to healing and 30
    /// remain.
    /// </summary>
    void BeginHealing(Resp.Troop troop, int amount)
    {
        troop.inHospitalAmount -= amount;
        troop.healingAmount = amount;
        troop.heal = Order(amount, HEAL_TIME_SECONDS);
    }

    Resp.HealingTroops EndHealing(bool isHealed)
    {
        m_healing = null;
        // The types are collected into an array first, because each Change sends a signal that may
        // alter the model's troops during the loop.
        Shr.TroopId[] healing = [.. Model.GetTroops().Where(troop => troop.heal != null).Select(troop => troop.troopId)];
        return new() { troops = [.. healing.Select(type => Change(type, Release))] };

        // Healed troops join the army, and cancelled ones go back to the hospital. The healing
        // amount has to be added before it is set to zero.
        void Release(Resp.Troop troop)
        {
            if (isHealed) troop.amount += troop.healingAmount;
            else troop.inHospitalAmount += troop.healingAmount;
            troop.healingAmount = 0;
            troop.heal = null;
        }
    }

    /// <summary>Changes a copy, because the model compares the new record with the stored one and then recycles that.</summary>
    Resp.Troop Change(Shr.TroopId type, Action<Resp.Troop> change)
    {
        // A type that the model does not hold yet starts from an empty record, so the first
        // training of a type needs no special case.
        var troop = Stored(type) is { } stored ? WireMessage.Read<Resp.Troop>(stored.ToBytes()) : new() { troopId = type };
        change(troop);
        ChangedSignal.Dispatch(troop, ServerActionType.SAVE);
        return troop;
    }

    /// <summary>
    /// Reports the reason through ShowException and leaves the new promise unsettled.
    /// </summary>
    Promise<Resp.Troop> Refuse(string message, string method)
    {
        ShowException(message, method);
        return new();
    }
}
