using Tarvenor.Ui.Screens.MapCards;

namespace Tarvenor.Ui.Screens.MarchSetups.Targets;

/// <summary>A target that is shown as on its card on the map.</summary>
public abstract class UiTargetBannerContentWmEntityBase : UiTargetBannerContentBase
{
    [Authored] public UiWorldmapEntityImage m_entityImage;
}
