namespace Tarvenor.Model.Missions;

/// The missions changed.
public sealed class MissionsModelChangedSignal : Signal;
