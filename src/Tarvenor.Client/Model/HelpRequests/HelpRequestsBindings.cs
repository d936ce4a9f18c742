namespace Tarvenor.Model.HelpRequests;

/// Help among allies.
public sealed class HelpRequestsBindings : IComponentMapping;
