/*
 * Gives report panels a name, a level and a map position that can be clicked. Subclasses fill in
 * their content on an update and call `SetParticipantLocation`, which looks up the position of one
 * side and hands it to `SetLocation`. The stored coordinates are used later, when the button is
 * clicked.
 */
using System.Globalization;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.Places;

namespace Tarvenor.Ui.Screens.Reports.Participants;

/// <summary>Base class for participants and targets, with a button to their position on the map.</summary>
public abstract class UiReportParticipantInfo : UiReportView
{
    const string UNKNOWN = "?";

    int m_xCoord = -1, m_yCoord = -1;

    [Authored] public Text m_mapPosX, m_mapPosY;
    [Authored] public UiButton m_coordinatesButton;
    [Authored] public UiCoordinatesNavigator m_navigator;
    /// <summary>Null for players, who have a portrait instead.</summary>
    [Authored] public UiIcon? m_image;
    [Authored] public Text m_name, m_level;

    /// <summary>
    /// A negative coordinate means unknown: (-1, 5) shows "?" and "5" and disables the button. Zero
    /// is a valid position.
    /// </summary>
    public void SetLocation(int x, int y)
    {
        (m_xCoord, m_yCoord) = (x, y);
        (m_mapPosX.Value, m_mapPosY.Value) = (Format(x), Format(y));
        m_coordinatesButton.SetInteractable(x >= 0 && y >= 0);
    }

    protected void SetParticipantLocation(bool attacker)
    {
        ReportData.GetParticipantMapPosition(ReportId, attacker, out int x, out int y);
        SetLocation(x, y);
    }

    protected override void OnWake()
    {
        base.OnWake();
        m_coordinatesButton.SetClickCallback(OnCoordsClicked);
    }

    static string Format(int coordinate) => coordinate < 0 ? UNKNOWN : coordinate.ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// Uses the coordinates of the last `SetLocation`, after asking open dialogs to close, if there
    /// is a dialog manager.
    /// </summary>
    bool OnCoordsClicked(UiButton button)
    {
        DialogManager?.CloseAll(immediate: false);
        m_navigator.NavigateTo(new(m_xCoord, m_yCoord));
        return true;
    }
}
