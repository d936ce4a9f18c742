using Tarvenor.Model.Gear;

namespace Tarvenor.Gallery.Samples.Data;

/// The sample player's forge: a running task, and an inventory with pieces of every slot and rarity.
sealed class SampleGear : ISampleData
{
    const long TASK = 700, FIRST_PIECE = 701;

    static readonly string[] s_inventory =
    [
        "GEAR_TRINKET_EPIC_T2", "GEAR_WEAPON_COMMON_T1", "GEAR_WEAPON_LEGENDARY_T4", "GEAR_ARMOR_COMMON_T2",
        "GEAR_HELMET_EPIC_T1", "GEAR_RING_LEGENDARY_T1", "GEAR_AMULET_COMMON_T3",
    ];

    public void Fill(Binder binder, long now)
    {
        var definitions = SampleWorld.Definitions();
        if (definitions.guardianGearDefinitions.Count == 0) return;
        var model = binder.Get<GuardianGearDataModel>();
        model.InitializeStaticData(definitions.guardianGearDefinitions, definitions.guardianGearInventoryCap, definitions.guardianGearSlotUnlockLevels);
        model.UpdateCraftingProgress(new()
        {
            craftingProgressItem = [new() { uniqueId = TASK, itemId = "GEAR_ARMOR_EPIC_T1", craftingStartedAt = now - 1_400, craftingFinishedAt = now + 2_200 }],
        });
        long id = FIRST_PIECE;
        model.SetUnequippedGearList(new() { gear = [.. s_inventory.Select(plan => Piece(plan, guardian: 0))] });

        // Each bonus lies in the middle of its range.
        Resp.GuardianGear Piece(string plan, long guardian) => new()
        {
            uniqueId = id++,
            gearId = plan,
            guardianId = guardian,
            state = guardian == 0 ? Resp.GuardianGearState.GuardianGearState_NOT_EQUIPPED : Resp.GuardianGearState.GuardianGearState_EQUIPPED,
            modifiers =
            [
                .. definitions.guardianGearDefinitions.Single(definition => definition.gearId == plan).gearModifierRanges.Select(range =>
                    new Resp.GuardianGearModifierData { target = range.modifierTarget, values = new() { factor = (float)(range.minRange + range.maxRange) / 2 } }),
            ],
        };
    }
}
