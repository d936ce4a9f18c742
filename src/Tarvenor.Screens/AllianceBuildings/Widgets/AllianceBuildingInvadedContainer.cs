using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.AllianceBuildings.Widgets;

/// <summary>A badge for a building that another alliance has taken, or that the player's alliance has taken from another one.</summary>
public sealed class AllianceBuildingInvadedContainer : UiView
{
    const string INVADING_KEY = "base.alliance_buildings.invading", INVADED_KEY = "base.alliance_buildings.invaded";

    [Authored] public Text m_text;

    public void SetState(long buildingId)
    {
        SceneObject.SetActive(Data.AllianceBuildingsDataProvider.IsInvaded(buildingId));
        bool isByOwnAlliance = Data.AllianceBuildingsDataProvider.IsInvadedByMe(buildingId);
        m_text.Value = UiTextTools.Localize(isByOwnAlliance ? INVADING_KEY : INVADED_KEY);
        m_text.Color = isByOwnAlliance ? Theme.Positive : Theme.Warning;
    }
}
