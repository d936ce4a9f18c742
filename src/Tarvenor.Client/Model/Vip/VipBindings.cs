namespace Tarvenor.Model.Vip;

/// Privileges and their levels.
public sealed class VipBindings : IComponentMapping;
