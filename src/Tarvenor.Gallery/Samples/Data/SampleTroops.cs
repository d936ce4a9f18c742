/*
 * Gives the sample player an army, and offers static methods that change it for particular views.
 * `Fill` runs while the context launches; the static methods reach the models through
 * `Context.Root` and therefore need a launched context. They write to the same models that were
 * filled before, so their effect lasts for the rest of the sample.
 */
using Tarvenor.Model.CityResources;
using Tarvenor.Model.Modifiers;
using Tarvenor.Model.Troops;
using Tarvenor.Ui.Framework.Views;
using static Tarvenor.Proto.Shared.TroopId;

namespace Tarvenor.Gallery.Samples.Data;

/// <summary>The sample player's army. Barracks, stronghold and hospital are idle, and some troops are wounded.</summary>
sealed class SampleTroops : ISampleData
{
    const int TRAINING_CAPACITY = 560;

    /// <summary>
    /// Ready and wounded are separate counts. The ready ones of the T1 ranged and T1 damager troops
    /// are repeated in `ChooseBarracks` and `BeginHealing`, so change them in both places.
    /// </summary>
    static readonly (Shr.TroopId Id, int Ready, int Wounded)[] s_troops =
    [
        (TroopId_TROOP_T1_DAMAGER, 2_480, 60), (TroopId_TROOP_T1_DEFENDER, 750, 0), (TroopId_TROOP_T1_RANGED, 1_250, 45), (TroopId_TROOP_T1_PLUNDERER, 300, 0),
        (TroopId_TROOP_T1_SIEGE, 40, 0), (TroopId_TROOP_T2_DAMAGER, 1_940, 32), (TroopId_TROOP_T2_RANGED, 410, 0), (TroopId_TROOP_T3_DEFENDER, 120, 8),
        (TroopId_UNDEAD_T1, 85, 0), (TroopId_FORTIFICATION_T1_DAMAGER, 400, 0),
        (TroopId_FORTIFICATION_T1_DEFENDER, 260, 0), (TroopId_FORTIFICATION_T2_DAMAGER, 50, 0),
    ];

    public void Fill(Binder binder, long now) =>
        binder.Get<TroopDataModel>().Initialize([.. s_troops.Select(t => new Resp.Troop { troopId = t.Id, amount = t.Ready, inHospitalAmount = t.Wounded })]);

    public void BindDoubles(Binder binder) => binder.Substitute<ITroopService, FakeTroopService>();

    /// <summary>Selects the barracks and gives them their capacity.</summary>
    /// <param name="inTraining">Above 0, an order of so many archers is running.</param>
    public static void ChooseBarracks(int inTraining = 0)
    {
        var binder = Context.Root!.Binder;
        // Looks the barracks up in the buildings model, so the city's sample must have been filled
        // in.
        SampleCity.Choose(UiBuildingType.Barracks);
        // The number in training is kept as a resource whose maximum is the capacity: an order of
        // 100 reads as 100 of 560. It is set for 0 too, since an idle barracks needs its capacity
        // as well.
        binder.Get<CityResourcesModel>().SetValue(
            new() { resourceName = nameof(Shr.ResourceName.ResourceName_CURRENT_TRAIN), amount = inTraining, maxAmount = TRAINING_CAPACITY });
        if (inTraining > 0) binder.Get<TroopDataModel>().Update(new() { troopId = TroopId_TROOP_T1_RANGED, amount = 1_250, produce = Running(inTraining) });
    }

    public static void BeginHealing() => Context.Root!.Binder.Get<TroopDataModel>().Update(
        new() { troopId = TroopId_TROOP_T1_DAMAGER, amount = 2_480, healingAmount = 150, heal = Running(150) });

    public static void RemoveAll() => Context.Root!.Binder.Get<TroopDataModel>().Initialize([]);

    /// <summary>Attack and protection bonuses from several sources.</summary>
    public static void AddBonuses()
    {
        var modifiers = Context.Root!.Binder.Get<ModifierDataModel>();
        // The first three raise the same target from different sources, with factors that add up
        // to 0.15. The last one concerns food production and so lies outside attack and
        // protection.
        Add(101, Shr.ModifierTarget.ModifierTarget_TROOP_FIELD_DAMAGE, Shr.ModifierSource.ModifierSource_DIVINE_POWER, 0.08f);
        Add(102, Shr.ModifierTarget.ModifierTarget_TROOP_FIELD_DAMAGE, Shr.ModifierSource.ModifierSource_ALLIANCE, 0.04f);
        Add(103, Shr.ModifierTarget.ModifierTarget_TROOP_FIELD_DAMAGE, Shr.ModifierSource.ModifierSource_VIP, 0.03f);
        Add(104, Shr.ModifierTarget.ModifierTarget_FIRE_PROTECTION, Shr.ModifierSource.ModifierSource_CITY_GUARDIAN, 0.1f);
        Add(105, Shr.ModifierTarget.ModifierTarget_ICE_PROTECTION, Shr.ModifierSource.ModifierSource_TERRITORY, 0.05f);
        Add(106, Shr.ModifierTarget.ModifierTarget_FOOD_PRODUCTION, Shr.ModifierSource.ModifierSource_DIVINE_POWER, 0.09f);

        void Add(long id, Shr.ModifierTarget target, Shr.ModifierSource source, float factor) =>
            modifiers.Update(new() { id = id, appliesTo = target, source = source, value = new() { factor = factor } });
    }

    static Resp.DelayedValueChange Running(int amount)
    {
        // Reads the clock at the time of the call, as it may have moved on since the launch. An
        // order is 700 into a span of 1,920, so a progress bar starts at about 36 percent.
        long now = UiView.Data.ServerTimeModel.CurrentTime;
        return new() { value = amount, startedAt = now - 700, doneAt = now + 1_220 };
    }
}
