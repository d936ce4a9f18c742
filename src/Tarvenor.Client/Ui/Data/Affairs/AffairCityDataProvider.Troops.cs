/*
 * Adds the entries for fortifications, troop training and healing. Each of the three shows its
 * running work if there is any, else a way to the building where it can be started, provided there
 * is a reason to go there. Progress is asked for again through the entry's function, while amounts
 * and end times are those of the moment when the list was made.
 */
using Tarvenor.Core;
using Tarvenor.Model.Troops;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Data.Affairs;

/// <summary>Training, fortifications and healing.</summary>
public sealed partial class AffairCityDataProvider
{
    [Inject] public TroopOrders TroopOrders { get; set; }

    void AddTraining(List<CityTaskInformationStruct> tasks)
    {
        var training = Data.TroopProgressProvider;
        // INVALID means that nothing is being produced. The stronghold is offered only if it is
        // unlocked and at least one of the fortifications asked about here could be trained now.
        if (training.GetProducedFortificationType() is not UiTroopId.INVALID and var fortification)
            tasks.Add(Training(fortification, UiAffairsCategory.Fortifications));
        else if (!Data.BuildingDataProvider.IsLocked(UiBuildingType.Stronghold)
            && Data.TroopRestrictionProvider.GetPossibleTrainingCount(UiTroopId.FORTIFICATION_T1_DAMAGER, premium: false) > 0)
            AddIdle(tasks, UiBuildingType.Stronghold, UiAffairsCategory.Fortifications);

        // Independent of the fortifications above, so both kinds can be listed together. Barracks
        // need only exist to be offered.
        if (training.GetProducedTroopType() is not UiTroopId.INVALID and var troop) tasks.Add(Training(troop, UiAffairsCategory.TroopTraining));
        else if (Data.BuildingDataProvider.GetCount(UiBuildingType.Barracks) > 0) AddIdle(tasks, UiBuildingType.Barracks, UiAffairsCategory.TroopTraining);
    }

    /// <summary>
    /// Serves both kinds of production. The troop type's text value becomes the item target, as the
    /// slot number does for buildings.
    /// </summary>
    CityTaskInformationStruct Training(UiTroopId type, UiAffairsCategory category) => new()
    {
        m_actionType = CityTaskActionType.SpeedUp,
        m_progressUpdateFunction = () => Data.TroopProgressProvider.GetProgress(type),
        m_taskEndTime = Data.TroopProgressProvider.GetFinishedTime(type),
        m_additionalInformation = UiTextTools.FormatResourceValue((long)Data.TroopProgressProvider.GetProducedAmount(type)),
        m_category = category,
        m_name = UiTextTools.GetTroopType(type),
        m_command = () => OpenInventory(UiInventoryContext.SpeedUpTrain, EnumValuesCache.Instance.GetStringValue<UiTroopId>((int)type)),
    };

    void AddHealing(List<CityTaskInformationStruct> tasks)
    {
        var hospital = Data.TroopHospitalProvider;
        string name = UiTextTools.Localize("base.affairs.healing");
        // Less than 1 remaining counts as no healing. Then the hospital is offered if wounded lie
        // in it, and an empty one adds nothing.
        if (hospital.GetRemainingHealingTime() >= 1)
            tasks.Add(new()
            {
                m_actionType = Data.HelpRequestsDataProvider.CanRequestTroopHealingHelp() ? CityTaskActionType.RequestHelp : CityTaskActionType.SpeedUp,
                m_progressUpdateFunction = hospital.GetHealingProgress,
                m_taskEndTime = hospital.GetHealingFinishedTime(),
                m_additionalInformation = UiTextTools.FormatResourceValue((long)hospital.GetTotalTroopAmountHealing()),
                m_category = UiAffairsCategory.TroopHealing,
                m_name = name,
                m_command = HurryHealing,
            });
        else if (hospital.GetTotalTroopAmountInHospital() != 0) AddIdle(tasks, UiBuildingType.Hospital, UiAffairsCategory.TroopHealing, name);
    }

    void HurryHealing()
    {
        // Asked again at the click, because the chance to request help may have gone since the
        // entry was made. The click then falls back to the items.
        if (Data.HelpRequestsDataProvider.CanRequestTroopHealingHelp()) TroopOrders.RequestHealingHelp();
        else OpenInventory(UiInventoryContext.SpeedUpHeal);
    }
}
