using Tarvenor.Ui.Widgets.Guardians;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>A card in the endless row. It is larger while it is selected.</summary>
public sealed class UiGuardianSliderEntry : UiListEntry
{
    [Authored] public UiGuardianImage m_guardianSlot;
    [Authored] public float m_selectedScale = 1.3f, m_maxScale = 1.5f;
    /// <summary>The speeds at which the scale changes, per second.</summary>
    [Authored] public float m_selectedSpeed = 4, m_plopSpeed = 1.5f;

    bool m_plops;

    public void Init(string guardianId, int ownerId) => m_guardianSlot.Apply(guardianId, ownerId);

    /// <summary>Scales the card up further for a moment.</summary>
    public void Plop() => m_plops = true;

    protected override void OnSelectedStateChanged(bool selected)
    {
        m_plops = false;
        if (selected) Transform.SetLast();
        else Transform.LocalScale = Vector3.One;
    }

    protected override void OnFrame()
    {
        if (!Selected) return;
        float scale = Transform.LocalScale.X;
        if (m_plops) scale = Math.Min(scale + m_plopSpeed * Time.Delta, m_maxScale);
        else if (scale < m_selectedScale) scale = Math.Min(scale + m_selectedSpeed * Time.Delta, m_selectedScale);
        else scale = Math.Max(scale - m_plopSpeed * Time.Delta, m_selectedScale);
        m_plops &= scale < m_maxScale;
        Transform.LocalScale = new(scale);
    }
}
