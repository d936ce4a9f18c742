using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Navigation;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Affairs;

/// A mission in the list. One whose reward waits is marked.
public sealed class UiAffairsMissionsEntry : UiListEntry
{
    [Authored] public RowPart m_row;
    [Authored] public Image m_picture;
    [Authored] public Text m_name, m_shortDescription, m_status;

    public Resp.MissionData MissionData { get; private set; }

    public static bool IsDone(Resp.MissionData mission) => Data.MissionsDataProvider.GetState(mission.id) == UiMissionState.Claimable;

    public static string PictureOf(Resp.MissionData mission) =>
        MissionPlaces.GetBuilding(mission) is var building and not UiBuildingType.Invalid ? $"building/{building}" : "action/m_affairs";

    public void Initialize(Resp.MissionData mission)
    {
        MissionData = mission;
        m_picture.Sprite = Art.Icon(PictureOf(mission));
        m_name.Value = Data.MissionsDataProvider.GetMissionName(mission);
        m_shortDescription.Value = Data.MissionsDataProvider.GetMissionSubline(mission);
        m_status.Value = IsDone(mission)
            ? UiTextTools.Localize("base.affairs.finished")
            : Data.MissionsDataProvider.IsMissionInProgress(mission) ? UiTextTools.Localize("base.affairs.running") : "";
        m_row.Mark = IsDone(mission) ? Theme.Positive : null;
    }
}
