using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Screens.Alliances;

namespace Tarvenor.Ui.Screens.Profiles;

/// <summary>Makes the kit's faces show players.</summary>
static class PortraitParts
{
    public static UiPlayerProfileImage Portrait(this FacePart face) => face.Add<UiPlayerProfileImage>(image => image.m_image = face);

    /// <param name="rank">Shows the rank in the alliance.</param>
    /// <param name="vip">Shows the VIP level.</param>
    public static UiDecoratableProfilePicture Decorated(this FacePart face, UiAllianceRankImage rank, Text vip)
    {
        var portrait = face.Portrait();
        PlayerProfileImageDecorator[] decorators =
            [rank.Add<AllianceRankDecorator>(decorator => decorator.m_rankImage = rank), vip.Add<VipLevelDecorator>(decorator => decorator.m_level = vip)];
        return face.Add<UiDecoratableProfilePicture>(picture => (picture.m_image, picture.m_decorators) = (portrait, decorators));
    }
}
