/*
 * Adds the entries for ceremonies, sacrificed guardians, research in the temples and crafting in
 * the forge. Apart from the guardians, each kind shows running work if there is some, and
 * otherwise may add an entry that leads to the place where work can start. Commands that need an
 * object first store it in SelectionModel and then open the inventory, because the signal itself
 * carries only the context. Action types are fixed when the list is made, so a ceremony or
 * crafting work that finishes later changes its entry only when the list is made again.
 */
using Tarvenor.Core;
using Tarvenor.Model.Gear;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Affairs;

/// <summary>Ceremonies, guardians, research and the forge.</summary>
public sealed partial class AffairCityDataProvider
{
    /// <summary>
    /// Each group belongs to one temple and gives at most one entry, so research can be listed for
    /// several temples at once.
    /// </summary>
    static readonly UiDivinePowerGroup[] s_researchGroups = [UiDivinePowerGroup.Protection, UiDivinePowerGroup.War, UiDivinePowerGroup.Wealth];

    /// <summary>
    /// Cleared and filled again on each call of AddGuardians. The commands capture the single ids,
    /// not this list.
    /// </summary>
    readonly List<string> m_guardianIds = [];

    [Inject] public GearOrders GearOrders { get; set; }
    [Inject] public UiOpenCraftingBookSignal OpenCraftingBookSignal { get; set; }

    void AddCeremony(List<CityTaskInformationStruct> tasks)
    {
        var ceremonies = Data.CeremoniesDataProvider;
        // Ids start at 0, and a negative one means that there is no such ceremony. One that waits
        // to be claimed goes first and hides both the running one and the idle entry; it has a
        // full bar and the end time 0.
        if (ceremonies.GetCeremonyClaimable() is >= 0 and var done) tasks.Add(Ceremony(done, CityTaskActionType.Claim, s_done, 0));
        else if (ceremonies.GetCeremonyInProgress() is >= 0 and var held)
        {
            // With 300 free seconds, 301 remaining seconds still call for a speed-up, while 300 or
            // fewer can be finished for free.
            var action = ceremonies.GetFreeSpeedUpTime() < ceremonies.GetRemainingSecs(held) ? CityTaskActionType.SpeedUp : CityTaskActionType.Finish;
            tasks.Add(Ceremony(held, action, () => ceremonies.GetProgress(held), ceremonies.GetFinishedTime(held)));
        }
        else if (ceremonies.GetOpenCount() >= 1 && !Data.BuildingDataProvider.IsLocked(UiBuildingType.Sanctuary))
            AddIdle(tasks, UiBuildingType.Sanctuary, UiAffairsCategory.Ceremony);
    }

    /// <summary>
    /// Only a speed-up opens the inventory. Claiming and finishing both lead into the sanctuary,
    /// where the player does the rest.
    /// </summary>
    CityTaskInformationStruct Ceremony(long id, CityTaskActionType action, Func<float> progress, long end) => new()
    {
        m_actionType = action,
        m_progressUpdateFunction = progress,
        m_taskEndTime = end,
        m_additionalInformation = UiTextTools.FormatResourceValue((long)Data.CeremoniesDataProvider.GetAmount(id)),
        m_category = UiAffairsCategory.Ceremony,
        m_name = UiTextTools.GetCeremonyName(Data.CeremoniesDataProvider.GetLocaKey(id)),
        m_command = action == CityTaskActionType.SpeedUp ? () => OpenInventory(UiInventoryContext.SpeedUpCeremony) : () => Enter(UiBuildingType.Sanctuary),
    };

    /// <summary>Sacrificed guardians come back by themselves, but not soon.</summary>
    void AddGuardians(List<CityTaskInformationStruct> tasks)
    {
        var guardians = Data.GuardianDataProvider;
        m_guardianIds.Clear();
        guardians.GetOwnGuardiansWithState(m_guardianIds, UiGuardianState.Sacrificed);
        foreach (string id in m_guardianIds)
        {
            // The text id serves for the name and the selection, the unique id for the timer. The
            // timer tells only the time left, so the end is counted from the server's clock: 50
            // left at 1000 gives 1050, which can be sorted among the other end times.
            long guardian = guardians.GetUniqueIdOwn(id);
            tasks.Add(new()
            {
                m_actionType = CityTaskActionType.SpeedUp,
                m_progressUpdateFunction = () => guardians.GetTimerProgress(guardian),
                m_taskEndTime = Data.ServerTimeDataProvider.CurrentTime + guardians.GetRemainingTime(guardian),
                m_category = UiAffairsCategory.ResurrectGuardian,
                m_name = UiTextTools.GetGuardianName(id),
                m_command = () => Resurrect(id),
            });
        }
    }

