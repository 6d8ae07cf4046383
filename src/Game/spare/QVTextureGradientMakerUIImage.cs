/*
 * Shows the gradient as an image's sprite, and can put back the sprite, colour and shape setting
 * that OnCreate remembered.
 */
using Engine;

namespace Game;

/// <summary>Paints an image.</summary>
public sealed class QVTextureGradientMakerUIImage : QVTextureGradientMakerBase
{
    public Image? _image;

    Sprite? _spriteOriginal;
    Colour _colorOrigianl = Colour.White;
    bool _keptShape;

    protected override void OnCreate()
    {
        if (_image is not null) (_spriteOriginal, _colorOrigianl, _keptShape) = (_image.Sprite, _image.Colour, _image.KeepsShape);
    }

    protected override void _ApplyGradientTexture(Picture texture)
    {
        // The strip is one pixel thin, so it has to stretch over the area instead of keeping its
        // shape; white leaves its colours untinted.
        if (_image is not null) (_image.Sprite, _image.Colour, _image.KeepsShape) = (new("Gradient", texture), Colour.White, false);
    }

    public void Revert()
    {
        if (_image is not null) (_image.Sprite, _image.Colour, _image.KeepsShape) = (_spriteOriginal, _colorOrigianl, _keptShape);
    }
}
