/*
 * Builds gear for the sample player from the game's own definitions, so that the bonuses match
 * what each plan allows. Fill loads the static data, then the worn pieces, then the inventory, and
 * numbers them all with one running id. BeginCrafting is separate and puts a task into the forge
 * of the same model.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Gear;
using static Tarvenor.Proto.Response.GuardianGearState;

namespace Tarvenor.Gallery.Samples.Data;

/// <summary>The sample player's gear: four pieces on the city guardian, and an inventory with every slot and rarity. The forge is idle.</summary>
sealed class SampleGear : ISampleData
{
    const long TASK = 700, FIRST_PIECE = 701;
    /// <summary>The unique ids of two of the `SampleGuardians`.</summary>
    const long CITY_GUARDIAN = 1, CROCODILE = 2;

    static readonly string[] s_worn = ["GEAR_TRINKET_COMMON_T2", "GEAR_WEAPON_EPIC_T2", "GEAR_ARMOR_LEGENDARY_T1", "GEAR_HELMET_COMMON_T1"];
    static readonly string[] s_unbound =
    [
        "GEAR_TRINKET_EPIC_T2", "GEAR_WEAPON_COMMON_T1", "GEAR_WEAPON_LEGENDARY_T4", "GEAR_ARMOR_COMMON_T2",
        "GEAR_HELMET_EPIC_T1", "GEAR_RING_LEGENDARY_T1", "GEAR_AMULET_COMMON_T3",
    ];

    public void BindDoubles(Binder binder) => binder.Substitute<IGuardianGearService, FakeGuardianGearService>();

    public void Fill(Binder binder, long now)
    {
        var definitions = SampleWorld.Definitions();
        // Without definitions Piece could not look up its plan, so the model is left untouched.
        if (definitions.guardianGearDefinitions.Count == 0) return;
        var model = binder.Get<GuardianGearDataModel>();
        // Piece captures and advances this counter: worn pieces get 701 to 704 and the inventory
        // 705 to 712, clear of TASK.
        long id = FIRST_PIECE;
        model.InitializeStaticData(definitions.guardianGearDefinitions, definitions.guardianGearInventoryCap, definitions.guardianGearSlotUnlockLevels);
        model.InitializeOnStartupWithEquippedGear(new() { gear = [.. s_worn.Select(plan => Piece(plan, CITY_GUARDIAN, isWorn: true))] });
        // Guardian 0 means bound to nobody. The last ring belongs to the crocodile but is not
        // worn, a case of its own.
        model.SetUnequippedGearList(new() { gear = [.. s_unbound.Select(plan => Piece(plan, guardian: 0)), Piece("GEAR_RING_EPIC_T3", CROCODILE)] });

        Resp.GuardianGear Piece(string plan, long guardian, bool isWorn = false) => new()
        {
            uniqueId = id++,
            gearId = plan,
            guardianId = guardian,
            state = isWorn ? GuardianGearState_EQUIPPED : GuardianGearState_NOT_EQUIPPED,
            modifiers = [.. definitions.guardianGearDefinitions.Single(definition => definition.gearId == plan).gearModifierRanges.Select(Bonus)],
        };
    }

    /// <summary>Previews ask for a running task, because it changes the task list.</summary>
    /// <param name="secondsLeft">0 for a task that can be claimed.</param>
    public static void BeginCrafting(int secondsLeft)
    {
        var binder = Context.Root!.Binder;
        // The task always lasts an hour, counted back from its end: with 900 seconds left it began
        // 2,700 seconds ago.
        long end = binder.Get<ServerTimeModel>().CurrentTime + secondsLeft;
        binder.Get<GuardianGearDataModel>().UpdateCraftingProgress(new()
        {
            craftingProgressItem = [new() { uniqueId = TASK, itemId = "GEAR_ARMOR_EPIC_T1", craftingStartedAt = end - 3_600, craftingFinishedAt = end }],
        });
    }

    /// <summary>
    /// Takes the middle of the allowed range, so 1 and 2 give 1.5. The cast comes before the
    /// division, which keeps the fraction.
    /// </summary>
    static Resp.GuardianGearModifierData Bonus(Resp.GuardianGearModifierRange range) =>
        new() { target = range.modifierTarget, values = new() { factor = (float)(range.minRange + range.maxRange) / 2 } };
}
