namespace Playhouse.Game.Ads;

/// <summary>One source of banners, as the manager drives it.</summary>
public interface IBanner
{
    const string OK = "adOK", NotYet = "adNotOK", Error = "error";
    const string Top = "top", Bottom = "bottom", Nowhere = "nobanner";

    void ShowAd();
    void RemoveAd();

    /// <summary>Loads it anew; the manager itself never asks for that.</summary>
    void RefreshAd();

    /// <summary><see cref="OK"/>, <see cref="NotYet"/> or <see cref="Error"/>.</summary>
    string CheckAd();

    /// <param name="position"><see cref="Top"/>, <see cref="Bottom"/> or <see cref="Nowhere"/>.</param>
    void SetPosition(string position);
}