    void Resurrect(string guardianId)
    {
        // Must be set before the inventory opens, since the context alone does not say which
        // guardian is meant.
        SelectionModel.SelectedGuardian = new(guardianId, Data.PlayerDataProvider.GetId());
        OpenInventory(UiInventoryContext.ResurrectGuardian);
    }

    void AddResearch(List<CityTaskInformationStruct> tasks)
    {
        var powers = Data.DivinePowersDataProvider;
        foreach (var group in s_researchGroups)
        {
            // Running research is shown with its progress. Otherwise the temple is offered, but
            // only if it is unlocked and its group still has something to research.
            string id = powers.GetResearchingDivinePowerId(group);
            var temple = UiEnumHelper.GetBuildingTypeForDivinePowerGroup(group);
            if (id != "")
                tasks.Add(new()
                {
                    m_actionType = CityTaskActionType.SpeedUp,
                    m_progressUpdateFunction = () => powers.GetProgress(id),
                    m_taskEndTime = powers.GetFinishedTime(id),
                    m_category = UiAffairsCategory.DivinePower,
                    m_name = UiTextTools.GetDivinePowerName(id),
                    m_command = () => HurryResearch(id),
                });
            // the list makes its text from the temple's name in the game's data
            else if (!Data.BuildingDataProvider.IsLocked(temple) && !powers.AllDivinePowersResearched(group))
                AddIdle(tasks, temple, UiAffairsCategory.DivinePower, EnumValuesCache.Instance.GetStringValue<UiBuildingType>((int)temple));
        }
    }

    void HurryResearch(string powerId)
    {
        // Names the power for the inventory, which is told only the context, so this has to come
        // first.
        SelectionModel.SelectedDivinePowerId = powerId;
        OpenInventory(UiInventoryContext.SpeedUpDivinePower);
    }

    void AddCrafting(List<CityTaskInformationStruct> tasks)
    {
        // Without the feature or the forge, crafting adds nothing at all, not even an idle entry.
        if (!Data.FeatureFlagDataProvider.IsCraftingEnabled() || Data.BuildingDataProvider.IsLocked(UiBuildingType.Forge)) return;
        var forge = Data.GuardianGearDataProvider;
        // Every running work gets its own entry. The idle entry appears only when there is none,
        // has no name, and opens the crafting book rather than the building's dialog.
        if (forge.IsCraftingInProgress())
            foreach (var work in forge.GetInProgressCraftingTaskList()) tasks.Add(Crafting(work));
        else
            tasks.Add(
                new() { m_actionType = CityTaskActionType.GoToBuilding, m_category = UiAffairsCategory.Crafting, m_command = OpenCraftingBookSignal.Dispatch });
    }

    CityTaskInformationStruct Crafting(GuardianGearCraftingProgressData work)
    {
        // Read once, so that action, bar, end time and command agree with each other. Finished
        // work gets a full bar and the end time 0, which puts it first among the claims. The name
        // stays null if the gear has no known definition.
        bool isDone = Data.GuardianGearDataProvider.IsCraftingTaskClaimable(work.UniqueId);
        return new()
        {
            m_actionType = isDone ? CityTaskActionType.Claim : CityTaskActionType.SpeedUp,
            m_progressUpdateFunction = isDone ? s_done : () => Data.GuardianGearDataProvider.GetCraftingTaskProgress(work.UniqueId),
            m_taskEndTime = isDone ? 0 : work.CraftingFinishedAtTimestamp,
            m_category = UiAffairsCategory.Crafting,
            m_name = Data.GuardianGearDataProvider.GetGuardianGearDefinition(work.GearId) is { } gear ? UiTextTools.GetGuardianGearSlotName(gear.Slot) : null,
            m_command = isDone ? () => GearOrders.Claim(work.UniqueId) : () => OpenInventory(UiInventoryContext.SpeedUpCrafting),
        };
    }
}
