namespace Tarvenor.Model.Ceremonies;

/// Holds ceremonies and claims their worship.
public interface ICeremoniesService;
