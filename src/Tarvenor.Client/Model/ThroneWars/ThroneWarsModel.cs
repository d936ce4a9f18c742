/*
 * Keeps the lists it is given by reference, without copying, so that a later change to such a list
 * shows here too. Neither Initialize nor SetAssignedPlayerTitles dispatches a signal. Until they
 * are called, the lists are empty.
 */
using Tarvenor.Frame;

namespace Tarvenor.Model.ThroneWars;

/// <summary>Titles, their holders, and the contested places.</summary>
public sealed class ThroneWarsModel : TvModel
{
    List<Resp.PlayerTitleData> m_titles = [];
    List<Resp.ThroneWarsLocationData> m_locations = [];
    List<Resp.AssignedPlayerTitle> m_assignedTitles = [];

    public void Initialize(List<Resp.PlayerTitleData> titles, List<Resp.ThroneWarsLocationData> locations) => (m_titles, m_locations) = (titles, locations);
    public void SetAssignedPlayerTitles(Resp.PlayerTitleList titles) => m_assignedTitles = titles.assignedTitles;

    public IReadOnlyList<Resp.PlayerTitleData> GetTitles() => m_titles;
    /// <summary>
    /// A title that is not in the list gives false, because the pattern fails on null.
    /// </summary>
    public bool IsRulerTitle(string? title) => !string.IsNullOrEmpty(title) && m_titles.Find(each => each.title == title) is { isRuler: true };
    public IReadOnlyList<Resp.AssignedPlayerTitle> GetAssignedPlayerTitles() => m_assignedTitles;
    public IReadOnlyList<Resp.ThroneWarsLocationData> GetThroneWarsLocationData() => m_locations;
}
