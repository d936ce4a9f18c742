namespace Tarvenor.Model.Guardians;

/// A guardian's state before and after a change.
public readonly record struct GuardianStateChange(Resp.GuardianState m_old, Resp.GuardianState m_new);
