using System.Globalization;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Widgets.Troops;

/// <summary>The collapsible army of a rally participant or an enemy: its troops, and the guardian that leads them.</summary>
public sealed class UiRallyArmy : Component
{
    [Authored] public UiApostateTroops m_troopsGrid;
    [Authored] public SceneObject m_guardianContainer;
    [Authored] public UiIcon m_guardian;
    [Authored] public Text m_guardianLevel;

    public int TotalTroopAmount { get; private set; }
    public bool Collapsed { get; private set; } = true;

    /// <param name="guardianId">Empty for an army without a guardian.</param>
    public void Initialize(IReadOnlyDictionary<UiTroopId, int> troops, bool isEnemy, string guardianId, int guardianLevel, int guardianEvolution)
    {
        TotalTroopAmount = (int)Math.Min(troops.Values.Sum(amount => (long)amount), int.MaxValue);
        // The list takes over its template when it wakes, so it must have been active before it is filled.
        SceneObject.SetActive(true);
        m_troopsGrid.Initialize(troops, isEnemy);
        m_guardianContainer.SetActive(guardianId != "");
        if (guardianId != "")
        {
            m_guardian.SetGuardian(guardianId);
            m_guardianLevel.Value = UiTextTools.FormatGuardianRank(guardianLevel.ToString(CultureInfo.InvariantCulture), guardianEvolution);
        }
        Collapse(Collapsed || TotalTroopAmount == 0, force: true);
    }

    public void ToggleVisibility() => Collapse(!Collapsed, force: false);

    /// <summary>An army without troops changes only when it is forced to.</summary>
    public void Collapse(bool collapse, bool force)
    {
        if (!force && TotalTroopAmount == 0) return;
        Collapsed = collapse;
        SceneObject.SetActive(!collapse);
    }

    public void Clear()
    {
        TotalTroopAmount = 0;
        Collapse(true, force: true);
    }
}
