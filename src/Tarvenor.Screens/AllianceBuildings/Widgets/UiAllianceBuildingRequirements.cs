/*
 * Turns a locked state of a building into a text that says what is missing. UpdateRequirements
 * picks the text by state, and its helpers look up the alliance's level or the missing building
 * types. Any other state gives an empty text, and visibility follows from the text alone.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.AllianceBuildings.Widgets;

/// <summary>What the alliance needs before it can have a building. Hidden if there is nothing.</summary>
public sealed class UiAllianceBuildingRequirements : UiView
{
    public const string REQUIRES_TEXT_KEY = "base.common.requires";

    [Authored] public Text m_requirementsText;

    public void UpdateRequirements(AllianceBuildingType type, AllianceBuildingUiState state)
    {
        m_requirementsText.Value = state switch
        {
            AllianceBuildingUiState.LockedByResearch => GetRequiredLevel(type),
            AllianceBuildingUiState.LockedByMissingBuilding => GetMissingBuildings(type),
            AllianceBuildingUiState.LockedByCategory => UiTextTools.Localize("base.alliance_buildings.only_one_per_category"),
            _ => "",
        };
        SceneObject.SetActive(m_requirementsText.Value != "");
    }

    /// <summary>
    /// Empty once the alliance has the required level, which hides the panel even in the state
    /// LockedByResearch. With 5 required, level 4 gives a text and level 5 gives none.
    /// </summary>
    static string GetRequiredLevel(AllianceBuildingType type)
    {
        string power = Data.AllianceBuildingsDataProvider.GetBuildingData(type)?.RequiredDivinePowerId ?? "";
        int required = Data.DivinePowersDataProvider.GetRequiredLevel(power);
        bool isReached = Data.AllianceDataProvider.GetAllianceLevel(Data.PlayerDataProvider.GetAllianceId()) >= required;
        return isReached ? "" : UiTextTools.Fill("base.buildings.requiresbuildinglevelx", UiTextTools.Localize("base.alliances.alliance"), required);
    }

    /// <summary>
    /// One line for each missing type, each with the same prefix. If none is missing, the join
    /// gives an empty string and the panel hides.
    /// </summary>
    static string GetMissingBuildings(AllianceBuildingType type) => string.Join('\n', Data.AllianceBuildingsDataProvider.GetMissingRequiredBuildingTypes(type)
        .Select(missing => $"{UiTextTools.Localize(REQUIRES_TEXT_KEY)} {UiTextTools.GetAllianceBuildingName(missing)}"));
}
