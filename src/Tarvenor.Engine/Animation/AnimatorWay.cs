namespace Tarvenor.Engine;

/// Leads from one state to another, or, without a source, from every state.
sealed record AnimatorWay(int? From, int To, bool AtEnd, float FadeSeconds, When[] Conditions);
