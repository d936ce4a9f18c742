namespace Tarvenor.Ui.Data.Guardians;

/// <summary>A guardian as he was when somebody asked. Without a guardian, the id is null.</summary>
public sealed record GuardianDataValues(string? m_id = null, int m_level = 0, int m_evolution = 0,
    Resp.GuardianState m_state = Resp.GuardianState.GuardianState_NONE);
