using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>Frames a portrait with an offset and a scale that depend on the guardian shown.</summary>
public sealed class UiPositionOffsetByGuardian : UiPositionOffset
{
    const float DEFAULT_Z_SCALE = 1;

    [Authored] public Vector2 m_defaultOffset;
    [Authored] public float m_defaultScale = 1;
    /// <summary>Read once, at the first `SetGuardian`. Each guardian may occur only once.</summary>
    [Authored] public PositionOffsetByGuardian[] m_offsets = [];
    Dictionary<GuardianName, PositionOffsetByGuardian>? m_guardianOffsetByName;

    public void SetGuardian(string? name) => SetGuardian(UiEnumHelper.ConvertGuardianNameString(name));

    public void SetGuardian(GuardianName name)
    {
        m_guardianOffsetByName ??= m_offsets.ToDictionary(entry => entry.m_guardianName);
        if (m_guardianOffsetByName.TryGetValue(name, out var found)) SetFraming(found.m_offset, new(found.m_scale, found.m_scale, DEFAULT_Z_SCALE));
        else SetFraming(m_defaultOffset, new(m_defaultScale));
    }
}
