namespace Playhouse.Stage.Kit;

/// <summary>Where the test banner stands, row by row. Of several, the last one holds.</summary>
[Flags]
public enum BannerPlaces
{
    None = 0,
    LeftTop = 1, MiddleTop = 2, RightTop = 4,
    LeftMiddle = 8, Middle = 16, RightMiddle = 32,
    LeftBottom = 64, MiddleBottom = 128, RightBottom = 256,
}
