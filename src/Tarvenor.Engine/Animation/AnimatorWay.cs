namespace Tarvenor.Engine;

/// A transition from one state to another, or from any state if `From` is null.
sealed record AnimatorWay(int? From, int To, bool AtEnd, float FadeSeconds, When[] Conditions);
