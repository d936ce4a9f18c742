namespace Tarvenor.Model.Guardians;

/// <summary>A guardian's state before and after a change.</summary>
public readonly record struct GuardianStateChange(Resp.GuardianState m_old, Resp.GuardianState m_new);
